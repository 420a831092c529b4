/*
 * Has web pages ask the wallet for signatures, by links and from a partner's page inside the app,
 * and compares what the sheet announces with what is then carried out. A request shows up as rows,
 * the test swipes or closes the sheet, and the outcome is read from the screen, from the address
 * opened next or from the balances in the sandbox's world. Transfers are measured against a
 * balance taken earlier in the same test, so it doesn't matter what the receiver had. The longer
 * tests build on what their earlier requests left behind, so the order of those requests counts.
 */
import type { Locator } from '@playwright/test';
import { actions } from 'near-api-js';
import { balancesOf } from '../sandbox/chain/balances';
import { transaction } from '../sandbox/relayer/operations';
import { expect, test, type Wallet } from './fixtures';
import { SLOW, swipe } from './steps';
import { ask, grant, transfer, unknownToken } from './webAppRequests';

/**
 * Reads the sandbox's world directly, so it works for accounts other than the signed-in one.
 */
const nearOf = (wallet: Wallet, accountId: string) =>
  Number(balancesOf(wallet.sandbox.world, accountId).NEAR);

/** The address that the app has the browser open next. */
async function opened(wallet: Wallet): Promise<() => Promise<string | undefined>> {
  // The replacement opens nothing and notes the address on the body instead. It has to be in place
  // before the tap or swipe that leads to the address, as an earlier call would go unnoticed.
  await wallet.page.evaluate(() => {
    // Without this, a second use on the same page would find the first address at once.
    delete document.body.dataset.opened;
    window.open = (url) => ((document.body.dataset.opened = String(url)), null);
  });
  // Handing back a function lets the caller act between the preparation and the wait.
  return async () => {
    await expect(wallet.page.locator('body[data-opened]')).toHaveCount(1, SLOW);
    return wallet.page.evaluate(() => document.body.dataset.opened);
  };
}

const rows = (wallet: Wallet): Locator => wallet.getByTestId('requestedAction');

test('a link out of the app opens a page beside it', async ({ wallet }) => {
  await wallet.signIn();
  await wallet.navigate('Profile');
  // The wait starts before the click and is awaited after it; started later, it could miss the
  // popup.
  const beside = wallet.page.waitForEvent('popup');
  await wallet.getByText('Terms and Conditions').click();
  await expect((await beside).getByRole('heading')).toHaveText('A page outside of the wallet');
});

test('a web app is told what the user has decided, and the sheet tells all that would be signed', async ({
  wallet,
}) => {
  const account = await wallet.signIn({ balances: { NEAR: '5' } });
  await ask(
    wallet,
    'https://shop.example/back?order=7',
    transfer('maya.roziv.near', 2.5),
    unknownToken,
    grant(account.accountId),
  );
  // The request holds 2.5 NEAR as 250 × 10^22 units, which the sheet turns back into 2.5. The
  // unknown token's 70000 stays in base units, as nothing tells its decimals.
  await expect(rows(wallet)).toHaveText(
    [
      'Transfer 2.5 NEAR to maya.roziv.near',
      'Transfer 70000 base units of the token new.near to maya.roziv.near',
      /Full access: whoever has this key can take everything/,
    ],
    SLOW,
  );
  await expect(wallet.getByText('shop.example')).toBeVisible();
  // The same shop gets this mark further down, for a lone transfer. With these three rows it has
  // to be absent.
  await expect(wallet.getByText('Verified domain')).toHaveCount(0);

  const afterRejection = await opened(wallet);
  await wallet.getByTestId('requestCloseButton').click();
  const shop = `${wallet.sandbox.url}/files/pages/shop.example`;
  // The shop's own parameter survives, and the refusal is added after it. An approval, below, adds
  // nothing.
  expect(await afterRejection()).toBe(
    `${shop}/back.html?order=7&errorCode=userRejected&errorMessage=User+rejected+transaction`,
  );
  await expect(rows(wallet)).toHaveCount(0);

  const before = nearOf(wallet, 'maya.roziv.near');
  await ask(wallet, 'https://shop.example/back?order=8', transfer('maya.roziv.near', 1));
  await expect(wallet.getByText('Verified domain')).toBeVisible(SLOW);
  const afterApproval = await opened(wallet);
  await swipe(wallet, 'Swipe to approve');
  expect(await afterApproval()).toBe(`${shop}/back.html?order=8`);
  expect(nearOf(wallet, 'maya.roziv.near') - before).toBeCloseTo(1);

  // The transfer is the same as the one just approved; what differs is the address that wants the
  // answer.
  await ask(wallet, 'https://thief.example/', transfer('maya.roziv.near', 1));
  await swipe(wallet, 'Swipe to approve');
  await expect(wallet.getByText('Receiver is not in the white list')).toBeVisible(SLOW);
  // Still 1, where a second transfer would have made it 2.
  expect(nearOf(wallet, 'maya.roziv.near') - before).toBeCloseTo(1);
});

test('what was carried out before a failure is told and never offered again, and the next request waits', async ({
  wallet,
}) => {
  await wallet.signIn({ balances: { NEAR: '5', ROZIV: '50' } });
  const before = nearOf(wallet, 'maya.roziv.near');
  await ask(
    wallet,
    'https://shop.example/',
    transfer('maya.roziv.near', 1),
    transfer('nobody.near', 1),
    transfer('noah.roziv.near', 1),
  );
  await expect(rows(wallet)).toHaveCount(3, SLOW);
  // The delay keeps the approval running long enough for the next link to arrive in the middle of
  // it.
  await wallet.control('POST answers', { match: 'near/mainnet', delayMs: 1500 });
  await swipe(wallet, 'Swipe to approve');
  // The close button is gone once the approval is under way. Only then is the second link opened,
  // and the three rows must still be there afterwards.
  await expect(wallet.getByTestId('requestCloseButton')).toHaveCount(0);
  await wallet.around('openLink', 'roziv://wallet-selector?hash_id=sticker&requester_name=Sticker+Shop');
  await expect(rows(wallet)).toHaveCount(3);

  const notice = wallet.getByText('Only a part was carried out');
  await notice.tap(SLOW);
  await expect(notice).toHaveCount(0);
  // The transfer that stood before the one to nobody.near has reached maya and isn't undone.
  expect(nearOf(wallet, 'maya.roziv.near') - before).toBeCloseTo(1);

  // The relayer pays the gas of this one, and its quote tells what it does.
  await expect(wallet.getByText('Sticker Shop')).toBeVisible(SLOW);
  await expect(rows(wallet)).toHaveText(['Transfer 5 ROZIV to maya.roziv.near'], SLOW);
  await swipe(wallet, 'Swipe to approve');
  await expect(wallet.getByText('Sticker Shop')).toHaveCount(0, SLOW);
  // Sending 5 of 50 would leave exactly 45. Less than that means that something was charged on
  // top.
  expect(Number(await wallet.chain.balance())).toBeLessThan(45);

  // Relayed transactions stay, too.
  await wallet.control('PUT linking_requests/two', [
    transaction('maya.roziv.near', actions.transfer(10n ** 24n)),
    transaction('noah.roziv.near', actions.transfer(10n ** 24n)),
  ]);
  // The position counts from 0, so the first of the two transfers goes through and the second
  // fails.
  await wallet.control('PATCH relayer', { failAt: 1 });
  await wallet.around('openLink', 'roziv://wallet-selector?hash_id=two&requester_name=Twins');
  await expect(rows(wallet)).toHaveCount(2, SLOW);
  await swipe(wallet, 'Swipe to approve');
  await expect(wallet.getByText('Twins')).toHaveCount(0, SLOW);
  await expect(notice).toBeVisible(SLOW);
  // One NEAR from the first request and one from the first transfer of "Twins". The sticker shop's
  // request moved ROZIV and doesn't count here.
  expect(nearOf(wallet, 'maya.roziv.near') - before).toBeCloseTo(2);
});

test('tokens are swapped on a partner’s page, and another page’s request bears its own name', async ({
  wallet,
}) => {
  // Triples the time limit, as this test goes through several requests and pages.
  test.slow();
  const { accountId } = await wallet.signIn({
    balances: { NEAR: '5', ROZIV: '50', USDT: '84.5' },
    flags: { feature_trade_version: '3' },
  });
  const holding = (symbol: string) => Number(balancesOf(wallet.sandbox.world, accountId)[symbol]);
  // Locators made from `page` look inside the frame, and those made from `wallet` look at the app
  // around it. `host` names the page being shown, `domain` the one that a request comes from.
  const page = wallet.page.frameLocator('iframe');
  const host = wallet.getByTestId('browsedHost');
  const domain = wallet.getByTestId('requesterDomain');

  await wallet.navigate('TradeNavigator');
  await wallet.getByText('Start trading').click(SLOW);
  await expect(host).toHaveText('app.ref-finance.example', SLOW);
  await page.getByLabel('You pay').fill('20');
  await page.getByRole('button', { name: 'Swap' }).click();
  await expect(rows(wallet)).toHaveText(['Transfer 20 USDT to v2.ref-finance.near'], SLOW);
  await expect(domain).toHaveText('app.ref-finance.example');
  await swipe(wallet, 'Swipe to approve');
  await expect(page.getByRole('status')).toHaveText(/^You swapped 20 USDT for \d+\.\d+ ROZIV$/, SLOW);
  // 84.5 − 20. Both figures are exact in binary, so no tolerance is needed.
  expect(holding('USDT')).toBe(64.5);
  expect(holding('ROZIV')).toBeGreaterThan(400);

  // The user's own key signs what wraps NEAR.
  await expect(domain).toBeHidden();
  await page.getByRole('button', { name: 'Swap again' }).click();
  await page.getByLabel('Token to pay with').selectOption('NEAR');
  await page.getByLabel('Token to receive').selectOption('wNEAR');
  await page.getByLabel('You pay').fill('1');
  // Names match by substring unless told otherwise, and "Swap again" contains "Swap".
  await page.getByRole('button', { name: 'Swap', exact: true }).click();
  await expect(rows(wallet)).toHaveText(['Exchange 1 NEAR to wNEAR'], SLOW);
  await expect(wallet.getByText('0.01 NEAR')).toBeVisible();
  await swipe(wallet, 'Swipe to approve');
  await expect(page.getByRole('status')).toHaveText('You swapped 1 NEAR for 1 wNEAR', SLOW);

  // The sheet takes every touch until it is gone.
  await expect(domain).toBeHidden();
  await page.getByText('A gift for traders').click();
  await expect(host).toHaveText('gifts.example');
  await page.getByRole('button', { name: 'Claim my gift' }).click();
  await expect(rows(wallet)).toHaveText(['Transfer 1 NEAR to noah.roziv.near'], SLOW);
  // The frame has moved on to another page, so the request must bear that page's name and not the
  // partner's.
  await expect(domain).toHaveText('gifts.example');
  await wallet.getByTestId('requestCloseButton').click();
  await expect(rows(wallet)).toHaveCount(0);

  await wallet.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(host).toHaveText('app.ref-finance.example');
  await wallet.control('PATCH flags', { feature_trade_maintenance: true });
  // The changed flag reaches the open app through the refresh on its return. The date moves on
  // first, so that to the app a minute has passed since its last reads.
  await wallet.moveDate(60_000);
  await wallet.leaveAndReturn();
  await wallet.getByText('I understand').click(SLOW);
  await expect(wallet.getByText('Total balance').first()).toBeVisible(SLOW);
});
