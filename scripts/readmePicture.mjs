// Pictures four screens of the demo wallet side by side, for the README: "node scripts/readmePicture.mjs".
import { join } from 'node:path';
import { openPhone, openScene } from './look/openScene.mjs';
import { chromiumOptions, installChromium } from './tools/chromium.mjs';
import { installPackages } from './tools/packages.mjs';
import { root } from './tools/run.mjs';
import { buildWeb } from './tools/webBuild.mjs';

const ROUTES = ['Home', 'Grow', 'PlayHub', 'Nft'];
/** Long enough for what a screen plays when it opens. */
const SETTLING_MS = 7000;

await installPackages();
await installChromium();
/**
 * Loaded only after the installs: a static import is resolved before any line runs and would fail
 * while the package is missing.
 */
const { chromium } = await import('@playwright/test');
const { default: sharp } = await import('sharp');
const [appDirectory, browser] = await Promise.all([buildWeb(), chromium.launch(chromiumOptions())]);

const pictures = [];
for (const route of ROUTES) {
  const phone = await openPhone(browser, appDirectory);
  await openScene(phone, { route });
  await phone.wallet.page.waitForTimeout(SETTLING_MS);
  pictures.push(await phone.wallet.page.screenshot());
  await phone.close();
}

/**
 * Four pictures of 375 px and three gaps of 24 px fill the width exactly: 4 × 375 + 3 × 24 = 1572.
 * Another route in ROUTES needs 399 px more, else flex layout squeezes the row or cuts it off.
 */
const page = await browser.newPage({ viewport: { width: 1572, height: 812 } });
await page.setContent(`<style>
  body { display: flex; gap: 24px; margin: 0 } img { width: 375px; border-radius: 32px }
</style>${pictures.map((picture) => `<img src="data:image/png;base64,${picture.toString('base64')}">`).join('')}`);
/**
 * Leaves the gaps and the rounded corners transparent instead of white; WebP keeps that
 * transparency.
 */
const sheet = await page.screenshot({ omitBackground: true });
await sharp(sheet).webp({ quality: 85 }).toFile(join(root, 'docs/screens.webp'));
await browser.close();
