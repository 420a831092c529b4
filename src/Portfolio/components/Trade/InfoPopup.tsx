/*
 * Shows a popup that explains what the blockchain fee is. It is static text on a card, and the
 * close function it receives goes straight to the card. The background image comes before the
 * texts and fills the card, so they are painted over it.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { tradeScreen } from 'src/shared/testIds';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { PopupCard } from 'src/shared/ui/PopupPresenter/PopupCard';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';

/**
 * The line breaks of the description belong to the message, as {br} placeholders, so a translation
 * sets its own. Two in a row leave an empty line between paragraphs.
 */
const messages = {
  title: { id: 'Portfolio.components.Trade.InfoPopup.title', defaultMessage: 'Network fees also known as' },
  blockchainFee: {
    id: 'Portfolio.components.Trade.InfoPopup.blockchainFee',
    defaultMessage: 'Blockchain fee',
  },
  description: {
    id: 'Portfolio.components.Trade.InfoPopup.description',
    defaultMessage:
      'Blockchain transactions require a fee{br}that funds the operation of the network.{br}This is also known as a gas fee, which{br}must be paid in the native coin of the{br}blockchain.{br}{br}Trading on Orderly Network (a{br}decentralized orderbook protocol){br}requires transaction on the network and{br}hence network fee is needed.',
  },
};

/** What the network's fee is for. */
export const InfoPopup = ({ close }: PopupBodyProps) => (
  <PopupCard onClose={close} style={styles.card}>
    <BackgroundImage style={StyleSheet.absoluteFill} />
    <TextStyles.CalloutM style={styles.text} testID={tradeScreen.infoPopupTitle}>
      <FormattedMessage {...messages.title} />
    </TextStyles.CalloutM>
    <TextStyles.TitleL
      role="heading"
      style={[styles.text, styles.name]}
      testID={tradeScreen.infoPopupBlockchainFee}
    >
      <FormattedMessage {...messages.blockchainFee} />
    </TextStyles.TitleL>
    <TextStyles.BodyS style={styles.text} testID={tradeScreen.infoPopupDescription}>
      <FormattedMessage {...messages.description} />
    </TextStyles.BodyS>
  </PopupCard>
);

/**
 * The wider padding at the top keeps the content away from the card's upper edge. The name style
 * is applied after text and adds the colour to the centred heading.
 */
const styles = StyleSheet.create({
  card: { gap: rem(10), paddingTop: rem(48), paddingBottom: rem(24), paddingHorizontal: rem(16) },
  text: { textAlign: 'center' },
  name: { color: Colors.pink },
});
