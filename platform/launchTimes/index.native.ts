import type { MeasureLaunch } from './types';

/** The marks that the toolkit's native side sets while the app starts. */
declare const performance: {
  now(): number;
  rnStartupTiming?: { startTime?: number | null; executeJavaScriptBundleEntryPointStart?: number | null };
};

const loadedAt = performance.now();

export const measureLaunch: MeasureLaunch = async () => {
  await new Promise(requestAnimationFrame);
  const marks = performance.rnStartupTiming;
  const scriptStart = marks?.executeJavaScriptBundleEntryPointStart ?? loadedAt;
  const start = marks?.startTime ?? scriptStart;
  return { launchTime: Math.round(scriptStart - start), contentTime: Math.round(performance.now() - start) };
};
