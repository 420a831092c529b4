import { analytics } from 'src/shared/analytics/analytics';
import { withdrawEvent } from 'src/shared/analytics/growEvents';
import { useFetchBalance } from 'src/shared/chain/balances/useFetchBalance';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch } from 'src/shared/store/hooks';
import type { Tokens } from 'src/utils/decimal';
import { safeJsonCast } from 'src/utils/safeJsonCast';
import { readWithdrawnAmount } from '../chain/answers';
import type { WithdrawResult } from '../chain/jarContract';
import type { Jar } from '../model/records';
import { countPayout } from '../store/emptyDeposit';
import { markJarAsWithdrawn } from '../store/jarCache';
import { isCallFor, useJarMetaTxn } from './useJarMetaTxn';

const messages = {
  titleFailed: {
    id: 'Grow.hooks.useJarWithdrawMetaTxn.titleFailed',
    defaultMessage: 'Emptying Jar encountered an error',
  },
  bodyFailed: {
    id: 'Grow.hooks.useJarWithdrawMetaTxn.bodyFailed',
    defaultMessage: 'Your funds will be returned to you',
  },
  cta: { id: 'Grow.hooks.useJarWithdrawMetaTxn.cta', defaultMessage: 'Empty your Jar' },
};

/** Empties one jar through the relayer. The amount is empty when the contract doesn't tell it. */
export function useJarWithdrawMetaTxn(jar: Jar | undefined, onCompleted: (amount: Tokens) => void) {
  const dispatch = useAppDispatch();
  const fetchBalance = useFetchBalance();
  const { goBack } = useAppNavigation();
  // Without a jar nothing is drawn, and so nothing is paid.
  const jar_index = jar?.jar_index as number;
  const params = { id: jar?.product?.product_id, jar_index };

  return useJarMetaTxn({
    entity: { type: 'jars_withdraw', jar_id: jar_index },
    messages,
    isDecisive: isCallFor(jar),
    onStarted: () => analytics.trackEvent(withdrawEvent.WITHDRAW_SWIPED, params),
    onDone({ response }) {
      const amount = readWithdrawnAmount(safeJsonCast<WithdrawResult>(response));
      onCompleted(amount);
      markJarAsWithdrawn(dispatch, jar_index);
      dispatch(countPayout(amount));
      void fetchBalance();
      analytics.trackEvent(withdrawEvent.WITHDRAW_SUCCESS, { ...params, amount });
    },
    onFailed: () => analytics.trackEvent(withdrawEvent.WITHDRAW_FAILURE, params),
    leave: goBack,
  });
}
