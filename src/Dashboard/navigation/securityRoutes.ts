/*
 * Lays out the profile and security screens, with two seed phrase flows as stacks of their own
 * inside the home stack. Keys travel between steps as route params, so they become part of the
 * navigation state. That is why the outer routes of both flows carry neverSaved.
 */
import { createStack } from 'src/shared/navigation/createStack';
import { slideUp } from 'src/shared/navigation/transitions';
import type { Nested, Routes } from 'src/shared/navigation/types';
import type { SeedPhraseKey } from '../store/security/replaceSeedPhrase';

/** A new phrase, and a decoy whose words are the wrong choices of the check. Never saved. */
export type PhraseKeys = { key: SeedPhraseKey; fakeKey: Pick<SeedPhraseKey, 'seedPhrase'> };

export type SeedPhraseParams = {
  SeedPhraseIntro: undefined;
  SeedPhraseView: undefined;
  /**
   * The steps before it take no params, so whoever opens the check must bring both the key and the
   * decoy.
   */
  SeedPhraseConfirm: PhraseKeys;
};

/**
 * Here the pair has to exist before the view opens, and the check needs the same two again: with a
 * fresh pair it would ask for words the user was not shown.
 */
export type NewSecretPhraseParams = {
  NewSecretPhraseIntro: undefined;
  NewSecretPhraseView: PhraseKeys;
  NewSecretPhraseConfirm: PhraseKeys;
};

export type SecurityParams = {
  Profile: undefined;
  Security: undefined;
  SeedPhraseImprove: { source?: 'dashboard' | 'profile' } | undefined;
  /**
   * Nested lets a caller name a step inside the stack together with its params.
   */
  NewSecretPhraseNavigator: Nested<NewSecretPhraseParams>;
  SeedPhraseNavigator: Nested<SeedPhraseParams>;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends SeedPhraseParams, NewSecretPhraseParams, SecurityParams {}
  }
}

export const SeedPhraseNavigator = createStack<SeedPhraseParams>('Security', {
  SeedPhraseIntro: { load: () => import('../screens/SeedPhraseIntro') },
  SeedPhraseView: { load: () => import('../screens/SeedPhraseView') },
  SeedPhraseConfirm: { load: () => import('../screens/SeedPhraseConfirm') },
});

export const NewSecretPhraseNavigator = createStack<NewSecretPhraseParams>('Security', {
  NewSecretPhraseIntro: { load: () => import('../screens/NewSecretPhrase/Intro') },
  NewSecretPhraseView: { load: () => import('../screens/NewSecretPhrase/View') },
  NewSecretPhraseConfirm: { load: () => import('../screens/NewSecretPhrase/Confirm') },
});

/** The profile and security screens of the home stack. */
export const securityRoutes: Routes<SecurityParams> = {
  Profile: { load: () => import('../screens/Profile'), options: slideUp },
  Security: { load: () => import('../screens/Security') },
  SeedPhraseImprove: { load: () => import('../screens/SeedPhraseImprove'), neverSaved: 'whileOpen' },
  NewSecretPhraseNavigator: { component: NewSecretPhraseNavigator, neverSaved: 'whileOpen' },
  SeedPhraseNavigator: { component: SeedPhraseNavigator, options: slideUp, neverSaved: 'whileOpen' },
};
