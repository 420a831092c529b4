/*
 * Empties one legacy deposit after a swipe and shows what was paid out. The screen moves from the
 * form to a loader and then to the success page, or back to the previous screen with a message on
 * failure. `useDirectRun` says whether the work is running, and `payout` is set only once the
 * dispatched work has resolved. Each step is reported to analytics with the deposit's id.
 */
import { useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import type { EventParams } from 'platform/analyticsServices/types';
import { analytics } from 'src/shared/analytics/analytics';
import { depositWithdrawEvent } from 'src/shared/analytics/growEvents';
import { showUnknownOutcome } from 'src/shared/errors/handleError';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { useToast } from 'src/shared/toasts';
import { BackgroundImage, SuccessBackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { Default } from '../components/CeFiJarWithdraw/Default';
import { Success } from '../components/CeFiJarWithdraw/Success';
import { TopBlur } from '../components/shared/Confirmation';
import { Loader } from '../components/shared/Loader';
import { useDirectRun } from 'src/shared/hooks/useDirectRun';
import type { Tokens } from 'src/utils/decimal';
import { useJarEndings } from '../hooks/useJarEndings';
import type { LegacyDeposit } from '../model/records';
import { getDepositById } from '../store/cacheSelectors';
import { emptyDeposit } from '../store/emptyDeposit';

const messages = {
  title: { id: 'Grow.screens.CeFiJarWithdraw.title', defaultMessage: 'Emptying your Jar' },
  withdrawFailedTitle: {
    id: 'Grow.screens.CeFiJarWithdraw.withdrawFailedTitle',
    defaultMessage: 'Emptying failed',
  },
};

/** Empties a legacy deposit, which the server holds. */
export function CeFiJarWithdraw({ route, navigation }: ScreenProps<'CeFiJarWithdraw'>) {
  const { depositId } = route.params;
  const intl = useIntl();
  const toast = useToast();
  const dispatch = useAppDispatch();
  const { navigate, goBack } = useAppNavigation();
  const { showFailure } = useJarEndings();
  const deposit = useAppSelector(getDepositById(depositId));
  // `swipeKey` is the React key of `Default`: when it changes, the form is mounted anew and its
  // swipe starts from the beginning.
  const { run, isRunning, swipeKey } = useDirectRun();
  // Undefined until the deposit is emptied. The amount sits in an object, so the check for success
  // doesn't hang on whether the amount itself is truthy.
  const [payout, setPayout] = useState<{ amount: Tokens }>();

  const track = (name: string, params?: EventParams) =>
    analytics.trackEvent(name, { deposit_id: depositId, ...params });

  // Takes the deposit as an argument because the selected one may be undefined; the form that
  // calls this is rendered only when it exists.
  const handleWithdraw = (emptied: LegacyDeposit) => {
    track(depositWithdrawEvent.BUTTON_SWIPED);
    // If the dispatch rejects, neither the payout nor the success event happens, and the error
    // goes to the handler given to `run`.
    const withdraw = async () => {
      const amount = await dispatch(emptyDeposit(emptied));
      setPayout({ amount });
      track(depositWithdrawEvent.SUCCESS, { amount });
    };
    run(withdraw, (error) => {
      // The user was free to leave meanwhile.
      if (navigation.isFocused()) goBack();
      // The deposit may have been emptied although no answer came, so this case returns before the
      // failure message and the failure event.
      if (isUnknownOutcome(error)) return showUnknownOutcome(intl, toast);
      const message = getErrorMessage(error, intl);
      showFailure(messages.withdrawFailedTitle, message);
      track(depositWithdrawEvent.FAILURE, { message });
    });
  };
  const handleBackPress = () => {
    track(depositWithdrawEvent.BACK_BUTTON_CLICKED);
    goBack();
  };
  // Goes to the Grow home by name instead of one step back, since the deposit behind this screen
  // has now been emptied.
  const handleClosePress = () => {
    track(depositWithdrawEvent.CLOSE_BUTTON_CLICKED);
    navigate('Grow');
  };

  // The order of these checks decides what is seen: the loader hides the form, so it can't be
  // swiped twice, and a payout that is already set waits until the run has ended.
  if (isRunning) return <Loader />;
  if (payout) {
    return (
      <>
        <SuccessBackgroundImage />
        <Success amount={payout.amount} onClose={handleClosePress} />
      </>
    );
  }
  // A link may name a deposit that isn't there: the way back stays.
  return (
    <>
      <BackgroundImage />
      <TopBlur />
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={handleBackPress}
      />
      {deposit && <Default key={swipeKey} deposit={deposit} onWithdraw={() => handleWithdraw(deposit)} />}
    </>
  );
}
