/*
 * Shows the result of a sent transfer from the route params alone: the title, the token, the
 * amount with its recipient, a share row and an offer to turn on notifications. Nothing is sent or
 * awaited here. The one change to shared state comes on the way out, when the transfer is counted
 * in the feedback slice.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import coin from 'assets/images/send/coin.webp';
import background from 'assets/images/send/success_background.webp';
import { feedbackActions } from 'src/Feedback/store/feedbackSlice';
import { Colors, TextStyles, rem } from 'src/shared/design';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch } from 'src/shared/store/hooks';
import { sendSummary } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { NotificationRequest } from 'src/shared/ui/NotificationRequest/NotificationRequest';
import { AmountRow } from '../../components/FT/AmountRow';
import { ShareRow } from '../../components/FT/ShareRow';
import { ResultPage } from '../../components/Send/ResultPage';
import { useToken } from '../../hooks/useTokensData';
import { notificationMessages } from './Success/notificationMessages';

const messages = {
  title: { id: 'Portfolio.screens.Send.Success.title', defaultMessage: 'Congratulations' },
  subtitle: { id: 'Portfolio.screens.Send.Success.subtitle', defaultMessage: '{token} sent successfully' },
  closeAction: { id: 'Portfolio.screens.Send.Success.closeAction', defaultMessage: 'Close' },
};

export function Success({ route }: ScreenProps<'Success'>) {
  const { account, amount, selectedToken } = route.params;
  // The route carries the token's symbol, and AmountRow needs its record. The subtitle uses the
  // symbol itself, so it doesn't depend on this lookup.
  const token = useToken(selectedToken);
  useCountTransferOnLeaving();

  return (
    <ResultPage
      background={background}
      held={<FastImage source={coin} style={styles.coin} testID={sendSummary.coinImage} />}
      headroom={98}
      closeLabel={messages.closeAction}
      closeTestID={sendSummary.successCloseButton}
    >
      <TextStyles.TitleL role="heading" style={styles.title} testID={sendSummary.successTitle}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleL>
      <TextStyles.BodyM style={styles.subtitle} testID={sendSummary.successSubTitle}>
        <FormattedMessage {...messages.subtitle} values={{ token: selectedToken }} />
      </TextStyles.BodyM>
      <AmountRow token={token} account={account} amount={amount} />
      <ShareRow />
      <NotificationRequest messages={notificationMessages} />
    </ResultPage>
  );
}

/** Only then, so that the question for a rating doesn't cover the result. */
function useCountTransferOnLeaving() {
  const dispatch = useAppDispatch();
  // A mounted screen can lose focus more than once, for instance when another opens over it and
  // closes again. The ref outlives those rounds, so one mount counts one transfer.
  const isCounted = useRef(false);
  // The effect does nothing on focus and returns only a cleanup, which runs on blur or unmount.
  // Without useCallback each render would run that cleanup, and the count would come while the
  // result is still showing.
  useFocusEffect(
    useCallback(
      () => () => {
        if (!isCounted.current) dispatch(feedbackActions.sentTokens());
        isCounted.current = true;
      },
      [dispatch],
    ),
  );
}

const styles = StyleSheet.create({
  coin: { position: 'absolute', top: 0, start: rem(84), width: rem(181), height: rem(162) },
  title: { textAlign: 'center' },
  subtitle: { marginTop: rem(4), textAlign: 'center', color: Colors.white80 },
});
