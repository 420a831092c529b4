/*
 * Spoils one server answer at a time so that drawing it throws, and checks that the harm ends with
 * that run. Each round signs in, opens the app on the spoiled answer, waits for the crash and for
 * the stored state to settle, and then opens it twice on real answers. The first of these runs
 * still counts one failure and the second none. Session token and stored key are compared with
 * those noted before the fault.
 */
import type { JournalEntry } from '../platform/journal/types';
import type { AuthenticationMethod } from '../src/Dashboard/store/security/securityApi';
import type { LegacyDeposit } from '../src/Grow/model/records';
import { readStorage } from './browserStorage';
import { expect, test, type Wallet } from './fixtures';
import { SLOW } from './steps';

test.use({ expectedCrash: /A screen failed to draw: TypeError|Cannot (read|destructure) propert/ });

/** What the app reads at each start, and a fault that can't be drawn. */
const faults: [string, (data: never) => unknown][] = [
  ['deposits.json', ([deposit]: LegacyDeposit[]) => Object.assign(deposit!, { deposit_option: null })],
  ['authentication_methods', (methods: (AuthenticationMethod | null)[]) => methods.push(null)],
];

/** Since the page was loaded. */
const countFailures = async (wallet: Wallet) =>
  ((await wallet.around('readJournal')) as JournalEntry[]).filter(({ call }) => call === 'notify').length;

const readUser = async (wallet: Wallet) => ({
  session: (await wallet.requests('onboardings')).at(-1)?.headers['authentication-token'],
  hasKey: (await readStorage(wallet.page)).includes('private_key'),
});

for (const [match, damage] of faults) {
  test(`an answer to ${match} that can’t be drawn costs one run of the app, not the wallet`, async ({
    wallet,
  }) => {
    const { page } = wallet;
    const balance = wallet.getByTestId('balance').first();
    const openHome = async () => {
      await wallet.open();
      await expect(balance).toContainText('6,070', SLOW);
    };
    await wallet.signIn({ account: 'demo' });
    await expect(balance).toContainText('6,070', SLOW);
    const user = await readUser(wallet);

    await page.route(`**/${match}`, async (route) => {
      const response = await route.fetch();
      const json = await response.json();
      // The fault changes the data in place and its return value is dropped: `push`, for one,
      // gives a length.
      damage(json.data as never);
      // The first screen stands by then.
      await page.waitForTimeout(1000);
      await route.fulfill({ response, json });
    });
    await openHome();
    await expect.poll(() => countFailures(wallet), SLOW).toBeGreaterThan(0);
    await expect(balance).toHaveCount(0);
    const readRecord = () => page.evaluate(() => localStorage['roziv-sealed/persist:root'] as string);
    let saved = '';
    // The left `saved` is read before the assignment replaces it, so each poll compares the record
    // with the one read about 1.5 seconds earlier. Two equal reads mean that writing has paused;
    // opening the app sooner could miss what the failed run still had to save.
    await expect
      .poll(async () => saved === (saved = await readRecord()), { intervals: [1500], ...SLOW })
      .toBe(true);
    await page.unrouteAll();

    await openHome();
    expect(await countFailures(wallet)).toBe(1);
    await expect.poll(() => readUser(wallet)).toEqual(user);
    await openHome();
    expect(await countFailures(wallet)).toBe(0);
  });
}
