/*
 * Registers six security sheets that are opened by route name and one notice that opens from the
 * store. The modules export their components under longer names, so each loader renames the export
 * to that of its route. Four of the sheets are marked neverSaved; AddMagicKey and LogOut are not.
 */
import type { SelfHandledCampaign } from 'platform/analyticsServices/types';
import { lazyComponent } from 'src/shared/navigation/lazyComponent';
import { defineRoutes } from 'src/shared/navigation/routes';
import type { FeatureSheets } from 'src/shared/navigation/types';
import type { AuthenticationMethod } from '../store/security/securityApi';
import { getUntoldPublicKey } from '../store/security/securitySelectors';

/** What a route is given that a campaign has opened. */
export interface InApp {
  campaign: SelfHandledCampaign;
  /**
   * Typed unknown because the name comes with the campaign: it must be checked to be a string
   * before it is used as one.
   */
  payload?: { roziv_inapp_screen_name?: unknown };
}

type SecuritySheetParams = {
  /**
   * The method is required, so this sheet cannot be opened without saying which one it is about.
   */
  SecretPhrase: { method: AuthenticationMethod };
  RemoveMagicKey: { method: AuthenticationMethod };
  /**
   * May be opened with no params at all, so a reader has to allow for undefined as well as for a
   * missing inApp.
   */
  AddMagicKey: { inApp?: InApp } | undefined;
  LogOut: undefined;
  /** Neither a link nor a campaign may put the key on the screen by itself. */
  ViewPrivateKey: { isOpenedByLink?: boolean; inApp?: InApp } | undefined;
  RemoveAuthMethod: { method: AuthenticationMethod };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends SecuritySheetParams {}
  }
}

export const sheets: FeatureSheets = {
  routes: defineRoutes<SecuritySheetParams>('Security', {
    SecretPhrase: {
      // Gives back an object whose key is the route name: SecretPhraseBottomSheetContent becomes
      // SecretPhrase. Renaming the route means changing this key too.
      load: () =>
        import('../components/Security/SecretPhraseBottomSheetContent').then((m) => ({
          SecretPhrase: m.SecretPhraseBottomSheetContent,
        })),
      neverSaved: 'whileOpen',
    },
    RemoveMagicKey: {
      load: () =>
        import('../components/Security/RemoveMagicKeyBottomSheet/RemoveMagicKeyBottomSheetContent').then(
          (m) => ({ RemoveMagicKey: m.RemoveMagicKeyBottomSheetContent }),
        ),
      neverSaved: 'whileOpen',
    },
    AddMagicKey: {
      load: () =>
        import('../components/Security/AddMagicKeyBottomSheet/AddMagicKeyBottomSheetContent').then((m) => ({
          AddMagicKey: m.AddMagicKeyBottomSheetContent,
        })),
    },
    LogOut: {
      load: () =>
        import('../components/Security/LogOutBottomSheet/LogOutBottomSheetContent').then((m) => ({
          LogOut: m.LogOutBottomSheetContent,
        })),
    },
    ViewPrivateKey: {
      load: () =>
        import('../components/Security/ViewPrivateKeyBottomSheet/ViewPrivateKeyBottomSheetContent').then(
          (m) => ({ ViewPrivateKey: m.ViewPrivateKeyBottomSheetContent }),
        ),
      neverSaved: 'whileOpen',
    },
    RemoveAuthMethod: {
      load: () =>
        import('../components/Security/RemoveAuthMethodBottomSheet/RemoveAuthMethodBottomSheetContent').then(
          (m) => ({ RemoveAuthMethod: m.RemoveAuthMethodBottomSheetContent }),
        ),
      neverSaved: 'whileOpen',
    },
  }),
  global: [
    {
      component: lazyComponent(
        'ReplacedNotice',
        () => import('../components/SeedPhraseConfirm/ReplacedNotice'),
      ),
      // Needs no navigation call: the notice is due for as long as the store holds such a key.
      when: (state) => Boolean(getUntoldPublicKey(state)),
    },
  ],
};
