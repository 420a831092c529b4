/*
 * Ties the portfolio of all networks to the start of the app and to payments that were cut off.
 * Its reads are warmed under the feature flag, and a hook reads the portfolio again whenever the
 * number of running payments falls. The payments map gives titles by operation, and a failed
 * set-up of the token puts the slice back so that the activation can be offered again.
 */
import { feature_portfolio_l1_v2 } from 'src/Portfolio/hooks/usePortfolioConfig';
import { useEffect, useRef } from 'react';
import { readAfterChange } from 'src/shared/api/fresh';
import type { CutOffPayments } from 'src/shared/payments/cutOffPayments';
import { warm, type StartUpHook, type WarmUp } from 'src/shared/startUp';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { multichainActions } from './store/multichainSlice';
import { portfolioApi } from './store/portfolioApi';

const messages = {
  transfer: { id: 'MultichainPortfolio.startUp.transfer', defaultMessage: 'Your transfer' },
  activation: { id: 'MultichainPortfolio.startUp.activation', defaultMessage: 'Activating your networks' },
  deactivation: {
    id: 'MultichainPortfolio.startUp.deactivation',
    defaultMessage: 'Deactivating your networks',
  },
};

const { getPortfolio, getNetworks, getChainKeyTokens } = portfolioApi.endpoints;
const ifInUse = { when: feature_portfolio_l1_v2.select };

export const warmUp: WarmUp[] = [
  warm(getPortfolio, undefined, ifInUse),
  warm(getNetworks, undefined, ifInUse),
  warm(getChainKeyTokens, undefined, ifInUse),
];

/** Every payment of the wallet changes what the server says of the portfolio, however it has ended. */
function usePortfolioAfterPayments(): void {
  const store = useAppStore();
  const isInUse = useFeatureFlag(feature_portfolio_l1_v2);
  const accountId = useAppSelector(getAccountId);
  // Selects the count and not the map, so that a change inside a running payment doesn't render
  // again through this selector.
  const running = useAppSelector(({ runningPayments }) => Object.keys(runningPayments.payments).length);
  const before = useRef({ running, accountId });
  useEffect(() => {
    // From 2 to 1 is an end, from 1 to 2 isn't. If the account has changed too, the fall may come
    // from the switch and doesn't count.
    const hasEnded = running < before.current.running && accountId === before.current.accountId;
    // Written even when nothing is read, so that a fall seen while the feature was off isn't acted
    // on once it is turned on.
    before.current = { running, accountId };
    if (hasEnded && isInUse && accountId) void store.dispatch(readAfterChange(getPortfolio, undefined));
  }, [accountId, store, isInUse, running]);
}

export const hooks: StartUpHook[] = [usePortfolioAfterPayments];

const transfer = { title: messages.transfer };

export const payments = {
  'multichain/evm/transfer_request': transfer,
  'multichain/evm/erc20_transfer_request': transfer,
  'multichain/chain_key_token_setup': {
    title: messages.activation,
    // The state "default" also deletes activatedAt, so without an address getCanActivateNetworks
    // holds at once. Other ends change nothing here.
    onEnded({ dispatch }, end) {
      if (end === 'failed') dispatch(multichainActions.setChainKeyTokenState('default'));
    },
  },
  'chain/deactivateNetworks': { title: messages.deactivation },
} satisfies CutOffPayments;
