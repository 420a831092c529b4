import { createContext, useContext, useEffect, useSyncExternalStore } from 'react';
import { HostsStack, type Rect } from './HostsStack';

export const HostsContext = createContext(new HostsStack());

export function useLastActiveHost() {
  const hosts = useContext(HostsContext);
  return useSyncExternalStore(hosts.subscribe, hosts.last);
}

/** An active host becomes the current one when it is first shown and each time it is measured anew. */
export function useSetActiveHost(id: string, isActive: boolean, rect?: Rect) {
  const hosts = useContext(HostsContext);
  useEffect(() => {
    if (!isActive) return;
    hosts.pushOrReplace(id, rect);
    return () => hosts.remove(id);
  }, [hosts, id, isActive, rect]);
}
