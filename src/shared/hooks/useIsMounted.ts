import { useEffect, useRef, type RefObject } from 'react';

/** For what comes back from a request: whether the view that sent it is still there. */
export function useIsMounted(): Readonly<RefObject<boolean>> {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => void (isMounted.current = false);
  }, []);
  return isMounted;
}
