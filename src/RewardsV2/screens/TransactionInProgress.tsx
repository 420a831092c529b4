/*
 * Waits for a purchase to be settled and shows how the waiting goes. The route's ids feed a poll
 * that swaps this screen for the instructions or hands the error on. Beside it a countdown decides
 * what is shown: while it runs, the remaining number; at 0, longer texts, a request for
 * notifications and a way back. The countdown does not touch the poll, which is set up the same in
 * both phases. Losing focus marks the purchase as told in the store.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, ButtonBorderRadius, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { useTimer } from 'src/shared/hooks/useTimer';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch } from 'src/shared/store/hooks';
import { StatusScene } from '../components/shared/StatusScene';
import { NotificationRequestBlock } from '../components/TransactionInProgress/NotificationRequestBlock';
import { backToRewardsEvent } from '../events';
import { useHandleOfferError } from '../hooks/useOfferError';
import { usePollPurchaseState } from '../hooks/usePollPurchaseState';
import { rewardsV2Actions } from '../store/rewardsV2Slice';
import { RewardsV2Tab } from '../store/tabs';

/**
 * The pairs title/titleLong and subtitle/subtitleLong belong to the two phases of the countdown.
 */
const messages = {
  title: {
    id: 'RewardsV2.screens.TransactionInProgress.title',
    defaultMessage: 'Your purchase is processing',
  },
  titleLong: {
    id: 'RewardsV2.screens.TransactionInProgress.titleLong',
    defaultMessage: 'Finalising your purchase',
  },
  subtitle: {
    id: 'RewardsV2.screens.TransactionInProgress.subtitle',
    defaultMessage: 'This might take a few seconds to complete',
  },
  subtitleLong: {
    id: 'RewardsV2.screens.TransactionInProgress.subtitleLong',
    defaultMessage:
      'It seems that the transaction is taking longer than{br}expected. We’ll notify you when it’s successful.',
  },
  kavriingForYou: {
    id: 'RewardsV2.screens.TransactionInProgress.kavriingForYou',
    defaultMessage: 'Still working...{seconds, number}',
  },
  back: { id: 'RewardsV2.screens.TransactionInProgress.back', defaultMessage: 'Back to offers' },
};

/**
 * Where the count starts after a payment. It ends at 0, the value that isSlow tests.
 */
const COUNTDOWN = 9;

/**
 * Only a visit with afterTransaction gets the countdown. Otherwise the timer is given 0, the very
 * value that stands for a slow purchase, so there is no wait for the button that leads back.
 */
export function TransactionInProgress({ route }: ScreenProps<'TransactionInProgress'>) {
  const { offerId, purchaseId, afterTransaction } = route.params;
  const dispatch = useAppDispatch();
  const { navigate, replace, goBack } = useAppNavigation();
  const { handleOfferError } = useHandleOfferError(true);
  const seconds = useTimer(afterTransaction ? COUNTDOWN : 0);
  const isSlow = seconds === 0;

  usePollPurchaseState({
    offerId,
    purchaseId,
    // Replacing instead of pushing keeps the finished wait out of the back stack.
    onFinished: () => replace('Instructions', { offerId, purchaseId }),
    onError: handleOfferError,
  });

  // Until this screen is left, a restart comes back to it.
  useFocusEffect(
    useCallback(() => () => void dispatch(rewardsV2Actions.purchaseTold(purchaseId)), [dispatch, purchaseId]),
  );

  // Bound to isSlow, so that the event marks the moment the way back appears and is not sent again
  // by other renders.
  useEffect(() => {
    if (isSlow) analytics.trackEvent(backToRewardsEvent.VIEWED);
  }, [isSlow]);

  // After a payment the way leads to the tab with the offers, whatever lies below in the stack.
  // Without one the user came here from some screen and returns to it.
  const leave = () => {
    analytics.trackEvent(backToRewardsEvent.CLICKED);
    if (afterTransaction) navigate('RewardsV2', { screen: RewardsV2Tab.RedeemableRewards });
    else goBack();
  };

  return (
    <StatusScene
      animation={lazyAnimations.rozivSuccess}
      title={isSlow ? messages.titleLong : messages.title}
      subtitle={isSlow ? messages.subtitleLong : messages.subtitle}
    >
      {isSlow ? (
        <>
          <NotificationRequestBlock />
          <Button color={ButtonColor.SEMIWHITE} borderRadius={ButtonBorderRadius.ROUNDED_16} onPress={leave}>
            <FormattedMessage {...messages.back} />
          </Button>
        </>
      ) : (
        <TextStyles.CalloutL role="timer" style={styles.countdown}>
          <FormattedMessage {...messages.kavriingForYou} values={{ seconds }} />
        </TextStyles.CalloutL>
      )}
    </StatusScene>
  );
}

/**
 * Tabular figures have equal widths, so the centred line does not jitter as the number changes.
 */
const styles = StyleSheet.create({
  countdown: {
    padding: rem(16),
    borderWidth: 1,
    borderColor: Colors.white10,
    borderRadius: rem(16),
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    color: Colors.white80,
  },
});
