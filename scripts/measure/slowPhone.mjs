import { gzipSync } from 'node:zlib';

const SLOWDOWN = 4;
const WATCHED_MS = 2000;
const FRAME_MS = 1000 / 60;

export async function slowDown(page) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Network.setCacheDisabled', { cacheDisabled: true });
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
}

/** Opens the app: how long it takes until the element is there, and the packed size of the scripts up to then. */
export async function measureStart(page, url, selector) {
  const scripts = [];
  const keepScript = (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body());
  };
  page.on('response', keepScript);
  await page.addInitScript((wanted) => {
    const look = () => {
      if (document.querySelector(wanted)) window.shownAt = performance.now();
      else requestAnimationFrame(look);
    };
    look();
  }, selector);
  await page.goto(url);
  const start = await (
    await page.waitForFunction(() => window.shownAt, null, { timeout: 60_000 })
  ).jsonValue();
  page.off('response', keepScript);
  const loaded = await Promise.all(scripts);
  return { start, size: loaded.reduce((sum, body) => sum + gzipSync(body).length, 0) };
}

/**
 * The frames that the page misses while `move` runs, and for two seconds at least. Where several flings scroll, the
 * first is a run-up: as it begins the browser leaves out a frame by itself, while the scripts' thread has nothing to do.
 */
export async function countDroppedFrames(page, move) {
  await page.evaluate(() => {
    const times = (window.frameTimes = []);
    const note = (time) => times.push(time) && requestAnimationFrame(note);
    requestAnimationFrame(note);
    const beginAnew = () => (times.length = 0);
    const noteScroll = ({ isTrusted }) => {
      if (!isTrusted) return;
      removeEventListener('scroll', noteScroll, true);
      addEventListener('touchstart', beginAnew, { capture: true, once: true });
    };
    addEventListener('scroll', noteScroll, true);
  });
  await Promise.all([move?.(), page.waitForTimeout(WATCHED_MS)]);
  const times = await page.evaluate(() => window.frameTimes);
  const due = Math.round((times.at(-1) - times[0]) / FRAME_MS) + 1;
  return { dropped: Math.max(0, due - times.length), due };
}
