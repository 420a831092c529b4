import { createStack } from 'src/shared/navigation/createStack';
import { noBackGesture, slideUp } from 'src/shared/navigation/transitions';
import type { Condition, Nested, Routes } from 'src/shared/navigation/types';
import type { Tokens } from 'src/utils/decimal';
import { feature_trade_version } from './trade/flags';
import { getIsSwapIntroDue, getIsSwapOpen, getIsSwapPaused } from './trade/swapFlags';
import type { PaymentMethod, PaymentMethodType, TradeToken } from './trade/records';

/** A trade that is only looked at. */
export interface TradePreview {
  buyOption: { type: typeof PaymentMethodType.CRYPTO; data: TradeToken };
  payOption: PaymentMethod;
  buyAmount: string;
  payAmount: string;
}

export type CurrencyParams = {
  /** `selectionFlow` tells who asked. */
  FiatPaymentMethodSelection:
    { selectionFlow: 'TRADE' } | { selectionFlow: 'TOPIC'; topicId: string | number } | undefined;
};

type TradeStackParams = CurrencyParams & {
  TradeAmountSelection:
    | {
        selectedToken?: string;
        paymentMethod?: { type: PaymentMethodType; symbol: string };
        resetPurchaseToken?: boolean;
        resetPaymentMethod?: boolean;
      }
    | undefined;
  TradeConfirmation: { amount: Tokens; purchaseToken: TradeToken; paymentMethod: PaymentMethod };
  FeesExplanation: undefined;
  TradeHistory: undefined;
  QuoteTimeoutPopup: undefined;
  RequestState: undefined;
  Intro: undefined;
  TradeReview: TradePreview;
  /** `exchangeRate` is the one that the review has shown. */
  TradeDetails: TradePreview & { exchangeRate: number };
};

export type TradeParams = { TradeNavigator: Nested<TradeStackParams> };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends TradeParams, TradeStackParams {}
  }
}

/** The list of currencies, for each stack that asks for one. It opens whatever trading the server offers. */
export const currencyRoutes: Routes<CurrencyParams> = {
  FiatPaymentMethodSelection: { load: () => import('./screens/Trade/FiatPaymentMethodSelection') },
};

const isVersion2_5: Condition = (state) => feature_trade_version.select(state) === '2.5';
const isVersion2: Condition = (state) => !isVersion2_5(state);

const TradeNavigator = createStack<TradeStackParams>('Trade', {
  TradeAmountSelection: [
    { load: () => import('./screens/TradeV2_5/TradeAmountSelection'), when: isVersion2_5 },
    { load: () => import('./screens/Trade/AmountSelection') },
  ],
  ...currencyRoutes,
  // Restored, it would offer a swipe at a price of yesterday.
  TradeConfirmation: {
    load: () => import('./screens/Trade/TradeConfirmation'),
    when: isVersion2,
    neverSaved: 'whileOpen',
  },
  FeesExplanation: { load: () => import('./screens/Trade/FeesExplanation') },
  TradeHistory: { load: () => import('./screens/Trade/TradeHistory') },
  QuoteTimeoutPopup: { load: () => import('./screens/Trade/QuoteTimeoutPopup'), options: slideUp },
  RequestState: {
    load: () => import('./screens/Trade/RequestState'),
    options: noBackGesture,
    neverSaved: 'whileOpen',
  },
  Intro: { load: () => import('./screens/Trade/TradeIntro'), options: { ...slideUp, ...noBackGesture } },
  TradeReview: {
    load: () => import('./screens/TradeV2_5/TradeReview'),
    when: isVersion2_5,
    neverSaved: 'whileOpen',
  },
  TradeDetails: {
    load: () => import('./screens/TradeV2_5/TradeDetails'),
    when: isVersion2_5,
    neverSaved: 'whileOpen',
  },
});

type SwapParams = Record<'Intro' | 'Maintenance' | 'Trade', undefined>;

/** Swaps on a partner's page, in place of trades. */
const RefFinanceTradeNavigator = createStack<SwapParams>('Swap', {
  Intro: { load: () => import('./screens/RefFinanceTrade/Intro'), when: getIsSwapIntroDue },
  Maintenance: { load: () => import('./screens/RefFinanceTrade/Maintenance'), when: getIsSwapPaused },
  Trade: { load: () => import('./screens/RefFinanceTrade/Trade'), when: getIsSwapOpen },
});

/** The way into trading, for each stack that has one. */
export const tradeRoutes: Routes<TradeParams> = {
  TradeNavigator: [
    {
      component: RefFinanceTradeNavigator,
      options: noBackGesture,
      when: (state) => feature_trade_version.select(state) === '3',
    },
    { component: TradeNavigator, options: noBackGesture },
  ],
};
