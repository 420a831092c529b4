import { devMenuRoutes, type DevMenuParams } from 'src/DevMenu/routes';
import { createStack } from 'src/shared/navigation/createStack';
import { notBuilt } from 'src/shared/navigation/routes';

export type AuthenticationParams = DevMenuParams & {
  Login: { triggerSocialLogin?: boolean } | undefined;
  LoginHelp: undefined;
  LoginProcessing: { secretPhrase: string };
  SecretPhraseLogin: { error?: string } | undefined;
  OnboardingAccount: undefined;
  OnboardingEmail: undefined;
  UniversalLogin: { pk?: string; vazId?: string; username?: string; email?: string } | undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends AuthenticationParams {}
  }
}

export const Navigator = createStack<AuthenticationParams>('Authentication', {
  Login: {
    load: () => import('./screens/PhraseSignIn').then(({ PhraseSignIn }) => ({ Login: PhraseSignIn })),
  },
  LoginHelp: notBuilt,
  LoginProcessing: { ...notBuilt, neverSaved: 'whileOpen' },
  SecretPhraseLogin: notBuilt,
  OnboardingAccount: notBuilt,
  OnboardingEmail: notBuilt,
  UniversalLogin: notBuilt,
  ...devMenuRoutes,
});
