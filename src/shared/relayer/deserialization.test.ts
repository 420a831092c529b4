import { actions, KeyPair } from 'near-api-js';
import { ftTransfer, transaction } from '../../../sandbox/relayer/operations';
import { getDeserialization } from './deserialization';

const contracts = { claim: 'claim.near', jars: 'jars.near', token: 'token.near' };
const read = getDeserialization.resultFunc(contracts);
const memo = 'kv:r:gas_payment:q1';
const pay = (amount: string, note?: string) => ftTransfer({ receiver_id: 'a.near', amount, memo: note });
const call = (args: object | Uint8Array) => actions.functionCall('claim', args, 1n, 0n);

it('reads what the chain client writes', () => {
  const key = KeyPair.fromRandom('ed25519').getPublicKey();
  const text = new TextEncoder();
  expect(
    read.deserializeTransactions([
      transaction('jars.near', call({ note: 'žluťoučký 🐎' }), actions.addFullAccessKey(key)),
      transaction('else.near', actions.transfer(5n), call(text.encode('no JSON')), call(text.encode('7'))),
    ]),
  ).toEqual([
    { contract: 'jars', actions: [{ methodName: 'claim', args: { note: 'žluťoučký 🐎' } }] },
    {
      contract: 'else.near',
      actions: [
        { methodName: 'claim', args: undefined },
        { methodName: 'claim', args: undefined },
      ],
    },
  ]);
  expect(() => read.deserializeAction('?')).toThrow();
  expect(() => read.deserializeAction('')).toThrow();
  expect(() => read.deserializeAction('AgUAAAB')).toThrow();
});

it('counts what moves Roziv, the fee included', () => {
  const transactions = [
    transaction('token.near', pay('2000000000000000000000'), call({})),
    transaction('else.near', pay('500')),
    transaction('token.near', call({ amount: '-1900000000000000000000' })),
    transaction('token.near', pay('7', memo), pay('8', memo)),
  ];
  expect(read.deserializeTotalAmount(transactions).toString()).toBe('2000000000000000000015');
  expect(read.deserializeGasAmount('q1', transactions).toString()).toBe('7');
  expect(read.deserializeGasAmount('q2', transactions).toString()).toBe('0');
  expect(read.deserializeGasAmount('q1', [transaction('jars.near', pay('7', memo))]).toString()).toBe('0');
});

it('takes for a quote’s fee only what names that quote, and does nothing else', () => {
  const forged = transaction('token.near', pay('9', 'kv:r:gas_payment:other'));
  const foreign = transaction('usdt.near', pay('9', memo));
  const more = transaction('token.near', pay('7', memo), pay('9'));
  const transactions = [forged, foreign, more, transaction('token.near', pay('7', memo))];
  expect(read.withoutFee({ id: 'q1', transactions })).toEqual([forged, foreign, more]);
});
