import type { RootState } from 'src/App/store/rootReducer';

export const getMoonpayRates = (state: RootState) => state.trade.moonpayRates;
export const getIsIntroShown = (state: RootState) => state.trade.introShown;
export const getTradeLesson = (state: RootState) => state.trade.tradeLesson;
export const getBetaBadgeTimesAppeared = (state: RootState) => state.trade.betaBadgeTimesAppeared;
export const getActionButtonPressed = (state: RootState) => state.trade.actionButtonPressed;
export const getOrderlyAccessPublicKey = (state: RootState) => state.trade.orderlyAccessPublicKey;
export const getOrderlyTradingPublicKey = (state: RootState) => state.trade.orderlyTradingPublicKey;
export const getRefFinanceTxnHash = (state: RootState) => state.trade.refFinanceTxnHash;
export const getRefFinanceIntroShown = (state: RootState) => state.trade.refFinanceIntroShown;
