/*
 * Invites the user to turn on push notifications for trades, or to leave. The main button
 * dispatches the permission request to the store, waits for it and then closes the popup; the
 * other one closes it directly. The popup keeps no record of having been shown, so asking no more
 * than once is up to its owner.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import notebook from 'assets/images/trade/notify.webp';
import { Button, ButtonColor, ButtonType, TextStyles, rem } from 'src/shared/design';
import { useAppDispatch } from 'src/shared/store/hooks';
import { requestUserPermission } from 'src/shared/store/notifications';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { popupShape } from 'src/shared/ui/PopupPresenter/PopupCard';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';

const messages = {
  titleRequest: {
    id: 'Portfolio.components.Trade.RequestNotificationPopup.titleRequest',
    defaultMessage: 'Stay up to date',
  },
  descriptionRequest: {
    id: 'Portfolio.components.Trade.RequestNotificationPopup.descriptionRequest',
    defaultMessage: 'Turn on push notifications to be notified about your trades',
  },
  enableRequest: {
    id: 'Portfolio.components.Trade.RequestNotificationPopup.enableRequest',
    defaultMessage: 'Enable push notifications',
  },
  closeRequest: {
    id: 'Portfolio.components.Trade.RequestNotificationPopup.closeRequest',
    defaultMessage: 'Back to Portfolio',
  },
};

/** Asks once whether the phone may tell of trades. */
export function RequestNotificationPopup({ close }: PopupBodyProps) {
  const dispatch = useAppDispatch();
  // The press handler discards this promise with void, because the button has no use for it.
  const enable = async () => {
    // The request takes a callback, and this popup has nothing to do in it, so an empty one is
    // passed.
    await dispatch(requestUserPermission(() => undefined));
    // Runs after the request has settled, so the popup stays up behind the system's question. The
    // answer is not looked at: granted or refused, the popup closes.
    close();
  };
  // Both ways out end in the same close function, so the owner cannot tell from it which button
  // was pressed.
  return (
    <View style={[popupShape, styles.card]}>
      <BackgroundImage style={StyleSheet.absoluteFill} />
      <FastImage source={notebook} aria-hidden style={styles.picture} />
      <TextStyles.TitleM role="heading" style={styles.text}>
        <FormattedMessage {...messages.titleRequest} />
      </TextStyles.TitleM>
      <TextStyles.BodyS style={styles.text}>
        <FormattedMessage {...messages.descriptionRequest} />
      </TextStyles.BodyS>
      <View style={styles.buttons}>
        <Button color={ButtonColor.COLOURED} onPress={() => void enable()}>
          <FormattedMessage {...messages.enableRequest} />
        </Button>
        <Button type={ButtonType.TERTIARY} onPress={close}>
          <FormattedMessage {...messages.closeRequest} />
        </Button>
      </View>
    </View>
  );
}

/**
 * The card leaves a tenth of the width free around it, and its buttons stretch because the card
 * centres its children.
 */
const styles = StyleSheet.create({
  card: { width: '90%', alignItems: 'center', gap: rem(10), padding: rem(16) },
  picture: { width: rem(220), height: rem(200) },
  text: { textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: rem(8), marginTop: rem(12) },
});
