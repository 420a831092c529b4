/*
 * Lists the user's addresses as cards, all of it read from the store. The EVM cards share one
 * address and differ only in their network.
 */
import { useAppSelector } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import {
  getEvmAddress,
  getEvmNetworks,
  getIsFetchingChainKeyToken,
  getNearNetwork,
} from '../../../store/multichainSelectors';
import { ActiveAddress } from './ActiveAddress';

/** The user's address on NEAR, and the one on all EVM networks as soon as there is one. */
export function ActiveAddressList() {
  const accountId = useAppSelector(getAccountId);
  const near = useAppSelector(getNearNetwork);
  const evmNetworks = useAppSelector(getEvmNetworks);
  const evmAddress = useAppSelector(getEvmAddress);
  // Lets the EVM cards appear before their address exists: they start covered, with an empty
  // address behind the placeholder. The NEAR card never waits and has index 0, so the others are
  // uncovered from index 1 on.
  const isFetching = useAppSelector(getIsFetchingChainKeyToken);
  return (
    <>
      {near && accountId && (
        <ActiveAddress index={0} network={near} address={accountId} isLoading={false} isMainAddress />
      )}
      {(evmAddress || isFetching) &&
        evmNetworks.map((network, index) => (
          <ActiveAddress
            key={network.id}
            index={index + 1}
            network={network}
            address={evmAddress ?? ''}
            isLoading={isFetching}
          />
        ))}
    </>
  );
}
