import { buildSettings } from '../buildSettings';
import type { World } from './types';

declare global {
  interface Window {
    /** Only in internal builds. */
    rozivWorld?: Partial<World>;
  }
}

/** What tests prepared before the page loaded. */
export const getWorld = (): Partial<World> => (buildSettings.isInternal && window.rozivWorld) || {};

/** Adds a service's own switches to the control that tests find on the window. */
export function offerControl(part: Partial<World>): void {
  if (buildSettings.isInternal) window.rozivWorld = Object.assign(window.rozivWorld ?? {}, part);
}
