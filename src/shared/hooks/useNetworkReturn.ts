import { useEffect, useEffectEvent } from 'react';
import { onNetworkReturn } from '../networkReturn';

/**
 * Calls back when the phone is online again, also on a screen that is out of view. What screens show of a server's cache is
 * read again without it.
 */
export function useNetworkReturn(onReturn: () => unknown): void {
  const greet = useEffectEvent(() => void onReturn());
  useEffect(() => onNetworkReturn(() => greet()), []);
}
