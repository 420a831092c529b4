/*
 * Shows the introduction to sending inside an `InfoCard`: a large token picture, a title, an
 * explanation, a warning and a button to go on. The button and the card's own close control call
 * the same `close` from the popup presenter, and nothing here records that the popup was seen.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import background from 'assets/images/send/popup_background.webp';
import token from 'assets/images/send/token.webp';
import { Button, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { sendScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { InfoCard } from './InfoCard';

/**
 * Each entry is spread into a `FormattedMessage`. The default text appears where the current
 * language has no translation for the id.
 */
const messages = {
  title: {
    id: 'Portfolio.components.Send.TransferInfoPopup.title',
    defaultMessage: 'Sending ROZIV and other tokens on NEAR Chain',
  },
  subtitle: {
    id: 'Portfolio.components.Send.TransferInfoPopup.subtitle',
    defaultMessage: 'You can send ROZIV or any other tokens that are part of the Near ecosystem',
  },
  warning: {
    id: 'Portfolio.components.Send.TransferInfoPopup.warning',
    defaultMessage: 'Double check the account name or address before sending tokens',
  },
  action: { id: 'Portfolio.components.Send.TransferInfoPopup.action', defaultMessage: 'Sounds good' },
};

/** Greets whoever sends for the first time. */
export const TransferInfoPopup = ({ close }: PopupBodyProps) => (
  <InfoCard
    close={close}
    background={<FastImage source={background} resizeMode="cover" aria-hidden style={styles.background} />}
    contentStyle={styles.content}
  >
    <FastImage source={token} aria-hidden style={styles.token} testID={sendScreen.infoPopupImage} />
    <TextStyles.TitleS role="heading" style={styles.centred} testID={sendScreen.infoPopupTitle}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleS>
    <TextStyles.BodyM style={styles.centred} testID={sendScreen.infoPopupSubtitle}>
      <FormattedMessage {...messages.subtitle} />
    </TextStyles.BodyM>
    <TextStyles.CalloutL style={[styles.centred, styles.warning]} testID={sendScreen.warning}>
      <FormattedMessage {...messages.warning} />
    </TextStyles.CalloutL>
    <Button color={ButtonColor.WHITE} onPress={close} testID={sendScreen.actionButton}>
      <FormattedMessage {...messages.action} />
    </Button>
  </InfoCard>
);

/**
 * `paddingTop` beats the vertical padding that `InfoCard` sets, while the bottom padding of 24
 * stays. The token is absolute, so it takes no room in the column and the 260 units must keep it
 * free. It reaches from -25 to 305, so its lowest 45 units lie behind the text, which is drawn
 * later. Changing its size or place calls for changing the padding too. Being part of the content,
 * it scrolls with the text, unlike the background.
 */
const styles = StyleSheet.create({
  background: { position: 'absolute', width: '100%', height: '100%' },
  content: { paddingTop: rem(260) },
  token: { position: 'absolute', top: rem(-25), alignSelf: 'center', width: rem(330), height: rem(330) },
  centred: { textAlign: 'center' },
  warning: { marginBottom: rem(12), color: Colors.pink },
});
