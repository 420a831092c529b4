import { useEffect, useMemo, useState } from 'react';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { fetchLocaleFiles, getLocaleFiles } from './localeFiles';
import {
  SupportedLocale,
  fetchPreferredLanguages,
  getSuitableLocale,
  getSupportedLocales,
  loadDateLocaleData,
  loadPolyfills,
} from './utils';

const supportedLocales = featureFlag<string[]>(
  'feature_supported_locales',
  Object.values(SupportedLocale).filter((locale) => locale !== SupportedLocale.ar),
);

/**
 * The best locale on offer for this phone, ready to format with. While its files are on their way the one
 * before it stays; at the start there is none.
 */
export function useLocale(): SupportedLocale | undefined {
  const offered = useFeatureFlag(supportedLocales);
  const wanted = useMemo(() => {
    const supported = getSupportedLocales(Array.isArray(offered) ? offered : supportedLocales.fallback);
    return getSuitableLocale(fetchPreferredLanguages(), supported);
  }, [offered]);

  const [settled, setSettled] = useState<SupportedLocale>();
  if (settled !== wanted && getLocaleFiles(wanted)) setSettled(wanted);

  useEffect(() => {
    let isWanted = true;
    if (!getLocaleFiles(wanted)) void fetchLocaleFiles(wanted).then(() => isWanted && setSettled(wanted));
    return () => {
      isWanted = false;
    };
  }, [wanted]);

  // Not in an effect: the screens below format in this same pass.
  return useMemo(() => {
    if (settled) {
      loadPolyfills(settled);
      loadDateLocaleData(settled);
    }
    return settled;
  }, [settled]);
}
