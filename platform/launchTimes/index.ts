import type { MeasureLaunch } from './types';

/** A browser's clock starts with the page, and its own part of the start is getting that page. */
export const measureLaunch: MeasureLaunch = async () => {
  await new Promise(requestAnimationFrame);
  const [page] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return { launchTime: Math.round(page?.responseEnd ?? 0), contentTime: Math.round(performance.now()) };
};
