/*
 * Picks one pending request from the store, as far as the feature flags allow, and shows it in a
 * sheet for the user to approve. A request is either encoded instructions or a hash id with its
 * requester's name, and that shape decides which component draws it, with the sheet's controls
 * passed along. When the sheet reports that it has closed, both slices are cleared.
 */
import { useMemo } from 'react';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { feature_one_click_connect, feature_wallet_selector } from '../../store/transactionRequests/flags';
import {
  getTransactionInstructions,
  oneClickConnectActions,
} from '../../store/transactionRequests/oneClickConnectSlice';
import {
  getWalletSelectorHashId,
  getWalletSelectorRequesterName,
  walletSelectorActions,
} from '../../store/transactionRequests/walletSelectorSlice';
import { OneClickConnectTransactionRequest } from './OneClickConnect/OneClickConnectTransactionRequest';
import { RequestSheet } from './RequestSheet';
import { WalletSelectorTransactionRequest } from './WalletSelector/WalletSelectorTransactionRequest';

/**
 * The two shapes share no field, so looking for `instructions` is enough to tell them apart.
 */
type OutsideRequest = { instructions: string } | { hashId: string; requesterName: string };

/** The request that a link has brought and that may be shown. */
function useOutsideRequest(): OutsideRequest | undefined {
  const isOneClickConnectEnabled = useFeatureFlag(feature_one_click_connect);
  const isWalletSelectorEnabled = useFeatureFlag(feature_wallet_selector);
  const instructions = useAppSelector(getTransactionInstructions);
  const hashId = useAppSelector(getWalletSelectorHashId);
  const requesterName = useAppSelector(getWalletSelectorRequesterName);

  // Keeps the same object while none of the five values changes, so a mere re-render does not look
  // like a new request.
  return useMemo(() => {
    // Instructions win when both kinds are pending. An empty text counts as no request.
    if (isOneClickConnectEnabled && instructions) return { instructions };
    return isWalletSelectorEnabled && hashId && requesterName ? { hashId, requesterName } : undefined;
  }, [isOneClickConnectEnabled, instructions, isWalletSelectorEnabled, hashId, requesterName]);
}

/** Has the user approve what web apps outside of the wallet ask for. */
export function TransactionRequestBottomSheet() {
  const dispatch = useAppDispatch();
  // Clears both slices, as a second pending request would otherwise take the place of the first.
  const forget = () => {
    dispatch(oneClickConnectActions.clearInstructions());
    dispatch(walletSelectorActions.clearData());
  };

  return (
    <RequestSheet request={useOutsideRequest()} onClosed={forget}>
      {(request, controls) =>
        'instructions' in request ? (
          <OneClickConnectTransactionRequest encodedInstructions={request.instructions} {...controls} />
        ) : (
          <WalletSelectorTransactionRequest {...request} {...controls} />
        )
      }
    </RequestSheet>
  );
}
