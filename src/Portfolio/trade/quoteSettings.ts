import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import type { WalletStore } from 'src/shared/store/hooks';
import { orderlyPrivate, orderlyPublic, tradeApi } from '../store/trade/marketApi';
import { getOrderlyAccessPublicKey, getOrderlyTradingPublicKey } from '../store/trade/tradeSelectors';
import { feature_trade_aggressive_price_offset, feature_trade_fees } from './flags';
import type { OrderlyFee, QuoteSettings } from './quote';

const DEFAULT_ORDERLY_FEE: OrderlyFee = { buy: 0.1, sell: 0.1 };

const selectLimits = tradeApi.endpoints.getOrderlyLimits.select();
const selectFeeInfo = orderlyPublic.endpoints.getOrderlyFeeInfo.select();
const selectAccountInfo = orderlyPrivate.endpoints.getOrderlyAccountInfo.select();

export const getOrderlyLimits = (state: RootState) => selectLimits(state).data;

/** Only registered users have a fee tier. */
export const getIsRegistered = (state: RootState) =>
  Boolean(getOrderlyAccessPublicKey(state) && getOrderlyTradingPublicKey(state));

/** The exchange's fees for the user's tier. */
const getOrderlyFee = createSelector(
  [
    getIsRegistered,
    (state: RootState) => selectFeeInfo(state).data,
    (state: RootState) => selectAccountInfo(state).data?.tier,
  ],
  (isRegistered, tiers = [], tier): OrderlyFee => {
    const row = tiers.find((one) => String(one.tier) === String(tier)) ?? tiers[0];
    return isRegistered && row ? { buy: row.taker_fee, sell: row.maker_fee } : DEFAULT_ORDERLY_FEE;
  },
);

/** What prices depend on besides the order books. */
export const getQuoteSettings = createSelector(
  [getOrderlyLimits, getOrderlyFee, feature_trade_aggressive_price_offset.select, feature_trade_fees.select],
  (limits, orderlyFee, offsets, fees): QuoteSettings => ({ limits, orderlyFee, offsets, fees }),
);

/** The same where no screen may have read them. */
export async function readQuoteSettings({ dispatch, getState }: WalletStore): Promise<QuoteSettings> {
  const once = { subscribe: false };
  const reads: PromiseLike<unknown>[] = [
    dispatch(tradeApi.endpoints.getOrderlyLimits.initiate(undefined, once)),
  ];
  if (getIsRegistered(getState())) {
    reads.push(
      dispatch(orderlyPublic.endpoints.getOrderlyFeeInfo.initiate(undefined, once)),
      dispatch(orderlyPrivate.endpoints.getOrderlyAccountInfo.initiate(undefined, once)),
    );
  }
  await Promise.all(reads);
  return getQuoteSettings(getState());
}
