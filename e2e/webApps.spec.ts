import type { Locator } from '@playwright/test';
import { balancesOf } from '../sandbox/chain/balances';
import { expect, test, type Wallet } from './fixtures';
import { SLOW, swipe } from './steps';
import { ask, grant, transfer, unknownToken } from './webAppRequests';

const nearOf = (wallet: Wallet, accountId: string) =>
  Number(balancesOf(wallet.sandbox.world, accountId).NEAR);

/** The address that the app has the browser open next. */
async function opened(wallet: Wallet): Promise<() => Promise<string | undefined>> {
  await wallet.page.evaluate(() => {
    delete document.body.dataset.opened;
    window.open = (url) => ((document.body.dataset.opened = String(url)), null);
  });
  return async () => {
    await expect(wallet.page.locator('body[data-opened]')).toHaveCount(1, SLOW);
    return wallet.page.evaluate(() => document.body.dataset.opened);
  };
}

const rows = (wallet: Wallet): Locator => wallet.getByTestId('requestedAction');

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
  await expect(rows(wallet)).toHaveText(
    [
      'Transfer 2.5 NEAR to maya.roziv.near',
      'Transfer 70000 base units of the token new.near to maya.roziv.near',
      /Full access: whoever has this key can take everything/,
    ],
    SLOW,
  );
  await expect(wallet.getByText('shop.example')).toBeVisible();
  await expect(wallet.getByText('Verified domain')).toHaveCount(0);

  const afterRejection = await opened(wallet);
  await wallet.getByTestId('requestCloseButton').click();
  expect(await afterRejection()).toBe(
    'https://shop.example/back?order=7&errorCode=userRejected&errorMessage=User+rejected+transaction',
  );
  await expect(rows(wallet)).toHaveCount(0);

  const before = nearOf(wallet, 'maya.roziv.near');
  await ask(wallet, 'https://shop.example/back?order=8', transfer('maya.roziv.near', 1));
  await expect(wallet.getByText('Verified domain')).toBeVisible(SLOW);
  const afterApproval = await opened(wallet);
  await swipe(wallet, 'Swipe to approve');
  expect(await afterApproval()).toBe('https://shop.example/back?order=8');
  expect(nearOf(wallet, 'maya.roziv.near') - before).toBeCloseTo(1);

  await ask(wallet, 'https://thief.example/', transfer('maya.roziv.near', 1));
  await swipe(wallet, 'Swipe to approve');
  await expect(wallet.getByText('Receiver is not in the white list')).toBeVisible(SLOW);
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
  await wallet.control('POST answers', { match: 'near/mainnet', delayMs: 1500 });
  await swipe(wallet, 'Swipe to approve');
  await expect(wallet.getByTestId('requestCloseButton')).toHaveCount(0);
  await wallet.around('openLink', 'roziv://wallet-selector?hash_id=sticker&requester_name=Sticker+Shop');
  await expect(rows(wallet)).toHaveCount(3);

  await expect(wallet.getByText('Only a part was carried out')).toBeVisible(SLOW);
  expect(nearOf(wallet, 'maya.roziv.near') - before).toBeCloseTo(1);

  // The relayer pays the gas of this one, and its quote tells what it does.
  await expect(wallet.getByText('Sticker Shop')).toBeVisible(SLOW);
  await expect(rows(wallet)).toHaveText(['Transfer 5 ROZIV to maya.roziv.near'], SLOW);
  await swipe(wallet, 'Swipe to approve');
  await expect(wallet.getByText('Sticker Shop')).toHaveCount(0, SLOW);
  expect(Number(await wallet.chain.balance())).toBeLessThan(45);
});
