/*
 * Plays whole sessions in the browser against a server the tests can steer, and judges them from
 * three sides: the requests that were sent, what the browser has stored, and what the page shows.
 * Changes made through control reach a running wallet when it returns from the background or
 * reloads, so the steps pair the two. Checks of requests and storage poll where the app may still
 * be at work.
 */
import { readStorage } from './browserStorage';
import { expect, test, type Wallet } from './fixtures';

/**
 * A request without the header yields undefined, so [undefined] stands for exactly one matching
 * request that carried no token.
 */
const sentTokens = async (wallet: Wallet, match: string) =>
  (await wallet.requests(match)).map(({ headers }) => headers['authentication-token']);

const secretItems = /private_key|seed_phrase/;

test('a session begins with the sign-in and outlives a reload', async ({ wallet }) => {
  await wallet.open();
  await wallet.getByTestId('loginOtherMethods').waitFor();
  await expect.poll(() => sentTokens(wallet, 'config.json')).toEqual([undefined]);

  const { phrase } = await wallet.signIn({ balances: { ROZIV: '12.4' } });
  await expect(wallet.getByTestId('balance')).toContainText('12.4');
  await expect.poll(() => sentTokens(wallet, 'onboardings')).not.toEqual([]);
  const token = String((await sentTokens(wallet, 'onboardings'))[0]);

  await wallet.page.reload();
  await expect(wallet.getByTestId('balance')).toContainText('12.4');
  await expect.poll(async () => (await sentTokens(wallet, 'config.json')).at(-1)).toBe(token);
  const deviceIds = (await wallet.requests('/wallet/')).map(({ headers }) => headers['device-id']);
  // The Set folds equal ids together. One element therefore proves that the requests before and
  // after the reload name the same device, with an id of at least eight characters.
  expect(new Set(deviceIds)).toEqual(new Set([expect.stringMatching(/.{8,}/)]));

  const storage = await readStorage(wallet.page);
  // The secret items must be there by name, while neither the token nor the phrase may be readable
  // beside them.
  expect(storage).toMatch(secretItems);
  expect(storage).not.toContain(token);
  expect(storage).not.toContain(phrase.split(' ').slice(0, 2).join(' '));
});

test('a session that the server ends leaves no secret in the browser', async ({ wallet }) => {
  const { accountId } = await wallet.signIn();
  await wallet.control(`DELETE sessions/${accountId}`);
  await wallet.leaveAndReturn();
  await expect(wallet.getByTestId('loginOtherMethods')).toBeVisible();
  await expect.poll(() => readStorage(wallet.page)).not.toMatch(secretItems);

  await wallet.page.reload();
  await expect(wallet.getByTestId('loginOtherMethods')).toBeVisible();
});

test('the last known configuration holds while the server is down', async ({ wallet }) => {
  await wallet.signIn();
  await wallet.control('PATCH flags', {
    'string_Dashboard.components.Dashboard.BalanceView.BalanceView.available': 'Yours to spend',
  });
  await wallet.page.reload();
  await expect(wallet.getByText('Yours to spend')).toBeVisible();

  await wallet.control('POST answers', { match: '/wallet/', times: 1000, drop: true });
  await wallet.page.reload();
  await expect(wallet.getByText('Yours to spend')).toBeVisible();
});

test('the balance follows the chain', async ({ wallet }) => {
  const { accountId } = await wallet.signIn({ balances: { ROZIV: '12.4' } });
  await expect(wallet.getByTestId('balance')).toContainText('12.4');
  await wallet.control(`PATCH balances/${accountId}`, { ROZIV: '2000' });
  await wallet.leaveAndReturn();
  await expect(wallet.getByTestId('balance')).toContainText('2,000');
});
