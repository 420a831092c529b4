/*
 * Gives a test a wallet on a sandbox started for it, and fails the test if the page reported
 * crashes that `expectedCrash` doesn't match.
 */
import { expect, test as base } from '@playwright/test';
import { startSandbox } from '../sandbox/startSandbox';
import { watchCrashes } from './crashes';
import { createWallet, type Wallet } from './wallet';

export { expect, type Wallet };

interface Options {
  /** For a journey that makes the app crash on purpose: `test.use({ expectedCrash: /Out of order/ })`. */
  expectedCrash: RegExp | undefined;
}

export const test = base.extend<Options & { wallet: Wallet }>({
  expectedCrash: [undefined, { option: true }],

  wallet: async ({ page, expectedCrash }, provide) => {
    const sandbox = await startSandbox({
      appDirectory: process.env.ROZIV_APP_FOLDER,
      settings: { isE2E: true, isInternal: true },
    });
    const wallet = createWallet(page, sandbox);
    const getCrashes = watchCrashes(wallet);
    await provide(wallet);
    // `finally` closes the sandbox even when gathering the crashes fails, and the check waits
    // until it is closed.
    const crashes = await getCrashes().finally(() => sandbox.close());
    expect(
      crashes.filter((crash) => !expectedCrash?.test(crash)),
      'Errors of the page',
    ).toEqual([]);
  },
});
