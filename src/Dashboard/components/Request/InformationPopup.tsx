/*
 * Shows an article about wallet addresses in a popup card with a close button. The body is one
 * translated message whose tags become styled text, so a translation can split or join paragraphs
 * without a change to the code. The close button sits outside the scroll view and stays in reach
 * while the text moves.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { CloseButton, Colors, TextStyles, rem } from 'src/shared/design';
import { general, requestScreen } from 'src/shared/testIds';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { popupShape } from 'src/shared/ui/PopupPresenter/PopupCard';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';

// The example addresses hold letters that no real one can: nothing can be sent to them.
const messages = {
  heading: {
    id: 'Dashboard.components.Request.InformationPopup.heading',
    defaultMessage: 'What is a wallet address',
  },
  caption: {
    id: 'Dashboard.components.Request.InformationPopup.caption',
    defaultMessage:
      '<Paragraph>Think of your wallet as an e-mail account. You give out its address like an e-mail address, so that others can send you tokens. Your private key is the password: keep it to yourself.</Paragraph><Heading>Case Sensitive</Heading><Paragraph>Always copy and paste an address instead of typing it. Addresses are often case sensitive, and a transfer to a wrong address cannot be undone.</Paragraph><Heading>Cryptocurrency Wallet Addresses</Heading><Paragraph>The format of an address differs from coin to coin.</Paragraph><Paragraph>Ethereum and ERC20 addresses begin with "0x" and are 42 characters long.</Paragraph><Paragraph>Bitcoin addresses begin with 1 or 3 and are generally 32 to 34 characters long.</Paragraph><Paragraph>A Bitcoin address looks like this: 1EXAMPLE0ONLY0DO0NOT0SEND0HERE0000</Paragraph><Paragraph>An Ethereum address looks like this: 0xEXAMPLE0ONLY0DO0NOT0SEND0HERE00000000000</Paragraph>',
  },
};

/**
 * The keys have to match the tag names in the message: `<Heading>Case Sensitive</Heading>` calls
 * `Heading` with the text in between. A tag that has no function here makes the formatting fail.
 */
const article = {
  Paragraph: (text: ReactNode) => <TextStyles.BodyM style={styles.paragraph}>{text}</TextStyles.BodyM>,
  Heading: (text: ReactNode) => (
    <TextStyles.TitleS role="heading" style={styles.heading}>
      {text}
    </TextStyles.TitleS>
  ),
};

export function InformationPopup({ close }: PopupBodyProps) {
  // Given functions among its values, `formatMessage` returns React nodes instead of a plain
  // string, so the result can stand directly among the children.
  const intl = useIntl();
  // The card gets nine tenths of the frame's height, 720 of 800 for example. This bound is what
  // makes the article scroll; without it the card would grow with the text.
  const { height } = useSafeAreaFrame();
  return (
    <View style={[popupShape, styles.card, { height: height * 0.9 }]} testID={requestScreen.informationPopup}>
      <BackgroundImage />
      <View style={styles.close}>
        <CloseButton onPress={close} testID={general.requestCloseButton} />
      </View>
      <ScrollView contentContainerStyle={styles.article} testID={requestScreen.informationPopupScrollView}>
        <TextStyles.TitleL role="heading">{intl.formatMessage(messages.heading)}</TextStyles.TitleL>
        {intl.formatMessage(messages.caption, article)}
      </ScrollView>
    </View>
  );
}

/**
 * The article's padding belongs to the scrolled content, so the last paragraph can be moved clear
 * of the card's lower edge.
 */
const styles = StyleSheet.create({
  card: { width: '95%' },
  close: { alignSelf: 'flex-end' },
  article: { paddingHorizontal: rem(20), paddingBottom: rem(32) },
  paragraph: { marginTop: rem(12), color: Colors.white80 },
  heading: { marginTop: rem(24) },
});
