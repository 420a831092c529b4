/*
 * Sends tokens through the app's screens, directly or by the relayer, and checks the result that
 * is told against the balances and transfers in the sandbox. The helpers follow the user's path
 * and build on each other: search, recipient, amount, preview, after which the test swipes. Tests
 * that begin with `previewFive` set their faults between the preview and the swipe, so only the
 * sending meets them. Several count the transfers at the end, because a lost answer or a restart
 * must never make the app pay twice.
 */
import { balancesOf } from '../sandbox/chain/balances';
import { allTransfers } from '../sandbox/chain/transfers';
import { addresses } from '../sandbox/features/send/recipients';
import { readStorage } from './browserStorage';
import { expect, test, type Wallet } from './fixtures';
import { button, expectRoute, SLOW, swipe } from './steps';

const DIRECT = { feature_send_meta: false };
const [MAYA, NOAH] = ['maya.roziv.near', 'noah.roziv.near'];

const field = (wallet: Wallet) => wallet.getByTestId('addressInput');
const holdings = (wallet: Wallet, accountId: string) => balancesOf(wallet.sandbox.world, accountId);
/**
 * Fees count as well: a direct transfer with a fee gives two entries. The tests that expect one
 * have no fee, or hold the relayer before it.
 */
const sentBy = (wallet: Wallet, accountId: string) =>
  allTransfers(wallet.sandbox.world).filter(({ senderId }) => senderId === accountId);

/** The first visit, with its welcome. */
async function openSearch(wallet: Wallet, token = 'roziv') {
  await wallet.around('openLink', `roziv://send/token/${token}`);
  await button(wallet, 'Sounds good').tap();
  await expect(button(wallet, 'Sounds good')).toBeHidden();
}

async function chooseRecipient(wallet: Wallet, text: string) {
  await field(wallet).fill(text);
  await button(wallet, 'Continue').tap();
}

async function preview(wallet: Wallet, amount: string) {
  if (amount === 'MAX') {
    // Waits for a digit other than zero, as MAX tapped before the balance is there would have
    // nothing to fill in.
    await expect(wallet.getByTestId('availableAmount')).toHaveText(/[1-9]/);
    await button(wallet, 'MAX').tap();
  } else await wallet.getByTestId('input').pressSequentially(amount);
  await button(wallet, 'Preview').tap();
}

/** Five of a user's 12.4 Roziv, up to the swipe. */
async function previewFive(wallet: Wallet, flags = {}, recipient = 'maya') {
  const account = await wallet.signIn({
    flags,
    prepare: () => wallet.control('PATCH relayer', { delayMs: 0 }),
  });
  await openSearch(wallet);
  await chooseRecipient(wallet, recipient);
  await preview(wallet, '5');
  return account;
}

test('the money goes to the name on the screen, whatever an earlier search answers late', async ({
  wallet,
}) => {
  const { accountId } = await wallet.signIn({
    balances: { ROZIV: '100', NEAR: '1' },
    flags: { ...DIRECT, feature_fee_value: 0.01, feature_fee_fixed: 0.5 },
  });
  await wallet.navigate('Transfer');
  await wallet.getByTestId('token-ROZIV').tap();
  await button(wallet, 'Sounds good').tap();

  await wallet.control('POST answers', { match: 'by_username', delayMs: 2000 });
  // Both waits are set up before typing, so neither the request nor its answer can slip by.
  const asked = wallet.page.waitForRequest(/username=maya/);
  const answered = wallet.page.waitForResponse(/username=maya/);
  await field(wallet).fill('maya');
  // The search for maya must have left before the text changes; otherwise there would be no late
  // answer to ignore.
  await asked;
  await field(wallet).fill(' noah ');
  await expect(wallet.getByText('We found a wallet with this name')).toBeVisible();
  await (await answered).finished();
  await button(wallet, 'Continue').tap();

  await expect(wallet.getByTestId('topCaption')).toHaveText('to noah');
  await preview(wallet, 'MAX');
  // The fee is 0.5 plus 1% of the amount. (100 − 0.5) / 1.01 is 98.5148…, cut to 98.51. Its fee,
  // 1.4851, is cut to 1.48, which makes 99.99 in total and leaves 0.01 in the wallet.
  await expect(wallet.getByTestId('sendingAmount')).toHaveText(/^\D98\.51$/);
  await expect(wallet.getByTestId('totalAmount')).toHaveText(/^\D99\.99$/);
  await swipe(wallet);

  await expect(wallet.getByText('ROZIV sent successfully')).toBeVisible(SLOW);
  // The order is part of the check: the transfer comes first and the fee second. The pattern
  // `(?!fee)` keeps the first memo from being that of a fee.
  expect(sentBy(wallet, accountId)).toMatchObject([
    { receiverId: NOAH, memo: expect.stringMatching(/^kv:t:(?!fee)/) },
    { memo: expect.stringMatching(/^kv:t:fee:/) },
  ]);
  expect([holdings(wallet, NOAH).ROZIV, await wallet.chain.balance()]).toEqual(['98.51', '0.01']);
  expect(await wallet.requests('transfers.json')).toMatchObject([{ body: { storage_deposit: true } }]);
  await wallet.getByTestId('successCloseButton').tap();
  await expectRoute(wallet, 'TokenSelection');
});

// The account's storage takes 0.00182 of the NEAR.
for (const [token, held, arrives, rest] of [
  ['ROZIV', '7.345', '7.34', /^0\.005$/],
  ['ETH', '0.123456999999999999', '0.123456', /^0\.000000999999999999$/],
  ['USDC.e', '36.250001', '36.250001', /^0$/],
  ['NEAR', '1.50182', '2.499', /^0\.002\d+$/],
] as const) {
  // MAX is cut to the places the token is sent with, never rounded up: 7.345 ROZIV sends 7.34 and
  // keeps 0.005. For NEAR 0.001 more stays back beside the storage: 1.50182 − 0.00182 − 0.001 =
  // 1.499 is sent. The receiver ends with 2.499 as it had 1 before, and what remains is 0.00282
  // less the network's cost.
  test(`all ${token} go to an address directly, to the last digit`, async ({ wallet }) => {
    // For the NEAR row the computed key replaces the '1' before it, so the order of the two
    // entries matters.
    await wallet.signIn({ balances: { NEAR: '1', [token]: held }, flags: DIRECT });
    await openSearch(wallet, token.toLowerCase());
    // Typed in capitals, yet the tokens must reach the account in small letters.
    await chooseRecipient(wallet, addresses.exchange.toUpperCase());
    await preview(wallet, 'MAX');
    await swipe(wallet);

    await expect(wallet.getByText(`${token} sent successfully`)).toBeVisible(SLOW);
    await expect(wallet.getByTestId('successAddress')).toHaveText('7e3a9c...a3f058');
    expect(holdings(wallet, addresses.exchange)[token]).toBe(arrives);
    expect(await wallet.chain.balance(token)).toMatch(rest);
  });
}

test('an address that is not found takes a confirmation, and gets the money itself', async ({ wallet }) => {
  const address = 'ab'.repeat(32);
  const { username } = await wallet.signIn();
  await wallet.around('openLink', 'roziv://send/token/unheard.of');
  await expect(wallet.getByText('Choose a crypto to send')).toBeVisible();
  await openSearch(wallet);
  await chooseRecipient(wallet, username);
  await expect(wallet.getByText('You can’t send ROZIV to your own account')).toBeVisible();

  // Maya now bears the address as her user name. Taking the text for a name would send the money
  // to her, which the balance of the address at the end rules out.
  await wallet.control(`PATCH users/${MAYA}`, { username: address });
  await field(wallet).fill(address);
  await expect(button(wallet, 'Incorrect wallet name or address')).toBeDisabled();
  await wallet.getByTestId('confirmTitle').tap();
  await button(wallet, 'Choose another token').click();
  await expectRoute(wallet, 'TokenSelection');
  await button(wallet, 'Back').last().click();
  await button(wallet, 'Choose another token').click();
  await wallet.getByTestId('token-NEAR').last().tap();
  await button(wallet, 'Continue').tap();

  // 1 is over the limit of 0.99718, so the button names the limit and stays disabled. The field is
  // emptied before the next amount, since `preview` types behind what is there.
  await wallet.getByTestId('input').fill('1');
  await expect(button(wallet, 'MAX you can send 0.99718 NEAR')).toBeDisabled();
  await wallet.getByTestId('input').fill('');
  await preview(wallet, '0.5');
  await button(wallet, 'Continue').last().tap();
  await expect(wallet.getByText('To keep in mind!')).toBeHidden();
  await swipe(wallet);

  await expect(wallet.getByText('NEAR sent successfully')).toBeVisible(SLOW);
  expect(holdings(wallet, address).NEAR).toBe('0.5');
  // No quote was asked for, so this NEAR transfer went without the relayer although no flag chose
  // the direct road.
  expect(await wallet.requests('relayer/quotes')).toEqual([]);
});

test('a relayed transfer of everything registers its receiver, and outlasts a gap in the network', async ({
  wallet,
  page,
}) => {
  await wallet.signIn({ prepare: () => wallet.control('PATCH relayer', { delayMs: 0, holdAt: 0 }) });
  await openSearch(wallet);
  await chooseRecipient(wallet, 'noah');
  await preview(wallet, 'MAX');
  await swipe(wallet);
  await expect
    .poll(() => wallet.requests('POST /wallet/api/v1/relayer/transaction_seq'), SLOW)
    .toHaveLength(1);
  await expect(button(wallet, 'Back')).toHaveCount(0);

  // The relayer is released only while the app is offline and in the background, so the app can't
  // hear of the end as it happens and must ask once it is back.
  await page.context().setOffline(true);
  await wallet.around('setAppState', 'background');
  await wallet.control('PATCH relayer', { holdAt: null });
  // Gives the relayer time to finish during the gap; without the wait the result could still
  // arrive in the usual way.
  await page.waitForTimeout(1500);
  await page.context().setOffline(false);
  await wallet.around('setAppState', 'active');

  await expect(wallet.getByText('ROZIV sent successfully')).toBeVisible(SLOW);
  // 12.4 − 11.4 − 0.2 leaves 0.8 for the fee. Sending everything therefore means everything the
  // fee leaves over, cut to what can be sent.
  expect([holdings(wallet, NOAH).ROZIV, await wallet.chain.balance()]).toEqual(['11.4', '0.2']);
  expect((await wallet.requests('relayer/quotes'))[0]).toMatchObject({
    body: { entity: { storage_deposit: true } },
  });
});

for (const [what, failAt, title, rest] of [
  ['transfer', 0, 'Sending failed', '12.4'],
  ['fee', 1, 'Congratulations', '7.4'],
] as const) {
  // If step 0 fails nothing moves and 12.4 stays. If step 1 fails the five have arrived without a
  // fee, 12.4 − 5 = 7.4, and the app must call that a success.
  test(`when the relayed ${what} fails, the result tells what the tokens did`, async ({ wallet }) => {
    await previewFive(wallet);
    await wallet.control('PATCH relayer', { failAt });
    await swipe(wallet);
    await expect(wallet.getByText(title)).toBeVisible(SLOW);
    expect(await wallet.chain.balance()).toBe(rest);
  });
}

test('a direct transfer whose answer is lost is followed up, paid once and told until its result is closed', async ({
  wallet,
}) => {
  const { accountId } = await previewFive(wallet, DIRECT);
  // The chain carries the transfer out, but the app gets a 504. It has to look the transfer up
  // instead of sending again.
  await wallet.control('POST answers', { match: 'send_tx', status: 504, carriedOut: true, delayMs: 1500 });
  await swipe(wallet);
  await expect(wallet.getByText('SENDING ROZIV', { exact: true })).toBeVisible();
  await wallet.leaveAndReturn();

  // The result comes also when the loader was left.
  await wallet.navigate('AmountSelection', { selectedToken: 'ROZIV', account: { account_id: MAYA } });
  await expect(wallet.getByText('ROZIV sent successfully')).toBeVisible(SLOW);
  expect(sentBy(wallet, accountId)).toHaveLength(1);

  // The result was seen but not closed, so a new start has to show it again. Only closing it
  // clears the record, which the last check looks for in storage.
  await wallet.open();
  await wallet.getByTestId('successCloseButton').tap(SLOW);
  await expectRoute(wallet, /^(?!Preview|Success)/);
  await expect.poll(() => readStorage(wallet.page)).not.toContain('hasArrived');
});

for (const [road, flags, control, delay] of [
  ['direct', DIRECT, 'POST answers', { match: 'send_tx', delayMs: 30_000 }],
  ['relayed', {}, 'PATCH relayer', { holdAt: 1 }],
] as const) {
  test(`a restart in the middle of a ${road} transfer tells its result`, async ({ wallet }) => {
    const { accountId } = await previewFive(wallet, flags);
    await wallet.control(control, delay);
    await swipe(wallet);
    // The restart comes when the transfer is on the chain but the app has no final answer: the
    // direct one waits for its reply, the relayed one is held before its fee.
    await expect.poll(() => sentBy(wallet, accountId), SLOW).toHaveLength(1);

    await wallet.open();
    await expect(wallet.getByText('ROZIV sent successfully')).toBeVisible(SLOW);
    await expect(wallet.getByTestId('successAddress')).toHaveText('maya');
    expect(sentBy(wallet, accountId)).toHaveLength(1);
  });
}

test('a transfer that nobody can confirm is not offered again, and not called failed', async ({
  wallet,
  page,
}) => {
  // The clock must be in place before the app starts its timers, or `fastForward` would not move
  // them.
  await page.clock.install();
  const { accountId } = await previewFive(wallet, DIRECT);
  await wallet.control('POST answers', { match: 'send_tx', status: 504, carriedOut: true, times: 1000 });
  // The space in front tells this call from `send_tx`. Both the sending and the looking up now
  // fail for good, so the app can never learn the outcome.
  await wallet.control('POST answers', { match: ' tx', status: 504, times: 1000 });
  await swipe(wallet);
  await expect.poll(() => sentBy(wallet, accountId), SLOW).toHaveLength(1);

  await wallet.navigate('AmountSelection', { selectedToken: 'ROZIV', account: { account_id: MAYA } });
  await button(wallet, 'Preview').tap();
  await expectRoute(wallet, 'Preview');
  await expect(wallet.getByRole('progressbar').last()).toContainText('SENDING ROZIV');
  await expect(wallet.getByTestId('swipeableButton')).toHaveCount(0);

  // One jump isn't enough: after each 30 seconds the app's next question needs real time to fail.
  // So the jump and the look are repeated together until the message appears.
  await expect(async () => {
    await page.clock.fastForward(30_000);
    await expect(wallet.getByText('Not confirmed yet')).toBeVisible({ timeout: 500 });
  }).toPass(SLOW);
  // The money has in fact left, so an invitation to try again would lead to a second payment.
  await expect(wallet.getByText(/failed|try again/i)).toHaveCount(0);
  expect(sentBy(wallet, accountId)).toHaveLength(1);
});

test('the amount that is typed stays in view when a keyboard leaves it little room', async ({ wallet }) => {
  await wallet.signIn();
  await openSearch(wallet);
  await chooseRecipient(wallet, 'maya');
  const amount = wallet.getByTestId('amountSelectionAnimatedAmount');
  await expect(amount.getByTestId('input')).toBeFocused();
  // The small window stands in for the room a keyboard leaves. A ratio of 1 wants the whole amount
  // in view, not just a part of it.
  await wallet.page.setViewportSize({ width: 320, height: 260 });
  await expect(amount).toBeInViewport({ ratio: 1 });
});
