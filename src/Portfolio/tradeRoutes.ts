import { notBuilt } from 'src/shared/navigation/routes';
import { noBackGesture } from 'src/shared/navigation/transitions';
import type { Nested, Routes } from 'src/shared/navigation/types';

export type TradeParams = {
  TradeNavigator: Nested<{ TradeAmountSelection: { selectedToken?: string } | undefined }>;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends TradeParams {}
  }
}

/** The way into trading, for each stack that has one. */
export const tradeRoutes: Routes<TradeParams> = {
  TradeNavigator: { ...notBuilt, options: noBackGesture },
};
