/*
 * Empties one jar and then shows what was paid out. The payment goes either through the relayed
 * hook or through a direct run, and both end by setting the payout, which switches the page from
 * confirmation to success. A direct run also updates the cached jar, the counted payout and the
 * balance. Its failures split in two: an unknown outcome is left to a shared ending, while any
 * other error returns to the previous screen with a message.
 */
import { useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { withdrawEvent } from 'src/shared/analytics/growEvents';
import { useFetchBalance } from 'src/shared/chain/balances/useFetchBalance';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch } from 'src/shared/store/hooks';
import { BackgroundImage, SuccessBackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { general } from 'src/shared/testIds';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { readWithdrawnAmount } from '../chain/answers';
import { withdrawJar } from '../chain/jarActions';
import { Default } from '../components/JarWithdraw/Default';
import { Success } from '../components/JarWithdraw/Success';
import { TopBlur } from '../components/shared/Confirmation';
import { Loader } from '../components/shared/Loader';
import { useDeFiJarsConfig } from '../hooks/useDeFiJarsConfig';
import type { Tokens } from 'src/utils/decimal';
import { useDirectJarRun } from '../hooks/useDirectJarRun';
import { useJarDataForCreation } from '../hooks/useJarDataForCreation';
import { useJarDataForDisplaying } from '../hooks/useJarDataForDisplaying';
import { useJarEndings } from '../hooks/useJarEndings';
import { useJarWithdrawMetaTxn } from '../hooks/useJarWithdrawMetaTxn';
import type { Jar } from '../model/records';
import { countPayout } from '../store/emptyDeposit';
import { markJarAsWithdrawn } from '../store/jarCache';
import { readAfterRefusal } from '../store/readsAfterPayment';

const messages = {
  title: { id: 'Grow.screens.JarWithdraw.title', defaultMessage: 'Empty Jar confirmation' },
  withdrawedTitle: {
    id: 'Grow.screens.JarWithdraw.withdrawedTitle',
    defaultMessage: 'Your Jar is now empty',
  },
  withdrawedDesc: {
    id: 'Grow.screens.JarWithdraw.withdrawedDesc',
    defaultMessage: '$ROZIV added to your Available Balance',
  },
  withdrawFailedTitle: {
    id: 'Grow.screens.JarWithdraw.withdrawFailedTitle',
    defaultMessage: 'Emptying Jar failed',
  },
};

/** Empties a jar whose term is over. */
export function JarWithdraw({ route }: ScreenProps<'JarWithdraw'>) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const fetchBalance = useFetchBalance();
  const { navigate, goBack } = useAppNavigation();
  const { showSuccess, showFailure, leaveUnknown } = useJarEndings();
  const { gasFees } = useDeFiJarsConfig();
  // The unstake fee goes in here and comes back as transferAmount.fee, which the direct withdrawal
  // sends along.
  const { jar, product, transferAmount } = useJarDataForCreation(gasFees.unstake, route.params.jarIndex);
  const display = useJarDataForDisplaying(jar);
  // The swipeKey serves as the key of the confirmation, so a new value mounts it afresh and drops
  // the state of a used swipe.
  const { run, isRunning, swipeKey } = useDirectJarRun();
  // The jar is empty, whether or not the amount is known.
  const [payout, setPayout] = useState<{ amount: Tokens }>();

  // The relayed way sets only the payout here; the cache and balance steps below belong to the
  // direct run.
  const relayed = useJarWithdrawMetaTxn(jar, (amount) => setPayout({ amount }));
  // False during either kind of payment and also after the payout. Leaving from the success page
  // thus goes through handleClose, which shows the toast, and not through the back button.
  const isIdle = !isRunning && !payout && !relayed.isPaying;
  useDisableBackNavigation(!isIdle);
  // Checked at mount only. A later check would send the user away from the success page, since the
  // withdrawal itself closes the jar. An unknown jar also turns back.
  useMount(() => {
    if (!display?.isCompleted || display.isClosed) goBack();
  });

  // Takes the jar as an argument, because the caller has already made sure that it exists. The
  // params are shared by the three analytics events, so these can be matched.
  const handleWithdraw = ({ contract, jar_index }: Jar) => {
    const params = { id: product?.product_id, jar_index };
    analytics.trackEvent(withdrawEvent.WITHDRAW_SWIPED, params);

    // Everything after the await depends on the withdrawal having gone through. The unwrap turns a
    // rejected action into a thrown error, so none of the steps below runs for a refused payment.
    const withdraw = async () => {
      const order = { jarContractId: contract, index: jar_index, fee: transferAmount.fee };
      const amount = readWithdrawnAmount(await dispatch(withdrawJar(order)).unwrap());
      // Set before the caches change, so the page is on its success view whatever the jar data
      // becomes. The amount sits in an object because the object is truthy even when the amount is
      // unknown or zero.
      setPayout({ amount });
      markJarAsWithdrawn(dispatch, jar_index);
      dispatch(countPayout(amount));
      // Not awaited: the payout is already on show and need not wait for the new balance.
      void fetchBalance();
      analytics.trackEvent(withdrawEvent.WITHDRAW_SUCCESS, { ...params, amount });
    };
    // Keeps the loader up through isRunning until the withdrawal settles, and hands errors to the
    // second function.
    run(withdraw, (error) => {
      // Must come first. When nobody knows whether the jar was emptied, a failure toast and a
      // failure event could both be untrue.
      if (isUnknownOutcome(error)) return leaveUnknown();
      const message = getErrorMessage(error, intl);
      // Asks for fresh data after a refusal, as the cached jar may be what led to the failed
      // attempt. The toast follows goBack, so it appears over the screen underneath.
      dispatch(readAfterRefusal());
      goBack();
      showFailure(messages.withdrawFailedTitle, message);
      analytics.trackEvent(withdrawEvent.WITHDRAW_FAILURE, { ...params, message });
    });
  };
  // Goes to the Grow screen by name instead of one step back, because the previous screen may
  // still belong to the jar that is now empty.
  const handleClose = () => {
    showSuccess(messages.withdrawedTitle, intl.formatMessage(messages.withdrawedDesc));
    navigate('Grow');
  };

  return (
    <>
      {payout ? (
        <SuccessBackgroundImage />
      ) : (
        <>
          <BackgroundImage />
          <TopBlur isDoubled />
        </>
      )}
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={isIdle ? LeftButtonType.BACK : undefined}
        onLeftButtonPress={goBack}
        testID={general.navigationBarTitle}
      />
      {payout ? (
        <Success amount={payout.amount} onClose={handleClose} />
      ) : (
        jar &&
        product && (
          <Default
            key={swipeKey}
            jar={jar}
            product={product}
            onWithdraw={() => handleWithdraw(jar)}
            relayed={relayed}
          />
        )
      )}
      {isRunning && <Loader />}
    </>
  );
}
