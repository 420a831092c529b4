import { useEffect, useMemo, useState } from 'react';
import { locales } from 'platform/locales';
import { isConfigSuccess } from 'src/shared/store/config/configSelectors';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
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

/** A log-out drops the configuration. Until the next one is read, what was on offer stays, and with it the language. */
function useOfferedLocales(): string[] {
  const current = useFeatureFlag(supportedLocales);
  const isRead = useAppSelector(isConfigSuccess);
  const [offered, setOffered] = useState(current);
  if (isRead && offered !== current) setOffered(current);
  return offered;
}

/**
 * The best locale on offer for this phone, ready to format with. While its files are on their way the one
 * before it stays; at the start there is none.
 */
export function useLocale(): SupportedLocale | undefined {
  const offered = useOfferedLocales();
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

  useEffect(() => {
    if (settled) locales.noteLanguage({ isRTL: settled === SupportedLocale.ar });
  }, [settled]);

  // An effect would come too late: the screens below format in this same pass.
  return useMemo(() => {
    if (settled) {
      loadPolyfills(settled);
      loadDateLocaleData(settled);
    }
    return settled;
  }, [settled]);
}
