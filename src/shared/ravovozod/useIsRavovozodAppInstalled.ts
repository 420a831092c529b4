import { useCallback, useEffect, useState } from 'react';
import { links } from 'platform/links';
import { OS } from 'platform/os';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useAppSelector } from 'src/shared/store/hooks';
import { getForceRavovozodAppNotInstalled } from 'src/shared/store/settings/settingsSelectors';

/** What the companion app's links begin with. Android needs the empty host. */
export const VAZ_APP_SCHEME = OS === 'android' ? 'vaz:///' : 'vaz://';

/** A screen that opens later shows this at once. */
let lastAnswer = false;

export const askForRavovozodApp = async () => (lastAnswer = await links.canOpen(VAZ_APP_SCHEME));

/** Whether the companion app is on the phone. Asked again at each return: the user may have installed it. */
export function useIsRavovozodAppInstalled(): boolean {
  const isTreatedAsAbsent = useAppSelector(getForceRavovozodAppNotInstalled);
  const [isInstalled, setInstalled] = useState(lastAnswer);

  const check = useCallback(() => {
    askForRavovozodApp().then(setInstalled, () => setInstalled(false));
  }, []);
  useEffect(check, [check]);
  useAppState({ didBecomeActive: check });

  return isInstalled && !isTreatedAsAbsent;
}
