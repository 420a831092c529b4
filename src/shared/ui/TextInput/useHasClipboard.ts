import { useCallback, useEffect, useState } from 'react';
import { clipboard } from 'platform/clipboard';
import { useAppState } from '../../hooks/useAppState';

/** Whether the clipboard held text when the app last came to the front. */
export function useHasClipboard() {
  const [hasText, setHasText] = useState(false);
  const check = useCallback(() => {
    clipboard.hasText().then(setHasText, () => setHasText(false));
  }, []);
  useEffect(check, [check]);
  useAppState({ didBecomeActive: check });
  return hasText;
}
