/*
 * Drives payOnce against a sandbox chain and checks the end it tells together with the number of
 * transfers that reached the receiver. Every test gets a new wallet, and some first write a
 * payment note such as an earlier run of the app could have left. That note decides whether
 * payOnce looks on the chain, sends the signed bytes again or pays anew.
 */
import { startWallet } from 'src/testing/startWallet';
import type { Units } from 'src/utils/decimal';
import { feeLess } from 'src/utils/transferAmount';
import { transfersTo } from '../../../sandbox/chain/transfers';
import type { PaymentRecord } from './paymentNotesSlice';

const PURPOSE = 'lesson_fee/1';
const RECEIVER = 'learn.roziv.near';

// A second of the app's waiting takes a hundredth.
jest.mock('src/utils/sleep', () => ({
  sleep: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / 100)),
}));

let wallet: Awaited<ReturnType<typeof startWallet>>;
let pay: (total?: string) => Promise<string>;
let note: (record: PaymentRecord) => void;

const countFees = () => transfersTo(wallet.sandbox.world, RECEIVER).length;

beforeEach(async () => {
  wallet = await startWallet();
  const { payOnce } = await import('./payOnce');
  const { PaymentNote } = await import('./PaymentNote');
  // The total becomes part of the terms that payOnce compares, so pay('6') after pay() asks for
  // the same purpose on other terms.
  pay = (total = '5') =>
    payOnce(wallet.store, PURPOSE, {
      isWalletRegistered: true,
      amount: feeLess(total as Units),
      transaction: { receiverId: RECEIVER },
    });
  note = (record) => new PaymentNote(wallet.store, PURPOSE).add(record);
});
afterEach(() => wallet.sandbox.close());

it('finds out what became of a payment whose answer was lost, and pays no second time', async () => {
  await expect(pay()).resolves.toBe('done');
  // The app has ended before it heard of it.
  note({ state: 'unknown' });
  // As the note no longer says "paid", the end has to come from the chain, by the hash that the
  // note still holds.
  await expect(pay()).resolves.toBe('done');
  expect(countFees()).toBe(1);
});

it('pays once when it is called twice at once', async () => {
  const payments = [pay(), pay()];
  // The first call enters its key in the register before it waits for anything, so the second
  // already meets it. This rejection comes first and is awaited first, or it would go unhandled
  // while the other pays.
  await expect(payments[1]).rejects.toMatchObject({ name: 'BusyError' });
  await expect(payments[0]).resolves.toBe('done');
  expect(countFees()).toBe(1);
});

// None of these notes has terms, so they are only looked up and never sent again. A begunAt of 1
// lies far more than the 25 hours of LIFETIME back: a hash that the chain doesn't have then counts
// as failed, and a new payment goes out. With begunAt at this moment the same hash may still
// arrive, so nothing is paid.
it.each<[string, PaymentRecord, string, number]>([
  ['the app ended before anything was signed', { state: 'unknown', details: { begunAt: 1 } }, 'done', 1],
  [
    'it was signed long ago and never sent',
    { state: 'unknown', details: { begunAt: 1 }, trace: { hash: 'F'.repeat(43) } },
    'done',
    1,
  ],
  [
    'it was signed just now',
    { state: 'unknown', details: { begunAt: Date.now() }, trace: { hash: 'F'.repeat(43) } },
    'unknown',
    0,
  ],
  ['a log-out has taken its hash', { state: 'unknown' }, 'unknown', 0],
  ['nothing came of that', { state: 'unconfirmed' }, 'done', 1],
])('when %s', async (_, record, end, fees) => {
  note(record);
  await expect(pay()).resolves.toBe(end);
  expect(countFees()).toBe(fees);
});

it('lets a refused payment be tried again', async () => {
  await wallet.control('PATCH balances/sandy.roziv.near', { ROZIV: '0' });
  // A refusal is a certain end, so payOnce passes the error on instead of answering "unknown", and
  // the next try may pay.
  await expect(pay()).rejects.toBeDefined();
  await wallet.control('PATCH balances/sandy.roziv.near', { ROZIV: '5' });
  await expect(pay()).resolves.toBe('done');
  expect(countFees()).toBe(1);
});

describe('a transaction that never reached the chain', () => {
  const lose = () => wallet.control('POST answers', { match: 'send_tx', drop: true, times: 999 });
  const reconnect = () => wallet.control('DELETE answers');

  it('goes out again as it was signed, once the user asks for the same', async () => {
    await lose();
    await expect(pay()).resolves.toBe('unknown');
    await reconnect();
    // On other terms the earlier payment is only looked up. It is missing and was begun just now,
    // so it stays "unknown" and nothing is sent.
    await expect(pay('6')).resolves.toBe('unknown');
    expect(countFees()).toBe(0);
    await expect(pay()).resolves.toBe('done');
    await expect(pay()).resolves.toBe('done');
    expect(countFees()).toBe(1);
  });

  it('is signed anew where the chain takes it no more', async () => {
    await lose();
    await expect(pay()).resolves.toBe('unknown');
    await reconnect();
    const { getAccount } = await import('src/shared/chain/account');
    const account = await getAccount(wallet.store.getState());
    // Uses its nonce.
    await account.signAndSendTransaction({ receiverId: account.accountId, calls: [] });
    // The chain takes no transaction whose nonce is used up, so the old bytes can't arrive any
    // more and a new transfer can't pay twice.
    await expect(pay()).resolves.toBe('done');
    expect(countFees()).toBe(1);
  });
});

it('gives up what can’t be found after ten minutes, also when the clock was set back meanwhile', async () => {
  const { doubt } = await import('./doubt');
  const { PaymentNote } = await import('./PaymentNote');
  const payment = new PaymentNote(wallet.store, PURPOSE);
  payment.begin();
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now');
  // At 60 the doubt is first noted, at start + 60. At 0 that moment lies ahead, so it is moved
  // back to start. At 9 only nine minutes have passed, and at 10 the limit is reached exactly,
  // which is enough.
  const states = [60, 0, 9, 10].map((minutes) => {
    clock.mockReturnValue(start + minutes * 60_000);
    doubt(payment);
    return payment.record?.state;
  });
  // Comes before the check, so that a failure doesn't leave the later code with a clock that
  // stands still.
  clock.mockRestore();
  expect(states).toEqual(['unknown', 'unknown', 'unknown', 'unconfirmed']);
});
