/*
 * Drives the relayer's endpoints over HTTP in a fresh sandbox for each test, from the quote
 * through signing to the executed sequence. `getQuote` makes or renews the quote "q1", `sign`
 * turns its transactions into signed actions, and `submit` sends one of them, starting a sequence
 * or continuing the one with the given id. Maya's balance shows whether the transfer reached the
 * chain: it starts at 310 and a successful transfer of 5 makes it 315.
 */
import { waitFor } from '@testing-library/react';
import type { Quote, TransactionSequence } from '../../src/shared/relayer/metaApi';
import { signDelegateActions } from '../../src/shared/relayer/delegateActions';
import { balancesOf } from '../chain/balances';
import { keyFromPhrase } from '../chain/keyPairs';
import { demoWallet } from '../createWorld';
import { startSandbox, type Sandbox } from '../startSandbox';
import { openSession } from '../wallet/sessions';

const maya = 'maya.roziv.near';
const entity = {
  type: 'nep141_transfer',
  receiver_id: 'token.roziv.near',
  nep141_receiver_id: maya,
  nep141_amount: '5000000000000000000',
};

let sandbox: Sandbox;
let token: string;
// `ask` reads `token` at each call, so assigning another one switches the user. Without a delay, a
// submitted transaction is due at once and is executed by the next request at the latest.
beforeEach(async () => {
  sandbox = await startSandbox();
  token = openSession(sandbox.world, demoWallet.accountId);
  await ask('PATCH /control/relayer', { delayMs: 0 });
});
afterEach(() => sandbox.close());

interface Reply {
  status: number;
  code?: string;
  quote?: Quote;
  transaction_sequence?: TransactionSequence | null;
}

async function ask(route: string, body?: unknown): Promise<Reply> {
  const [method, path] = route.split(' ');
  const answer = await fetch(sandbox.url + path, {
    method,
    headers: { 'Authentication-Token': token },
    body: JSON.stringify(body),
  });
  const { data, errors } = (await answer.json()) as { data?: object; errors?: { code: string }[] };
  return { status: answer.status, code: errors?.[0]?.code, ...data };
}

const relayer = '/wallet/api/v1/relayer';

async function getQuote(): Promise<Quote> {
  const balances = {
    token_balance: '0',
    tge_lockup_claimable_amount: '0',
    claim_contract_claimable_amount: '0',
  };
  return (await ask(`PATCH ${relayer}/quotes/q1.json`, { entity, ...balances })).quote!;
}

const sign = (transactions: Quote['transactions'], accountId = demoWallet.accountId) =>
  signDelegateActions(transactions, {
    accountId,
    privateKey: keyFromPhrase(demoWallet.phrase).toString(),
    network: { networkId: 'mainnet', nodeUrl: `${sandbox.url}/near/mainnet`, headers: {} },
  });

const submit = (signed_delegate_action: string | undefined, position = 0, id?: string) =>
  ask(
    id ? `PATCH ${relayer}/transaction_sequences/${id}.json` : `POST ${relayer}/transaction_sequences.json`,
    {
      quote_id: 'q1',
      transactions: [{ position, signed_delegate_action, execution_outcome_requested: true }],
    },
  );

it('takes only what the user signed, as it was quoted', async () => {
  const { transactions } = await getQuote();
  const [first] = transactions;
  const [signed, fee] = await sign(transactions);
  // The user did sign this, but with the actions doubled, so it fails the comparison with the
  // quote.
  const [twice] = await sign([{ ...first!, actions: [...first!.actions, ...first!.actions] }]);
  const spoilt = Buffer.from(signed!, 'base64');
  // A serialized signed action ends with its signature, so flipping one bit here leaves the action
  // itself as it was quoted.
  spoilt[spoilt.length - 1]! ^= 1;

  expect((await submit('none')).code).toBe('invalid_delegate_action');
  expect((await submit(spoilt.toString('base64'))).code).toBe('invalid_delegate_action');
  expect((await submit(twice)).code).toBe('not_as_quoted');
  expect((await submit(fee, 1)).code).toBe('wrong_position');
  // Quotes are kept per account, so Maya needs a "q1" of her own. Its transfer is the same, and
  // what remains to refuse is that somebody else signed it.
  token = openSession(sandbox.world, maya);
  await getQuote();
  expect((await submit(signed)).code).toBe('invalid_delegate_action');
  expect(balancesOf(sandbox.world, maya).ROZIV).toBe('310');
});

it('runs a quote once, while it is valid', async () => {
  const { transactions } = await getQuote();
  const [signed, fee] = await sign(transactions);
  // A quote lasts 30 seconds by default, so 32 are too many.
  await ask('POST /control/clock', { advanceMs: 32_000 });
  expect((await submit(signed)).code).toBe('quote_expired');

  // The renewed quote has the same id, which is part of the fee's memo, and the same transactions.
  // The earlier signatures therefore still fit.
  await getQuote();
  const { id } = (await submit(signed)).transaction_sequence!;
  // One of two transactions does not finish a sequence, even when it has been executed, so no
  // second sequence may start.
  expect((await submit(signed)).code).toBe('sequence_pending');
  expect((await submit(signed, 0, id)).code).toBe('wrong_position');
  expect((await submit(fee, 1, id)).status).toBe(200);
  const { transaction_sequence } = await ask(`GET ${relayer}/transaction_sequences/${id}.json`);
  expect(transaction_sequence!.transactions.map(({ status }) => status)).toEqual(['executed', 'executed']);
  expect((await ask(`GET ${relayer}/transaction_sequences/accepted.json`)).transaction_sequence).toBeNull();
  // The sequence is finished by now, so the refusal comes from the quote, which was spent when the
  // sequence began.
  expect((await submit(signed)).code).toBe('quote_not_found');
  expect(balancesOf(sandbox.world, maya).ROZIV).toBe('315');
});

it('carries out what is due though nobody asks, also when its timer rings early', async () => {
  await ask('PATCH /control/relayer', { delayMs: 50 });
  const [signed] = await sign((await getQuote()).transactions);
  await submit(signed);
  // Puts the clock 50 ms behind, so the timer ends before the transaction is due. `carryOutAt` has
  // to wait again, since no request follows that would carry it out.
  jest.spyOn(sandbox.world.clock, 'now').mockImplementation(() => Date.now() - 50);
  await waitFor(() => expect(balancesOf(sandbox.world, maya).ROZIV).toBe('315'));
});

it('carries out nothing that was cancelled in time', async () => {
  // Keeps the first transaction pending although it is due, which leaves time to cancel and makes
  // the fee come too early.
  await ask('PATCH /control/relayer', { holdAt: 0 });
  const [signed, fee] = await sign((await getQuote()).transactions);
  const { id } = (await submit(signed)).transaction_sequence!;
  expect((await submit(fee, 1, id)).code).toBe('sequence_not_ready');
  expect((await ask(`DELETE ${relayer}/transaction_sequences/${id}.json`)).status).toBe(200);
  await ask('PATCH /control/relayer', { holdAt: null });
  // This request carries out whatever is due. With the hold lifted, only the cancellation still
  // stops the transfer.
  await ask(`GET ${relayer}/transaction_sequences/${id}.json`);
  expect(balancesOf(sandbox.world, maya).ROZIV).toBe('310');
});
