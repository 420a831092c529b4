import { defineRoutes } from 'src/shared/navigation/routes';
import type { FeatureSheets } from 'src/shared/navigation/types';
import type { WidgetOrder } from './store/topUpApi';

export interface TopUpParams {
  /** The token to buy: Roziv when absent. */
  symbol?: string;
  /** Where the sheet was opened, for analytics. */
  source?: string;
  /** With an order, the server makes the address of the provider's page. */
  customParams?: WidgetOrder;
}

type TopUpSheetParams = {
  TopUp: TopUpParams | undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends TopUpSheetParams {}
  }
}

export const sheets: FeatureSheets = {
  routes: defineRoutes<TopUpSheetParams>('TopUp', {
    TopUp: { load: () => import('./screens/TopUp') },
  }),
};
