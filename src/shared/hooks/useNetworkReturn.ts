import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppSelector } from 'src/shared/store/hooks';

/** Calls back when the phone is online again. What screens show of a server's cache is read again without it. */
export function useNetworkReturn(onReturn: () => unknown): void {
  const isOnline = useAppSelector((state) => state.rozivApi.config.online);
  const wasOnline = useRef(isOnline);
  const greet = useEffectEvent(() => void onReturn());
  useEffect(() => {
    if (isOnline && !wasOnline.current) greet();
    wasOnline.current = isOnline;
  }, [isOnline]);
}
