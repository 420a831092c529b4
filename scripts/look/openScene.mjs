import { loadTypeScript, startSandbox } from '../tools/sandbox.mjs';
import { enlargeTexts } from './enlargeTexts.mjs';
import { translateLocators } from './translateLocators.mjs';

const PHONE = { width: 375, height: 812 };
const NARROW_PHONE = { width: 320, height: 640 };
/** Longer than a screen takes to slide in. */
const QUIET_MS = 700;
const LONGEST_SETTLING_MS = 6000;
const HELD_MS = 60_000;

/**
 * A phone with a world of its own.
 *
 * @param {import('@playwright/test').Browser} browser
 */
export async function openPhone(
  browser,
  appDirectory,
  { language = 'en-US', narrow = false, large = false, scale = 2 } = {},
) {
  const { createWallet } = await loadTypeScript('e2e/wallet.ts');
  const { watchCrashes } = await loadTypeScript('e2e/crashes.ts');
  const sandbox = await startSandbox({ appDirectory, settings: { isInternal: true, isE2E: true } });
  const context = await browser.newContext({
    viewport: narrow ? NARROW_PHONE : PHONE,
    deviceScaleFactor: scale,
    isMobile: true,
    hasTouch: true,
    locale: language,
  });
  const page = await context.newPage();
  page.setDefaultTimeout(15_000);
  await translateLocators(page, language);
  if (large) await page.addInitScript(enlargeTexts);
  const wallet = createWallet(page, sandbox);
  if (language.startsWith('ar')) {
    await page.addInitScript(() => window === top && localStorage.setItem('roziv/layout_direction', 'rtl'));
    await wallet.control('PATCH flags', { feature_supported_locales: ['ar'] });
  }
  return {
    wallet,
    settle: watchRequests(page),
    getCrashes: watchCrashes(wallet),
    close: () => context.close().finally(() => sandbox.close()),
  };
}

/**
 * Sets the world up as the scene says, and opens its route. Resolves with whether that came to the front.
 *
 * @param {() => unknown} [beforeRoute] Runs when all is set up, and only the route is missing.
 */
export async function openScene({ wallet, settle }, scene, beforeRoute) {
  const { route, params, user, flags = {}, balances, through = [] } = scene;
  const [failing, waiting] = [scene.failing, scene.waiting].map((matches = []) => [matches].flat());
  const prepare = async (account) => {
    await scene.prepare?.(wallet, account);
    for (const match of failing) await wallet.control('POST answers', { match, times: 1000, status: 500 });
    for (const match of waiting)
      await wallet.control('POST answers', { match, times: 1000, delayMs: HELD_MS });
  };

  if (scene.section) {
    await wallet.open(`?gallery=${scene.section}`);
    await wallet.page.locator('#root *').first().waitFor();
  } else if (user === 'signedOut') {
    await wallet.control('PATCH flags', flags);
    await prepare();
    await wallet.open();
    await wallet.page.waitForFunction(() => window.rozivWorld?.getRoute?.());
  } else {
    const account = user === 'empty' || balances ? undefined : 'demo';
    await wallet.signIn({ account, balances: balances ?? {}, flags, prepare });
  }
  // Flags and the account's record decide which routes there are.
  await settle(300);
  for (const step of through) await wallet.navigate(step).then(() => settle());
  if (!route) return true;

  const before = await wallet.around('getRoute');
  await beforeRoute?.();
  await wallet.navigate(route, typeof params === 'function' ? await params(wallet) : params);
  await settle();
  const after = await wallet.around('getRoute');
  // A navigator's route shows as the first of its own.
  return after === route || after !== before;
}

/** Returns what waits until the page has asked for nothing and got no answer for a moment. */
function watchRequests(page) {
  let lastSignOfWork = 0;
  const scripts = new Set();
  const note = (request) => {
    if (!request.url().includes('/control/')) lastSignOfWork = Date.now();
  };
  page.on('request', (request) => {
    note(request);
    if (request.resourceType() === 'script') scripts.add(request);
  });
  for (const end of ['requestfinished', 'requestfailed']) {
    page.on(end, (request) => {
      note(request);
      scripts.delete(request);
    });
  }
  return async (quietMs = QUIET_MS) => {
    const begun = (lastSignOfWork = Date.now());
    const isBusy = () => scripts.size > 0 || Date.now() - lastSignOfWork < quietMs;
    while (isBusy() && Date.now() - begun < LONGEST_SETTLING_MS) {
      // On a loaded machine this takes as long as the page is busy.
      await page.evaluate(
        () => new Promise((resolve) => setTimeout(() => requestAnimationFrame(resolve), 100)),
      );
    }
  };
}
