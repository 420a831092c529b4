import {
  Account,
  actions,
  baseDecode,
  createTransaction,
  JsonRpcProvider,
  KeyPair,
  KeyPairSigner,
  keyToImplicitAddress,
  type Action,
} from 'near-api-js';
import { rozivToken } from '../chain/contracts/rozivToken';
import { keyFromPhrase } from '../chain/keyPairs';
import { demoWallet } from '../createWorld';
import { startSandbox, type Sandbox } from '../startSandbox';

const TERA = 10n ** 12n;
const ROZIV = 10n ** 18n;
const token = rozivToken.accountId;
const [me, maya, noah] = [demoWallet.accountId, 'maya.roziv.near', 'noah.roziv.near'];
const key = keyFromPhrase(demoWallet.phrase);

let sandbox: Sandbox;
let provider: JsonRpcProvider;
let account: Account;

beforeEach(async () => {
  sandbox = await startSandbox();
  provider = new JsonRpcProvider({ url: `${sandbox.url}/near/testnet` }, { retries: 1 });
  account = new Account(me, provider, new KeyPairSigner(key));
});
afterEach(() => sandbox.close());

const tokensOf = async (account_id: string, blockId?: number) => {
  const blockQuery = blockId ? { blockId } : { finality: 'final' as const };
  return BigInt(
    (await provider.callFunction({
      contractId: token,
      method: 'ft_balance_of',
      args: { account_id },
      blockQuery,
    })) as string,
  );
};

const call = (method: string, args: object, deposit = 1n, gas = 14n * TERA) =>
  actions.functionCall(method, args, gas, deposit);
const transfer = (receiver_id: string, amount: bigint) =>
  call('ft_transfer', { receiver_id, amount: String(amount) });
const send = (receiverId: string, ...steps: Action[]) =>
  account.signAndSendTransaction({ receiverId, actions: steps });

/** Signs a transaction with details of one's own choice. */
async function sign({ nonceStep = 1n, signer = key, blockHash = '' }) {
  const { nonce } = await provider.viewAccessKey({ accountId: me, publicKey: key.getPublicKey() });
  const { header } = await provider.viewBlock({ finality: 'final' });
  const hash = baseDecode(blockHash || header.hash);
  const transaction = createTransaction(
    me,
    signer.getPublicKey(),
    maya,
    nonce + nonceStep,
    [actions.transfer(5n)],
    hash,
  );
  return (await new KeyPairSigner(signer).signTransaction(transaction)).signedTransaction;
}

it('moves tokens for gas, and keeps what was before', async () => {
  const before = await account.getState();
  const { header } = await provider.viewBlock({ finality: 'final' });
  const outcome = await send(token, transfer(maya, 10n * ROZIV));

  expect([await tokensOf(me), await tokensOf(maya)]).toEqual([
    (125_075n * ROZIV) / 100n - 10n * ROZIV,
    320n * ROZIV,
  ]);
  expect(await tokensOf(maya, header.height)).toBe(310n * ROZIV);
  const gas = [outcome.transaction_outcome, ...outcome.receipts_outcome].map(
    ({ outcome: { tokens_burnt } }) => BigInt(tokens_burnt),
  );
  const after = await account.getState();
  expect(before.balance.total - after.balance.total).toBe(gas.reduce((sum, one) => sum + one, 1n));

  const found = await provider.viewTransactionStatus({ txHash: outcome.transaction.hash, accountId: me });
  expect(found.receipts_outcome[0]?.outcome.logs[0]).toContain('"ft_transfer"');
});

it('carries out all actions of a transaction or none', async () => {
  const register = call('storage_deposit', { account_id: noah }, 125n * 10n ** 19n);
  await expect(send(token, register, transfer(noah, ROZIV), transfer(maya, 5000n * ROZIV))).rejects.toThrow(
    "Smart contract panicked: The account doesn't have enough balance",
  );
  const isRegistered = () =>
    provider.callFunction({ contractId: token, method: 'storage_balance_of', args: { account_id: noah } });
  expect(await isRegistered()).toBeNull();

  await send(token, register, transfer(noah, ROZIV), transfer(maya, 2n * ROZIV));
  expect([await tokensOf(noah), await tokensOf(maya)]).toEqual([ROZIV, 312n * ROZIV]);
});

it.each<[string, string, Action]>([
  ['Sender and receiver should be different', token, transfer(me, ROZIV)],
  ['The account noah.roziv.near is not registered', token, transfer(noah, ROZIV)],
  ['Failed to deserialize input', token, call('ft_transfer', { receiver_id: maya, amount: '1e+21' })],
  [
    'Requires attached deposit of exactly 1 yoctoNEAR',
    token,
    call('ft_transfer', { receiver_id: maya, amount: '1' }, 0n),
  ],
  ['Exceeded the prepaid gas', token, call('ft_transfer', { receiver_id: maya, amount: '1' }, 1n, TERA)],
  ['Contract method is not found', token, call('constructor', {})],
  ['Not enough balance for sandy.roziv.near', maya, actions.transfer(10n ** 25n)],
  [`Account nobody.near`, 'nobody.near', actions.transfer(1n)],
  ['Actor sandy.roziv.near', maya, actions.addFullAccessKey(key.getPublicKey())],
])('refuses with "%s"', async (message, receiverId, action) => {
  await expect(send(receiverId, action)).rejects.toThrow(message);
  expect(await tokensOf(me)).toBe((125_075n * ROZIV) / 100n);
});

it('opens accounts that are paid for or made by their owner', async () => {
  const stranger = KeyPair.fromRandom('ed25519').getPublicKey();
  const implicitId = keyToImplicitAddress(stranger);
  await send(implicitId, actions.transfer(7n));
  await account.createSubAccount({ accountOrPrefix: 'savings', publicKey: stranger, nearToTransfer: 8n });

  for (const [accountId, amount] of [
    [implicitId, 7n],
    [`savings.${me}`, 8n],
  ] as const) {
    expect((await provider.viewAccount({ accountId })).amount).toBe(amount);
    const { keys } = await provider.viewAccessKeyList({ accountId });
    expect(keys).toEqual([expect.objectContaining({ public_key: stranger.toString() })]);
  }
  const taken = account.createSubAccount({ accountOrPrefix: 'savings', publicKey: stranger });
  await expect(taken).rejects.toThrow('already exists');
});

describe('a signed transaction', () => {
  it('runs once, however often it is sent', async () => {
    const signed = await sign({});
    const outcomes = [await provider.sendTransaction(signed), await provider.sendTransaction(signed)];
    expect(outcomes[1]).toEqual(outcomes[0]);
    expect((await provider.viewAccount({ accountId: maya })).amount).toBe(4n * 10n ** 23n + 5n);
  });

  it('is refused when its nonce, key, block or signature is wrong', async () => {
    const refusal = async (signed: Parameters<typeof provider.sendTransaction>[0]) =>
      provider.sendTransaction(signed).catch((error: Error) => error.constructor.name);
    const changed = await sign({});
    changed.transaction.nonce += 1n;

    expect(await refusal(await sign({ nonceStep: 0n }))).toBe('InvalidNonceError');
    expect(await refusal(await sign({ signer: KeyPair.fromRandom('ed25519') as typeof key }))).toBe(
      'AccessKeyNotFoundActionError',
    );
    expect(await refusal(await sign({ blockHash: '1'.repeat(32) }))).toBe('TransactionExpiredError');
    expect(await refusal(changed)).toBe('InvalidSignatureError');
  });

  it('does only what its key allows', async () => {
    const limited = KeyPair.fromRandom('ed25519');
    await account.addFunctionCallAccessKey({
      publicKey: limited.getPublicKey(),
      contractId: token,
      methodNames: ['storage_deposit'],
    });
    account.setSigner(new KeyPairSigner(limited));

    const refusal = (receiverId: string, action: Action) =>
      send(receiverId, action).catch((error: Error) => error.constructor.name);
    expect(await refusal(token, call('storage_deposit', {}, 0n))).toMatchObject({
      status: { SuccessValue: expect.any(String) },
    });
    expect(await refusal(token, call('ft_transfer', {}, 0n))).toBe('AccessKeyMethodNameMismatchActionError');
    expect(await refusal(token, call('storage_deposit', {}, 1n))).toBe(
      'AccessKeyDepositWithFunctionCallActionError',
    );
    expect(await refusal(maya, actions.transfer(1n))).toBe('AccessKeyRequiresFullAccessActionError');
  });
});

it.each(['result', 'error'])('says as %s that a key is missing', async (missingKeyAs) => {
  await fetch(`${sandbox.url}/control/near`, { method: 'PATCH', body: JSON.stringify({ missingKeyAs }) });
  const query = {
    request_type: 'view_access_key',
    account_id: me,
    public_key: 'ed25519:none',
    finality: 'final',
  };
  const answer = await fetch(`${sandbox.url}/near/testnet`, {
    method: 'POST',
    body: JSON.stringify({ jsonrpc: '2.0', id: '1', method: 'query', params: query }),
  });
  const text = 'access key ed25519:none does not exist while viewing';
  expect(await answer.json()).toMatchObject(
    missingKeyAs === 'result'
      ? { result: { error: text } }
      : { error: { cause: { name: 'UNKNOWN_ACCESS_KEY' }, data: text } },
  );
});
