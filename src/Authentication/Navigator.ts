/*
 * Declares the route parameters and the stack for the signed-out part of the app. Each route pairs
 * a name with a component or a loader, and createStack checks the table against
 * AuthenticationParams.
 */
import { devMenuRoutes, type DevMenuParams } from 'src/DevMenu/routes';
import { getIsSignedIn } from 'src/shared/hooks/useSignedIn';
import { createStack } from 'src/shared/navigation/createStack';
import { lazyComponent } from 'src/shared/navigation/lazyComponent';

export type AuthenticationParams = DevMenuParams & {
  PostLoginProcessing: undefined;
  Login: { triggerSocialLogin?: boolean } | undefined;
  LoginHelp: undefined;
  /**
   * The phrase itself travels as a route parameter. Its route below is marked neverSaved, as is
   * UniversalLogin with its key.
   */
  LoginProcessing: { secretPhrase: string };
  SecretPhraseLogin: { error?: { title: string } } | undefined;
  OnboardingAccount: undefined;
  OnboardingEmail: undefined;
  /** What the companion app's link brings: all but the key may be percent-encoded. */
  UniversalLogin: { pk?: string; vazId?: string; username?: string; email?: string } | undefined;
};

/**
 * Merging into React Navigation's global list types these routes for its untyped hooks too.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends AuthenticationParams {}
  }
}

export const Login = lazyComponent('Login', () => import('./screens/Login'));

/**
 * devMenuRoutes is spread last, so a route of the same name there would replace one above.
 */
export const Navigator = createStack<AuthenticationParams>('Authentication', {
  PostLoginProcessing: { load: () => import('./screens/PostLoginProcessing'), when: getIsSignedIn },
  Login: { component: Login },
  LoginHelp: { load: () => import('./screens/LoginHelp') },
  LoginProcessing: { load: () => import('./screens/LoginProcessing'), neverSaved: 'whileOpen' },
  SecretPhraseLogin: { load: () => import('./screens/SecretPhraseLogin') },
  OnboardingAccount: { load: () => import('./screens/OnboardingAccount') },
  OnboardingEmail: { load: () => import('./screens/OnboardingEmail') },
  UniversalLogin: { load: () => import('./screens/UniversalLogin'), neverSaved: 'whileOpen' },
  ...devMenuRoutes,
});
