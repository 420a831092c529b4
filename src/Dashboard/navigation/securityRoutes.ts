import { createStack } from 'src/shared/navigation/createStack';
import { notBuilt } from 'src/shared/navigation/routes';
import { slideUp } from 'src/shared/navigation/transitions';
import type { Nested, Routes } from 'src/shared/navigation/types';

export type SeedPhraseParams = {
  SeedPhraseIntro: undefined;
};

export type NewSecretPhraseParams = {
  NewSecretPhraseIntro: undefined;
};

export type SecurityParams = {
  Profile: undefined;
  Security: undefined;
  SeedPhraseImprove: { source?: string } | undefined;
  NewSecretPhraseNavigator: Nested<NewSecretPhraseParams>;
  SeedPhraseNavigator: Nested<SeedPhraseParams>;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends SeedPhraseParams, NewSecretPhraseParams, SecurityParams {}
  }
}

export const SeedPhraseNavigator = createStack<SeedPhraseParams>('Security', {
  SeedPhraseIntro: notBuilt,
});

export const NewSecretPhraseNavigator = createStack<NewSecretPhraseParams>('Security', {
  NewSecretPhraseIntro: notBuilt,
});

/** The profile and security screens of the home stack. */
export const securityRoutes: Routes<SecurityParams> = {
  Profile: { load: () => import('../screens/Profile'), options: slideUp },
  Security: notBuilt,
  SeedPhraseImprove: notBuilt,
  NewSecretPhraseNavigator: { component: NewSecretPhraseNavigator, neverSaved: 'whileOpen' },
  SeedPhraseNavigator: { component: SeedPhraseNavigator, options: slideUp, neverSaved: 'whileOpen' },
};
