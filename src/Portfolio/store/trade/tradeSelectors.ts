import type { RootState } from 'src/App/store/rootReducer';
import { getTestnetEnabled } from 'src/shared/chain/network';
import { featureFlag } from 'src/shared/store/config/featureFlag';

const brokerIdFlag = featureFlag<string>('feature_trade_broker_id');
const contractFlag = featureFlag<{ testnet?: string; mainnet?: string }>('feature_orderly_contract_address', {
  testnet: 'asset-manager.orderly.testnet',
  mainnet: 'asset-manager.orderly-network.near',
});
const nearThresholdFlag = featureFlag('feature_trade_min_near_threshold', 0.03);

export const getMoonpayRates = (state: RootState) => state.trade.moonpayRates;
export const getIsIntroShown = (state: RootState) => state.trade.introShown;
export const getTradeLesson = (state: RootState) => state.trade.tradeLesson;
export const getBetaBadgeTimesAppeared = (state: RootState) => state.trade.betaBadgeTimesAppeared;
export const getActionButtonPressed = (state: RootState) => state.trade.actionButtonPressed;
export const getOrderlyAccessPublicKey = (state: RootState) => state.trade.orderlyAccessPublicKey;
export const getOrderlyTradingPublicKey = (state: RootState) => state.trade.orderlyTradingPublicKey;
export const getRefFinanceTxnHash = (state: RootState) => state.trade.refFinanceTxnHash;
export const getRefFinanceIntroShown = (state: RootState) => state.trade.refFinanceIntroShown;

/** The name under which the exchange keeps the user's account. */
export const getBrokerId = (state: RootState): string =>
  brokerIdFlag.select(state) || (getTestnetEnabled(state) ? 'roziv_trade' : 'roziv_trade_a');

/** The exchange's asset manager, which holds what users have moved there. */
export const getContractAddress = (state: RootState): string | undefined =>
  contractFlag.select(state)[getTestnetEnabled(state) ? 'testnet' : 'mainnet'];

/** The least NEAR with which the user can register for trading, and what the access key may spend. */
export const getRegistrationLowerThresholdAmount = nearThresholdFlag.select;
