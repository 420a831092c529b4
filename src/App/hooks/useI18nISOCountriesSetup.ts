import { useEffect } from 'react';
import { afterStart } from 'src/shared/afterStart';

/** Has the countries' names at hand before a screen asks, without making the first download larger. */
export function useI18nISOCountriesSetup(): void {
  // Where this fails, the names come with the screen that needs them.
  useEffect(() => afterStart(() => import('src/shared/countries').catch(() => undefined)), []);
}
