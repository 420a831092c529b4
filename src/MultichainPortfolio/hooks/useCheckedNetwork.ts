import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import type { MultichainSendParams } from '../Navigator';
import { findKindOfAddress, getKindOfAddress } from '../store/recipient';
import type { NetworkRecord } from '../store/records';
import { useMultichainTokenNetworks } from './useNetworksOfToken';

/** The network of a transfer, once it is known that the token exists there and that the recipient's address belongs to it. */
export function useCheckedNetwork({ symbol, networkId, address }: MultichainSendParams['InputAmount']) {
  const dispatch = useAppDispatch();
  const isOwn = useAppSelector(getAccountId) === address;
  const network = useMultichainTokenNetworks(symbol).find(({ id }) => id === networkId);
  const [kind, setKind] = useState(() => getKindOfAddress(address));
  const [isChecked, setChecked] = useState(kind !== undefined);
  const [passed, setPassed] = useState<{ symbol: string; network: NetworkRecord }>();

  useEffect(() => {
    if (isChecked) return;
    let isWanted = true;
    void dispatch(findKindOfAddress(address)).then((found) => {
      if (!isWanted) return;
      setKind(found);
      setChecked(true);
    });
    return () => void (isWanted = false);
  }, [address, dispatch, isChecked]);

  const fit = network?.interface === kind && !isOwn ? network : undefined;
  if (fit && (passed?.symbol !== symbol || passed.network.id !== fit.id)) setPassed({ symbol, network: fit });
  // The portfolio no longer lists a token that was sent off whole. That must not look like a failure.
  const hasPassed = passed?.symbol === symbol && passed.network.id === networkId;
  const checked = fit ?? (hasPassed ? passed.network : undefined);
  return { network: checked, isUnfit: isChecked && !checked };
}
