import { defineRoutes, notBuilt } from 'src/shared/navigation/routes';
import type { FeatureSheets } from 'src/shared/navigation/types';

type SecuritySheetParams = {
  SecretPhrase: { method: object };
  RemoveMagicKey: { method: object };
  AddMagicKey: { inApp?: { campaign: object; payload: object } } | undefined;
  LogOut: undefined;
  /** A link must not put the key on the screen by itself. */
  ViewPrivateKey: { isOpenedByLink?: boolean } | undefined;
  RemoveAuthMethod: { method: object };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends SecuritySheetParams {}
  }
}

export const sheets: FeatureSheets = {
  routes: defineRoutes<SecuritySheetParams>('Security', {
    SecretPhrase: notBuilt,
    RemoveMagicKey: notBuilt,
    AddMagicKey: notBuilt,
    LogOut: {
      load: () =>
        import('../components/Security/LogOutBottomSheet/LogOutBottomSheetContent').then((m) => ({
          LogOut: m.LogOutBottomSheetContent,
        })),
    },
    ViewPrivateKey: { ...notBuilt, neverSaved: 'whileOpen' },
    RemoveAuthMethod: notBuilt,
  }),
};
