import { waitFor } from '@testing-library/react';
import { getNearErrorMessage, getNearErrorType, isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import type { Sandbox } from '../../../sandbox/startSandbox';
import { addLockup } from '../../../sandbox/chain/holdings';
import { balancesOf, setBalances } from '../../../sandbox/chain/balances';
import { demoWallet } from '../../../sandbox/createWorld';
import { startWallet } from 'src/testing/startWallet';
import type { Units } from 'src/utils/decimal';
import { feeLess } from 'src/utils/transferAmount';
import { getAccount } from './account';
import { getFormattedAvailableRozivBalance } from './balances/balancesSelectors';
import { balanceActions, updateBalances } from './balances/balancesSlice';
import { actions } from './client';
import { fetchRozivLockups } from './lockups/rozivLockupsSlice';
import { getRozivTokenContractId } from './rozivNetwork/rozivNetworkSelectors';
import { sendToken } from './sendToken';
import { fetchTokens } from './tokens/tokensSlice';

// A second of the app's waiting takes a hundredth.
jest.mock('src/utils/sleep', () => ({
  sleep: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / 100)),
}));

type Wallet = Awaited<ReturnType<typeof startWallet>>;

const units = (amount: string) => `${amount}${'0'.repeat(18)}` as Units;

const nodeFailure = (name: string, data?: object) => ({
  status: 200,
  body: { error: { name: 'HANDLER_ERROR', cause: { name, info: { error_message: 'Busy' } }, data } },
});
const refused = (reason: unknown) =>
  nodeFailure('INVALID_TRANSACTION', { TxExecutionError: { InvalidTxError: reason } });
const missingKey = { account_id: demoWallet.accountId, public_key: `ed25519:${'1'.repeat(32)}` };

describe('payments of the signed-in account', () => {
  let sandbox: Sandbox;
  let store: Wallet['store'];
  let control: Wallet['control'];

  async function refresh() {
    await store.dispatch(fetchTokens()).unwrap();
    await store.dispatch(fetchRozivLockups()).unwrap();
    await store.dispatch(updateBalances()).unwrap();
  }

  const available = async () => {
    return getFormattedAvailableRozivBalance(store.getState());
  };
  const send = async (
    request: Omit<import('./sendToken').SendTokenRequest, 'isWalletRegistered'>,
    registered = true,
  ) => {
    return store.dispatch(sendToken({ ...request, isWalletRegistered: registered })).unwrap();
  };
  const holdings = (accountId: string) => balancesOf(sandbox.world, accountId);

  beforeEach(async () => {
    ({ sandbox, store, control } = await startWallet());
    setBalances(sandbox.world, demoWallet.accountId, { ROZIV: '5000', NEAR: '3' });
    await refresh();
  });
  afterEach(() => sandbox.close());

  it('register the receiver, pay him and pay the fee in one transaction', async () => {
    const amount = { clear: units('1000'), fee: units('1500'), total: units('2500') };
    const transaction = { receiverId: 'noah.roziv.near' };
    const before = Number(holdings('fees.roziv.near').ROZIV);
    await send({ amount, transaction, feeTransaction: { receiverId: 'fees.roziv.near' } }, false);

    expect(holdings('noah.roziv.near').ROZIV).toBe('1000');
    expect(Number(holdings('fees.roziv.near').ROZIV) - before).toBe(1500);
    // Until the chain is read again the wallet counts what it has sent; the demo wallet's lock-up has released 150.
    expect(await available()).toBe('2650');
    await refresh();
    expect(await available()).toBe('2650');
  });

  it('change nothing when a part is refused, and say why', async () => {
    const amount = { clear: units('1'), fee: units('0'), total: units('1') };
    const toSelf = send({ amount, transaction: { receiverId: demoWallet.accountId } });
    expect(getNearErrorType(await toSelf.catch((error: unknown) => error))).toBe('self_send');

    const tooMuch = feeLess(units('90000'));
    const refused = send({ amount: tooMuch, transaction: { receiverId: 'noah.roziv.near' } }, false);
    expect(getNearErrorType(await refused.catch((error: unknown) => error))).toBe('lack_of_balance');
    expect(holdings('noah.roziv.near').ROZIV).toBeUndefined();
    expect(holdings(demoWallet.accountId).ROZIV).toBe('5000');

    sandbox.close();
    const unreachable = send({ amount, transaction: { receiverId: 'noah.roziv.near' } });
    expect(getNearErrorType(await unreachable.catch((error: unknown) => error))).toBe('network_congestion');
  });

  it('claim unlocked tokens first when the liquid ones fall short', async () => {
    addLockup(sandbox.world, demoWallet.accountId, '2000', 0.5);
    await refresh();
    expect(Number(await available())).toBeCloseTo(6150, 0);
    const amount = feeLess(units('6000'));
    await send({ amount, transaction: { receiverId: 'maya.roziv.near' } });
    expect(holdings('maya.roziv.near').ROZIV).toBe('6310');
  });

  it('count also when they end while the balances are read', async () => {
    await control('POST answers', { match: 'ft_balance_of', delayMs: 300, times: 9 });
    const reading = store.dispatch(updateBalances());
    await new Promise((resolve) => setTimeout(resolve, 150));
    await control('DELETE answers');
    setBalances(sandbox.world, demoWallet.accountId, { ROZIV: '4000' });
    const contract = getRozivTokenContractId(store.getState());
    store.dispatch(balanceActions.addPendingBalance({ contract, amount: units('1000') }));
    await reading;
    expect(await available()).toBe('4150');
  });

  it('count once when the balances are read before their answer is there', async () => {
    await control('POST answers', { match: 'send_tx', delayMs: 1000 });
    const amount = feeLess(units('1000'));
    const paying = send({ amount, transaction: { receiverId: 'maya.roziv.near' } });
    while (holdings('maya.roziv.near').ROZIV !== '1310')
      await new Promise((resolve) => setTimeout(resolve, 20));
    await store.dispatch(updateBalances());
    await paying;
    await waitFor(async () => expect(await available()).toBe('4150'));
  });

  it('are two when two equal ones are made at once', async () => {
    const amount = feeLess(units('10'));
    const pay = () => send({ amount, transaction: { receiverId: 'maya.roziv.near' } });
    await Promise.all([pay(), pay()]);
    expect(holdings('maya.roziv.near').ROZIV).toBe('330');
  });

  it('have failed when the receiver of a trade returns the tokens', async () => {
    const amount = feeLess(units('10'));
    const transaction = { receiverId: 'maya.roziv.near', broker_id: 'roziv' };
    await expect(send({ amount, transaction, sendMethodName: 'ft_transfer_call' })).rejects.toMatchObject({
      message: 'The receiver has returned the tokens',
    });
    expect(await available()).toBe('5150');
  });

  it('may be other actions than calls', async () => {
    const before = Number(holdings('maya.roziv.near').NEAR);
    const account = await getAccount(store.getState());
    const { value } = await account.signAndSendTransaction({
      receiverId: 'maya.roziv.near',
      actions: [actions.transfer(10n ** 24n)],
    });
    expect(value).toBeUndefined();
    expect(Number(holdings('maya.roziv.near').NEAR) - before).toBeCloseTo(1);
  });

  it('are unknown, not failed, when every answer is lost for three minutes, and the balances are read', async () => {
    await control('POST answers', { match: 'send_tx', carriedOut: true, status: 502, times: 999 });
    await control('POST answers', { match: 'mainnet tx', status: 502, times: 999 });
    const amount = feeLess(units('10'));
    const error = await send({ amount, transaction: { receiverId: 'maya.roziv.near' } }).catch(
      (reason: unknown) => reason,
    );

    expect([isUnknownOutcome(error), getNearErrorType(error)]).toEqual([true, 'timeout']);
    expect(getNearErrorMessage(error)?.defaultMessage).toMatch(/^We can’t tell yet/);
    expect(await control('GET requests?match=send_tx')).toHaveLength(90);
    expect(holdings('maya.roziv.near').ROZIV).toBe('320');
    while ((await available()) !== '5140') await new Promise((resolve) => setTimeout(resolve, 20));
  });

  it.each([
    ['the answer is lost', { drop: true }],
    ['the node fails after passing them on', nodeFailure('INTERNAL_ERROR')],
    ['the phone has sent them twice', refused({ InvalidNonce: { tx_nonce: 1, ak_nonce: 1 } })],
    [
      'a node doesn’t know the key yet',
      { ...refused({ InvalidAccessKeyError: { AccessKeyNotFound: missingKey } }), carriedOut: false },
    ],
    ['a node doesn’t know the block that they name', { ...refused('Expired'), carriedOut: false }],
  ])('happen once when %s', async (_, answer) => {
    await control('POST answers', { match: 'send_tx', carriedOut: true, ...answer });
    // Of the nodes that are asked for them the first lags behind, and the second fails.
    for (const failure of ['UNKNOWN_TRANSACTION', 'TIMEOUT_ERROR'])
      await control('POST answers', { match: 'mainnet tx', ...nodeFailure(failure) });
    const amount = feeLess(units('10'));
    await send({ amount, transaction: { receiverId: 'maya.roziv.near' } });
    expect(holdings('maya.roziv.near').ROZIV).toBe('320');
  });
});
