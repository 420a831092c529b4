import {
  actions,
  base64Encode,
  buildDelegateAction,
  encodeSignedDelegate,
  KeyPairSigner,
  type Action,
  type DelegateAction,
} from 'near-api-js';
import { createWorld, demoWallet } from '../createWorld';
import { World } from '../world/World';
import { balancesOf, setBalances } from './balances';
import type { Contract } from './contract';
import { rozivToken } from './contracts/rozivToken';
import { keyFromPhrase } from './keyPairs';
import { readSignedDelegate, relay } from './relay';
import { sendAs, serviceKey } from './serviceAccounts';
import { transfersTo } from './transfers';

const TERA = 10n ** 12n;
const [token, me, maya] = [rozivToken.accountId, demoWallet.accountId, 'maya.roziv.near'];

const call = (method: string, args: object, deposit = 1n) =>
  actions.functionCall(method, args, 50n * TERA, deposit);

describe('calls between contracts', () => {
  /** Takes deposits of tokens, but never more than 5 units, and pays them out again. */
  const vault: Contract<{ taken: bigint }> = {
    accountId: 'vault.near',
    initialState: () => ({ taken: 0n }),
    views: { taken: ({ taken }) => String(taken) },
    changes: {
      ft_on_transfer(state, { amount, msg }: { amount: string; msg: string }) {
        state.taken += BigInt(amount);
        if (msg === 'fail') throw new Error('Not today');
        const unused = state.taken > 5n ? state.taken - 5n : 0n;
        state.taken -= unused;
        return String(unused);
      },
      pay_out(state, { receiver_id }: { receiver_id: string }, context) {
        const amount = String(state.taken);
        state.taken = 0n;
        return context
          .call(token, 'ft_transfer', { receiver_id, amount }, { deposit: 1n })
          .callback('paid_out', { amount });
      },
      /** Puts back what could not be paid. */
      paid_out(state, { amount }: { amount: string }, { result }) {
        if (!result?.ok) state.taken = BigInt(amount);
        return Boolean(result?.ok);
      },
    },
  };

  let world: World;
  beforeEach(() => {
    world = new World({ features: [{ contracts: [vault] }] });
    world.chain.openAccount('ann.near', serviceKey.getPublicKey().toString());
    setBalances(world, 'ann.near', { NEAR: '1', ROZIV: '1' });
    setBalances(world, vault.accountId, { ROZIV: '0' });
  });

  const send = (receiverId: string, method: string, args: object) =>
    sendAs(world.chain, 'ann.near', receiverId, [call(method, args)]).result;
  const deposit = (amount: string, msg = '') =>
    send(token, 'ft_transfer_call', { receiver_id: vault.accountId, amount, msg, broker_id: 'any' });
  const taken = () => world.chain.view(vault.accountId, 'taken', []);

  it('give back what the receiver of a deposit leaves or fails to take', () => {
    expect(deposit('8')).toEqual({ ok: true, value: '5' });
    expect(deposit('2', 'fail')).toEqual({ ok: true, value: '0' });
    expect(taken()).toBe('5');
    expect(balancesOf(world, 'ann.near').ROZIV).toBe('0.999999999999999995');
  });

  it('let a server see what arrived and what went back, but nothing of a transfer that failed', () => {
    send(token, 'ft_transfer', { receiver_id: vault.accountId, amount: '2', memo: 'vote:7' });
    send(token, 'ft_transfer', {
      receiver_id: vault.accountId,
      amount: `1${'0'.repeat(30)}`,
      memo: 'vote:8',
    });
    deposit('8');
    expect(transfersTo(world, vault.accountId)).toMatchObject([
      { symbol: 'ROZIV', senderId: 'ann.near', amount: 2n, memo: 'vote:7' },
      { amount: 8n, memo: undefined },
    ]);
    expect(transfersTo(world, 'ann.near')).toMatchObject([{ amount: 3n, memo: 'refund' }]);
  });

  it('answer with what the last of them returns', () => {
    deposit('3');
    expect(send(vault.accountId, 'pay_out', { receiver_id: 'nobody.near' })).toEqual({
      ok: true,
      value: false,
    });
    expect(taken()).toBe('3');
    expect(send(vault.accountId, 'pay_out', { receiver_id: 'ann.near' })).toEqual({ ok: true, value: true });
    expect(balancesOf(world, 'ann.near').ROZIV).toBe('1');
  });
});

describe('a relayed action', () => {
  let world: World;
  beforeEach(() => {
    world = createWorld();
  });
  const key = keyFromPhrase(demoWallet.phrase);
  const transfer = (amount: string) => call('ft_transfer', { receiver_id: maya, amount });

  /** As the app sends it: signed, in Borsh and base64. */
  async function sign(action: Action, changes: Partial<DelegateAction> = {}) {
    const { height, state } = world.chain.head;
    const delegate = buildDelegateAction({
      senderId: me,
      receiverId: token,
      actions: [action],
      nonce: state.get(me)!.keys.get(key.getPublicKey().toString())!.nonce + 1n,
      maxBlockHeight: BigInt(height + 1000),
      publicKey: key.getPublicKey(),
      ...changes,
    });
    const { signedDelegate } = await new KeyPairSigner(key).signDelegateAction(delegate);
    return base64Encode(encodeSignedDelegate(signedDelegate));
  }
  const run = (signed: string) => relay(world.chain, readSignedDelegate(signed)!).failed?.status;
  const failure = (kind: unknown) => ({ Failure: { ActionError: { index: 0, kind } } });

  it('runs in the name of its sender, who pays no gas', async () => {
    const before = balancesOf(world, me);
    expect(run(await sign(transfer(String(10n ** 18n))))).toBeUndefined();
    expect(balancesOf(world, me)).toEqual({ ...before, ROZIV: '1249.75' });
  });

  it('shows a failure in the receipts', async () => {
    expect(run(await sign(transfer('9'.repeat(30))))).toEqual(
      failure({
        FunctionCallError: {
          ExecutionError: "Smart contract panicked: The account doesn't have enough balance",
        },
      }),
    );
  });

  it('is refused when it comes twice, late, from another sender or changed', async () => {
    const signed = await sign(transfer('1'));
    expect(run(signed)).toBeUndefined();
    expect(run(signed)).toEqual(failure({ DelegateActionInvalidNonce: expect.anything() }));
    expect(run(await sign(transfer('1'), { maxBlockHeight: 5n }))).toEqual(failure('DelegateActionExpired'));
    expect(run(await sign(transfer('1'), { senderId: maya }))).toEqual(
      failure({ DelegateActionAccessKeyError: { AccessKeyNotFound: expect.anything() } }),
    );
    const changed = readSignedDelegate(await sign(transfer('1')))!;
    changed.delegateAction.receiverId = maya;
    expect(relay(world.chain, changed).failed?.status).toEqual(failure('DelegateActionInvalidSignature'));
  });
});
