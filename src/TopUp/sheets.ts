import { defineRoutes, notBuilt } from 'src/shared/navigation/routes';
import type { FeatureSheets } from 'src/shared/navigation/types';

type TopUpSheetParams = {
  TopUp: { symbol?: string; source?: string; customParams?: Record<string, string> } | undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends TopUpSheetParams {}
  }
}

export const sheets: FeatureSheets = {
  routes: defineRoutes<TopUpSheetParams>('TopUp', {
    TopUp: notBuilt,
  }),
};
