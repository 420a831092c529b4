import { useEffect } from 'react';
import { buildSettings } from 'platform/buildSettings';
import { locales } from 'platform/locales';
import { otaUpdates } from 'platform/otaUpdates';
import { getProcessing } from 'src/shared/relayer/metaSelectors';
import { useAppStore } from 'src/shared/store/hooks';
import { MMKVSyncStorage, keepIfPossible, saveNow } from 'src/shared/store/persistence';
import { SupportedLocale } from './SupportedLocale';

/** The direction for which the app has started anew. A phone that doesn't take it must not go on starting. */
const TURNED_KEY = 'roziv/turned_to';
/** How long after its start the app may start again: nobody has begun anything yet. */
const LAUNCH_MS = 15_000;
const startedAt = Date.now();

/**
 * The layout follows the language, right to left for Arabic. Only a new start can turn it: at a launch that comes at
 * once, later by itself. Without a language nothing is decided yet. Journeys choose the direction themselves.
 */
export function useLayoutDirection(locale: SupportedLocale | undefined): void {
  const { dispatch, getState } = useAppStore();
  useEffect(() => {
    if (!locale || buildSettings.isE2E) return;
    const isRTL = locale === SupportedLocale.ar;
    const direction = isRTL ? 'rtl' : 'ltr';
    if (locales.isRTL() === isRTL) {
      if (MMKVSyncStorage.getItem(TURNED_KEY)) MMKVSyncStorage.removeItem(TURNED_KEY);
      return;
    }
    locales.forceRTL(isRTL);
    const isLaunch = Date.now() - startedAt < LAUNCH_MS && !getProcessing(getState());
    if (!isLaunch || MMKVSyncStorage.getItem(TURNED_KEY) === direction) return;
    keepIfPossible(TURNED_KEY, direction);
    dispatch(saveNow());
    otaUpdates.restartApp(false);
  }, [dispatch, getState, locale]);
}
