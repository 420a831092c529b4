/*
 * Makes payments with the gallery's fee widget and compares up to three accounts of each: the
 * events the widget reports, the submissions the relayer received and the amount that reached the
 * receiver. A test opens the widget, sets the relayer or the network to behave in some way, and
 * swipes. With the fee, one part goes out as positions 0 and 1, and two parts as positions 0 to 2.
 * A payment that breaks off must be told truthfully and never made twice.
 */
import { readSignedDelegate } from '../sandbox/chain/relay';
import type { SequenceSubmission } from '../src/shared/relayer/metaApi';
import { expect, test, type Wallet } from './fixtures';

/** Opens the fee widget with a payment of 9.7 Roziv to Maya, in the given parts. The fee makes it one more. */
async function open(wallet: Wallet, parts: 'one part' | 'two parts') {
  await wallet.open('?gallery=FeeWidget');
  await wallet.getByRole('button', { name: parts }).click();
  // The fee is 0.8 for one part and 1.6 for two: 9.7 + 0.8 = 10.5 and 9.7 + 1.6 = 11.3. Waiting
  // for the sum also makes sure that the quote has come.
  await expect(wallet.getByTestId('rozivAmount')).toContainText(parts === 'one part' ? '10.5' : '11.3');
}

const events = (wallet: Wallet) => wallet.getByTestId('events');

const notice = (wallet: Wallet) => wallet.getByRole('alert');

async function received(wallet: Wallet): Promise<number> {
  const { ROZIV } = await wallet.control<{ ROZIV: string }>('GET balances/maya.roziv.near');
  // Maya holds 310 before the payment, so what remains is what the payment has brought.
  return Number(ROZIV) - 310;
}

/** What the relayer was sent, oldest first. */
async function submissions(wallet: Wallet) {
  const requests = await wallet.requests('/relayer/transaction_sequences');
  return requests
    .filter(({ line }) => /^(POST|PATCH)/.test(line))
    .map(({ line, status, body }) => {
      const [{ position, signed_delegate_action }] = (body as SequenceSubmission).transactions;
      const { nonce } = readSignedDelegate(signed_delegate_action)!.delegateAction;
      return { method: line.split(' ')[0], status, position, nonce };
    });
}

test('a payment needs a balance that covers it with its fee', async ({ wallet }) => {
  await open(wallet, 'one part');
  // Exactly the price is enough: 10.5 covers 10.5, while the 5 further down does not.
  await wallet.getByRole('button', { name: 'is 10.5' }).click();
  await expect(wallet.getByTestId('balance')).toHaveText('10.5');
  await expect(wallet.getByTestId('metaSwipeable')).toBeVisible();
  await wallet.getByRole('button', { name: 'is 5' }).click();
  await expect(wallet.getByText('Insufficient balance')).toBeVisible();
  await expect(wallet.getByTestId('metaSwipeable')).toHaveCount(0);
  await wallet.getByRole('button', { name: 'Top up to pay gas fee' }).click();
  await expect(wallet.getByText('TopUp')).toBeVisible();
});

test('three transactions go out one after the other, with rising nonces', async ({ wallet }) => {
  await open(wallet, 'two parts');
  await wallet.swipeToConfirm();
  await expect(events(wallet)).toHaveText('started, 0 completed, 1 completed, 2 completed, paid');

  // The sandbox refuses what comes before its turn or is not signed by the user.
  const sent = await submissions(wallet);
  expect(sent.map(({ method, status, position }) => [method, status, position])).toEqual([
    ['POST', 200, 0],
    ['PATCH', 200, 1],
    ['PATCH', 200, 2],
  ]);
  const [first] = sent;
  // Only the distance from the first nonce is fixed, as the first depends on the key's history.
  // They are bigints, hence `0n`.
  expect(sent.map(({ nonce }) => nonce - first!.nonce)).toEqual([0n, 1n, 2n]);
  // Subtracting 310 leaves a floating point remainder, so an exact comparison with 9.7 could fail.
  expect(await received(wallet)).toBeCloseTo(9.7);
});

test('a transaction that fails is named, and stops those after it', async ({ wallet }) => {
  await open(wallet, 'two parts');
  await wallet.getByRole('button', { name: 'fails at 1' }).click();
  await wallet.swipeToConfirm();
  await expect(wallet.getByRole('status')).toContainText('Transaction at position 1 failed');
  await expect(events(wallet)).toContainText('started, 0 completed, 1 failed, failed');
  expect((await submissions(wallet)).map(({ position }) => position)).toEqual([0, 1]);
  // Position 0 carried 5 of the 9.7 and stays paid, although position 1 failed.
  expect(await received(wallet)).toBe(5);
  await expect(wallet.getByTestId('metaSwipeable')).toBeVisible();
  await expect(notice(wallet)).toContainText(/A part of this payment went through.*Paid: \D*5\./);
});

test('a payment outlives five seconds without a network, and is made once', async ({ wallet }) => {
  await open(wallet, 'two parts');
  await wallet.swipeToConfirm();
  // The network goes only after the first transaction is through, so the gap falls in the middle
  // of the payment.
  await expect(events(wallet)).toContainText('0 completed');
  await wallet.page.context().setOffline(true);
  await wallet.page.waitForTimeout(5000);
  await wallet.page.context().setOffline(false);
  await expect(events(wallet)).toHaveText('started, 0 completed, 1 completed, 2 completed, paid');
  expect((await submissions(wallet)).map(({ position }) => position)).toEqual([0, 1, 2]);
  expect(await received(wallet)).toBeCloseTo(9.7);
});

test('a payment is made once when a browser repeats it over a new connection', async ({ wallet }) => {
  await open(wallet, 'one part');
  const match = 'POST /wallet/api/v1/relayer/transaction_sequences';
  await wallet.control('POST answers', { match, drop: true, carriedOut: true });
  await wallet.swipeToConfirm();
  await expect(events(wallet)).toHaveText('started, 0 completed, 1 completed, paid');
  // The first request was carried out but its connection dropped, so it has no status. Its
  // repetition meets a sequence that exists already, hence 409, and the 200 belongs to the next
  // position.
  expect((await submissions(wallet)).map(({ status }) => status)).toEqual([undefined, 409, 200]);
  expect(await received(wallet)).toBeCloseTo(9.7);
});

test('what a restart has left of a payment can be cancelled', async ({ wallet }) => {
  await open(wallet, 'two parts');
  await wallet.getByRole('button', { name: 'waits' }).click();
  await wallet.swipeToConfirm();
  // Two submissions mean that position 0 is done and position 1 is with the relayer, which holds
  // it.
  await expect.poll(async () => (await submissions(wallet)).length).toBe(2);
  // The reload empties the page's memory, so whatever the widget says next comes from what was
  // stored or asked for again.
  await wallet.page.reload();
  await expect(wallet.getByRole('status')).toHaveText('Pending transaction');
  await expect(wallet.getByTestId('metaSwipeable')).toHaveCount(0);
  await wallet.getByRole('button', { name: 'Cancel pending transaction' }).click();
  await expect(wallet.getByTestId('metaSwipeable')).toBeVisible();
  await expect(notice(wallet)).toContainText('A part of this payment went through');
  await wallet.getByRole('button', { name: 'succeeds' }).click();
  // The relayer works normally again, yet the amount stays at 5: the cancelled part isn't paid
  // after all.
  expect(await received(wallet)).toBe(5);

  await wallet.swipeToConfirm();
  await expect(events(wallet)).toContainText('paid');
  // A new payment that succeeds also clears the notice about the old one.
  await expect(notice(wallet)).toHaveCount(0);
});

test('a cancellation that comes too late takes nothing back, and the payment is told as made', async ({
  wallet,
}) => {
  await open(wallet, 'two parts');
  await wallet.getByRole('button', { name: 'waits' }).click();
  await wallet.swipeToConfirm();
  await expect.poll(async () => (await submissions(wallet)).length).toBe(2);
  await wallet.page.reload();
  await expect(wallet.getByRole('status')).toHaveText('Pending transaction');
  // The payment ends while the cancellation is on its way. Any earlier, the widget might see that by itself.
  await wallet.page.route('**/relayer/transaction_sequences/*', async (route) => {
    // Waiting for the control before the request continues fixes the order: the relayer is let go
    // first and gets the cancellation second.
    if (route.request().method() === 'DELETE') await wallet.control('PATCH relayer', { holdAt: null });
    await route.continue();
  });
  await wallet.getByRole('button', { name: 'Cancel pending transaction' }).click();
  await expect(wallet.getByText('It went through while the app was closed.')).toBeVisible();
  expect(await received(wallet)).toBeCloseTo(9.7);
  await expect(wallet.getByText('Error.')).toHaveCount(0);
});

test('after minutes without a network no swipe is offered until the app can say what was paid', async ({
  wallet,
}) => {
  const { page } = wallet;
  // The clock has to be replaced before the app starts, so that the app's timers run on it.
  await page.clock.install();
  await open(wallet, 'one part');
  await wallet.getByRole('button', { name: 'waits' }).click();
  await wallet.swipeToConfirm();
  // The relayer has accepted the last position before the network goes, so the payment can finish
  // while the page hears nothing of it.
  await expect.poll(async () => (await submissions(wallet))[1]?.status).toBe(200);
  await page.context().setOffline(true);
  await wallet.control('PATCH relayer', { holdAt: null });
  // Each round moves the page on by a minute but waits only 200 ms of real time, and the next
  // follows at once.
  await expect(async () => {
    await page.clock.fastForward(60_000);
    await expect(notice(wallet)).toContainText('We can’t tell yet', { timeout: 200 });
  }).toPass({ intervals: [0] });
  // One more minute shows that the uncertain state stays, and doesn't turn into an offer to pay
  // again.
  await page.clock.fastForward(60_000);
  await expect(notice(wallet)).toContainText('We can’t tell yet');
  await expect(wallet.getByTestId('metaSwipeable')).toHaveCount(0);

  await page.context().setOffline(false);
  await expect(notice(wallet)).toContainText('All of this payment went through');
  await expect(wallet.getByTestId('metaSwipeable')).toBeVisible();
  expect(await received(wallet)).toBeCloseTo(9.7);
});

test('a fee that rises shows with the quote that raises it', async ({ wallet }) => {
  // The first quote lasts only two seconds, so the widget soon has to fetch another, which then
  // carries the new fee.
  await wallet.control('PATCH relayer', { ttlSec: 2 });
  await open(wallet, 'one part');
  await wallet.control('PATCH relayer', { ttlSec: 30, fee: '50' });
  await expect(wallet.getByText('updates in <30s')).toBeVisible();
  // Read once, as soon as the new countdown shows: 9.7 + 50 = 59.7 must be there with it, not a
  // moment later.
  expect(await wallet.getByTestId('rozivAmount').innerText()).toContain('59.7');
});
