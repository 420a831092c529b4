import type { BuildSettings } from './types';
import { withDefaults } from './withDefaults';

declare global {
  interface Window {
    /** Written into the page by the server that serves the build. */
    rozivSettings?: Partial<BuildSettings>;
  }
}

export const buildSettings: BuildSettings = withDefaults(window.location.origin, window.rozivSettings);
