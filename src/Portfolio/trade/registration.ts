import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import { getAvailableNearBalance, getIsNearLoaded } from 'src/shared/chain/balances/balancesSelectors';
import { updateNearBalance } from 'src/shared/chain/balances/balancesSlice';
import { KeyPair } from 'src/shared/chain/keys';
import type { WalletStore } from 'src/shared/store/hooks';
import { getHumanAmount, NEAR_DECIMALS } from 'src/utils/amounts';
import { sleep } from 'src/utils/sleep';
import type { RootState } from 'src/App/store/rootReducer';
import {
  announceAccessKey,
  announceTradingKey,
  depositAccount,
  getCurrentPublicAccessKey,
  getUserInfo,
  getUserTradingKey,
  revokeAccessKey,
  userAccountExists,
} from '../store/trade/orderlyAccount';
import {
  getOrderlyAccessPublicKey,
  getOrderlyTradingPublicKey,
  getRegistrationLowerThresholdAmount,
} from '../store/trade/tradeSelectors';
import { getOrderlyPrivateKeys } from './orderlyKeys';

export const RegistrationStep = {
  INIT: 'INIT',
  LOW_NEAR: 'ACCOUNT_EXISTENCE',
  DEPOSIT_ACCOUNT: 'DEPOSIT_ACCOUNT',
  REVOKE_ACCESS_KEY: 'REVOKE_ACCESS_KEY',
  ANNOUNCE_ACCESS_KEY: 'ANNOUNCE_ACCESS_KEY',
  ANNOUNCE_TRADING_KEY: 'ANNOUNCE_TRADING_KEY',
} as const;
export type RegistrationStep = (typeof RegistrationStep)[keyof typeof RegistrationStep];

export interface PendingStep {
  step: RegistrationStep;
  operation: () => Promise<unknown>;
}

/** Long enough for the sheet to show that it has looked. */
const LOW_NEAR_PAUSE = 3000;

/** The user has too little NEAR to register for trading. An unread balance is not too little. */
export const getIsNearLow = (state: RootState): boolean =>
  getIsNearLoaded(state) &&
  getHumanAmount(getAvailableNearBalance(state), NEAR_DECIMALS).lt(
    getRegistrationLowerThresholdAmount(state),
  );

/** What the user lacks to trade: a place at the exchange, and keys that it, the server and this device agree on. */
export async function findRegistrationSteps({ dispatch, getState }: WalletStore): Promise<PendingStep[]> {
  const announceBoth: PendingStep[] = [
    {
      step: RegistrationStep.ANNOUNCE_ACCESS_KEY,
      operation: () => dispatch(announceAccessKey()).unwrap(),
    },
    {
      step: RegistrationStep.ANNOUNCE_TRADING_KEY,
      operation: () => dispatch(announceTradingKey()).unwrap(),
    },
  ];

  if (!(await dispatch(userAccountExists()).unwrap())) {
    await dispatch(updateNearBalance());
    if (getIsNearLow(getState())) return [{ step: RegistrationStep.LOW_NEAR, operation: tellOfLowNear }];
    const deposit = () => dispatch(depositAccount()).unwrap();
    return [{ step: RegistrationStep.DEPOSIT_ACCOUNT, operation: deposit }, ...announceBoth];
  }

  const { keys = {} } = await dispatch(getUserInfo()).unwrap();
  const serverKey = await dispatch(getCurrentPublicAccessKey()).unwrap();
  const { accessKey, tradingKey } = await getOrderlyPrivateKeys();
  const isAnnounced = serverKey !== null && serverKey in keys;
  const isOwn =
    serverKey !== null && Boolean(accessKey) && KeyPair.fromPrivateKey(accessKey!).publicKey === serverKey;

  if (!isOwn) {
    if (!isAnnounced) return announceBoth;
    const revoke = () => dispatch(revokeAccessKey(serverKey)).unwrap();
    return [{ step: RegistrationStep.REVOKE_ACCESS_KEY, operation: revoke }, ...announceBoth];
  }
  // An announcement that was cut off has yet to be noted here.
  if (getOrderlyAccessPublicKey(getState()) !== serverKey) return announceBoth;
  const ownTradingKey = tradingKey && getOrderlyTradingPublicKey(getState());
  if (ownTradingKey && ownTradingKey === (await dispatch(getUserTradingKey()).unwrap())) return [];
  return isAnnounced ? announceBoth.slice(1) : announceBoth;
}

/** There is nothing to do without NEAR; the sheet then offers some. */
async function tellOfLowNear(): Promise<never> {
  await sleep(LOW_NEAR_PAUSE);
  analytics.trackEvent(tradeEvent.LOW_NEAR_CONTENT_SHOWN);
  throw new Error();
}
