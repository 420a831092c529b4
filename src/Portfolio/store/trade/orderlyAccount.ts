import type { RootState } from 'src/App/store/rootReducer';
import { createApiThunk } from 'src/shared/api/apiThunk';
import { httpClient } from 'src/shared/api/httpClient';
import { path } from 'src/shared/api/path';
import type { ChainAccount } from 'src/shared/chain/ChainAccount';
import { createChainThunk } from 'src/shared/chain/chainThunk';
import { KeyPair } from 'src/shared/chain/keys';
import { orderlyKeyStore } from 'src/shared/chain/keyStores';
import { getOrderlyNetwork } from 'src/shared/chain/network';
import { ONE_YOCTO } from 'src/shared/chain/tokenContract';
import { orderlyAccessKeyStore, orderlyTradingKeyStore } from 'src/shared/secure/secureStores';
import { saveNow } from 'src/shared/store/persistence';
import { watchSession } from 'src/shared/store/session/watchSession';
import { getTokenAmount, NEAR_DECIMALS } from 'src/utils/amounts';
import { BN, toWireAmount, type Units } from 'src/utils/decimal';
import { ACCESS_KEY_METHODS, getOrderlyContract, type OrderlyUser } from '../../trade/orderlyContract';
import { createTradingKey, deriveOrderlyTradingPublicKey } from '../../trade/tradingKey';
import {
  getContractAddress,
  getOrderlyAccessPublicKey,
  getRegistrationLowerThresholdAmount,
} from './tradeSelectors';
import { tradeActions } from './tradeSlice';

function getContractId(state: RootState): string {
  const contractId = getContractAddress(state);
  if (!contractId) throw new Error('The exchange has no contract on this network');
  return contractId;
}

export const openContract = (account: ChainAccount, state: RootState) =>
  getOrderlyContract(account, getContractId(state));

/** The user's account, signing with the access key. */
async function openAsTrader({ accountId }: ChainAccount, state: RootState) {
  const { ChainAccount } = await import('src/shared/chain/client');
  return openContract(new ChainAccount(accountId, getOrderlyNetwork(state)), state);
}

/** Registers the user with the exchange, or adds an amount of NEAR to what the storage there is paid from. */
export const depositAccount = createChainThunk(
  'chain/orderly/depositAccount',
  async (account, amount: Units | undefined, { state }): Promise<void> => {
    const contract = openContract(account, state);
    const { min } = await contract.storage_balance_bounds();
    const { accountId: account_id } = account;
    await contract.storage_deposit({ account_id, registration_only: amount === undefined }, amount ?? min);
  },
);

/** Makes sure that the storage at the exchange is paid for, up to this much NEAR. */
export const coverStorage = createChainThunk(
  'chain/orderly/coverStorage',
  async (account, cost: Units, { state, dispatch }): Promise<void> => {
    const balance = await openContract(account, state).storage_balance_of({ account_id: account.accountId });
    if (!balance) throw new Error('The account is not registered at the exchange');
    const missing = new BN(cost).minus(balance.available);
    if (missing.gt(0)) await dispatch(depositAccount(toWireAmount(missing))).unwrap();
  },
);

const readUser = async (account: ChainAccount, state: RootState): Promise<OrderlyUser> => {
  const answer = await openContract(account, state).get_user_info({ account: account.accountId });
  return Object.values(answer ?? {})[0] ?? {};
};

/** The key of an attempt that was cut off, if the chain knows it already; else a new one. */
async function chooseAccessKey(account: ChainAccount, user: OrderlyUser) {
  const kept = await orderlyAccessKeyStore.get();
  if (kept) {
    const pair = KeyPair.fromPrivateKey(kept);
    const isAnnounced = Boolean(user.keys && pair.publicKey in user.keys);
    if (await account.hasAccessKey(pair.publicKey)) return { pair, isOnAccount: true, isAnnounced };
  }
  return { pair: KeyPair.random(), isOnAccount: false, isAnnounced: false };
}

/**
 * Gives the account a key that signs requests to the exchange, and makes it known there. Its secret is kept before the
 * chain hears of it, so that a run that is cut off can be continued.
 */
export const announceAccessKey = createChainThunk(
  'chain/orderly/announceAccessKey',
  async (account, _: void, { state, dispatch, getState }): Promise<void> => {
    const session = watchSession({ getState });
    const contractId = getContractId(state);
    const { networkId } = getOrderlyNetwork(state);
    const { pair, isOnAccount, isAnnounced } = await chooseAccessKey(account, await readUser(account, state));

    if (!isAnnounced) {
      const cost = await openContract(account, state).storage_cost_of_announce_key();
      session.ensureCurrent();
      await dispatch(coverStorage(cost)).unwrap();
    }
    session.ensureCurrent();
    if (!isOnAccount) {
      const { actions, PublicKey } = await import('src/shared/chain/client');
      const allowance = toWireAmount(
        getTokenAmount(getRegistrationLowerThresholdAmount(state), NEAR_DECIMALS),
      );
      const publicKey = PublicKey.fromString(pair.publicKey);
      await orderlyAccessKeyStore.set(pair.privateKey);
      session.ensureCurrent();
      await account.signAndSendTransaction({
        receiverId: account.accountId,
        actions: [
          actions.addFunctionCallAccessKey(publicKey, contractId, ACCESS_KEY_METHODS, BigInt(allowance)),
        ],
      });
      session.ensureCurrent();
    }
    orderlyKeyStore.setKey(networkId, account.accountId, pair.privateKey);
    if (!isAnnounced) await (await openAsTrader(account, state)).user_announce_key();
    session.ensureCurrent();
    // Unreported, it is announced again before the next trade.
    await dispatch(updatePublicAccessKey({ key: pair.publicKey }));
    session.ensureCurrent();
    dispatch(tradeActions.updateOrderlyAccessPublicKey(pair.publicKey));
    dispatch(saveNow());
  },
);

/** Tells the wallet server which access key the user's orders will be signed with. */
const updatePublicAccessKey = createApiThunk(
  'api/trade/updatePublicAccessKey',
  async ({ key }: { key: string }): Promise<void> => {
    await httpClient.post(path`/api/v1/portfolio/trade/orderly_keys`, { key });
  },
);

export const getCurrentPublicAccessKey = createApiThunk('api/trade/getCurrentPublicAccessKey', async () => {
  type Answer = { data: { value: string | null } | null };
  const { data } = await httpClient.get<Answer>(path`/api/v1/portfolio/trade/orderly_keys`);
  return data.data?.value ?? null;
});

/** Sets a new key that signs the user's orders. The access key signs for it. It is kept before the chain hears of it. */
export const announceTradingKey = createChainThunk(
  'chain/orderly/announceTradingKey',
  async (account, _: void, { state, dispatch, getState }): Promise<void> => {
    const session = watchSession({ getState });
    const publicAccessKey = getOrderlyAccessPublicKey(state);
    const accessKey = await orderlyAccessKeyStore.get();
    if (!publicAccessKey || !accessKey) throw new Error('No orderly access key provided');
    session.ensureCurrent();
    // This store lives in memory, and is empty after a restart.
    orderlyKeyStore.setKey(getOrderlyNetwork(state).networkId, account.accountId, accessKey);

    const tradingKey = createTradingKey();
    const key = deriveOrderlyTradingPublicKey(tradingKey);
    // What is kept from now on counts only once the chain has it: a run that is cut off starts over.
    dispatch(tradeActions.updateOrderlyTradingPublicKey());
    dispatch(saveNow());
    await orderlyTradingKeyStore.set(tradingKey);
    session.ensureCurrent();
    const contract = await openAsTrader(account, state);
    await contract.user_request_set_trading_key({ public_key: publicAccessKey, key });
    session.ensureCurrent();
    dispatch(tradeActions.updateOrderlyTradingPublicKey(key));
    dispatch(saveNow());
  },
);

export const userAccountExists = createChainThunk(
  'chain/orderly/userAccountExists',
  (account, _: void, { state }) =>
    openContract(account, state).user_account_exists({ user: account.accountId }),
);

/** The user's announced keys, and what lies on the exchange. */
export const getUserInfo = createChainThunk('chain/orderly/getUserInfo', (account, _: void, { state }) =>
  readUser(account, state),
);

/** The trading key that counts for this device's access key. */
export const getUserTradingKey = createChainThunk(
  'chain/orderly/getUserTradingKey',
  async (account, _: void, { state }) => {
    const orderly_key = getOrderlyAccessPublicKey(state);
    if (!orderly_key) return null;
    return openContract(account, state).get_user_trading_key({ user: account.accountId, orderly_key });
  },
);

/** Takes back an access key, which may be that of another device. */
export const revokeAccessKey = createChainThunk(
  'chain/orderly/revokeAccessKey',
  async (account, publicKey: string, { state, dispatch, getState }): Promise<void> => {
    const session = watchSession({ getState });
    const { keys = {} } = await readUser(account, state);
    session.ensureCurrent();
    // An attempt whose answer was lost may have removed it already.
    if (publicKey in keys) {
      await openContract(account, state).user_request_key_removal({ public_key: publicKey }, ONE_YOCTO);
      session.ensureCurrent();
    }
    orderlyKeyStore.removeKey(getOrderlyNetwork(state).networkId, account.accountId);
    await deleteTradersKey(account, publicKey, getContractId(state));
    session.ensureCurrent();
    await orderlyAccessKeyStore.delete();
    dispatch(tradeActions.updateOrderlyAccessPublicKey());
    await orderlyTradingKeyStore.delete();
    dispatch(tradeActions.updateOrderlyTradingPublicKey());
  },
);

/** The server has named the key: only one that can do no more than trade may go. */
async function deleteTradersKey(account: ChainAccount, publicKey: string, contractId: string): Promise<void> {
  const known = (await account.getAccessKeys()).find(({ public_key }) => public_key === publicKey);
  const permission = known?.access_key.permission as
    { FunctionCall?: { receiver_id: string } } | 'FullAccess' | undefined;
  const isTraders = typeof permission === 'object' && permission.FunctionCall?.receiver_id === contractId;
  if (!isTraders) return;
  const { actions, PublicKey } = await import('src/shared/chain/client');
  await account.signAndSendTransaction({
    receiverId: account.accountId,
    actions: [actions.deleteKey(PublicKey.fromString(publicKey))],
  });
}
