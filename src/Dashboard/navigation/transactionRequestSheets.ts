/*
 * Opens one shared bottom sheet for two kinds of request, each kept in its own slice and switched
 * by its own flag.
 */
import { lazyComponent } from 'src/shared/navigation/lazyComponent';
import type { FeatureSheets } from 'src/shared/navigation/types';
import { feature_one_click_connect, feature_wallet_selector } from '../store/transactionRequests/flags';
import { getTransactionInstructions } from '../store/transactionRequests/oneClickConnectSlice';
import { getWalletSelectorHashId } from '../store/transactionRequests/walletSelectorSlice';

export const sheets: FeatureSheets = {
  global: [
    {
      component: lazyComponent(
        'TransactionRequestBottomSheet',
        () => import('../components/TransactionRequest/TransactionRequestBottomSheet'),
      ),
      // A flag and its data must both be there: instructions whose flag is off open nothing.
      // Either pair is enough.
      when: (state) =>
        (feature_one_click_connect.select(state) && getTransactionInstructions(state) !== undefined) ||
        (feature_wallet_selector.select(state) && getWalletSelectorHashId(state) !== undefined),
    },
  ],
};
