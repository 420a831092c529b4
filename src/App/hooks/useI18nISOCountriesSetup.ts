import { useMount } from 'src/shared/hooks/useMount';

/** Has the countries' names at hand before a screen asks, without making the first download larger. */
export function useI18nISOCountriesSetup(): void {
  // Where this fails, they come with the screen that needs them.
  useMount(() => void import('src/shared/countries').catch(() => undefined));
}
