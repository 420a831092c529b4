import { useEffect, useState } from 'react';
import { network } from 'platform/network';
import type { NetworkStatus } from 'platform/network/types';

/** Empty until the phone has told. */
export function useNetworkStatus(): Partial<NetworkStatus> {
  const [status, setStatus] = useState<Partial<NetworkStatus>>({});
  useEffect(() => network.subscribe(setStatus), []);
  return status;
}
