/*
 * Shows a full-screen notice that the quote has changed, with a single button that goes back. It
 * holds no state and takes no params; what "back" means depends on how it was opened. The trade's
 * progress screen puts it in its own place rather than on top of itself, so the button skips that
 * finished trade and uncovers the screen before it.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import notebook from 'assets/images/trade/notebook.webp';
import { Button, ButtonBorderRadius, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { FlowingMessage } from 'src/shared/ui/FlowingMessage';

const messages = {
  title: { id: 'Portfolio.screens.Trade.QuoteTimeoutPopup.title', defaultMessage: 'Quote Timeout' },
  description: {
    id: 'Portfolio.screens.Trade.QuoteTimeoutPopup.description',
    defaultMessage:
      'The original quote changed while the{br}transaction was processed.{br}Please request a new one',
  },
  buttonTitle: {
    id: 'Portfolio.screens.Trade.QuoteTimeoutPopup.buttonTitle',
    defaultMessage: 'Request a new quote',
  },
};

/** A price has moved since the user has seen it, and nothing was traded. */
export function QuoteTimeoutPopup() {
  // After a swipe on the confirmation screen, going back lands there again, and that screen
  // refreshes its quote whenever it gains focus. That refresh is what makes the button's promise
  // of a new quote true; nothing is requested from here.
  const { goBack } = useAppNavigation();
  // There is no navigation bar to keep clear of the status area, so the top inset is applied here
  // along with the bottom one.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top + rem(16), paddingBottom: bottom + rem(16) }]}>
      <View style={styles.card}>
        <View style={styles.upper}>
          <FastImage source={notebook} aria-hidden style={styles.picture} />
        </View>
        <View style={styles.lower}>
          <View style={styles.texts}>
            <TextStyles.TitleM role="heading" style={styles.text}>
              <FormattedMessage {...messages.title} />
            </TextStyles.TitleM>
            <TextStyles.BodyM style={[styles.text, styles.description]}>
              <FlowingMessage {...messages.description} />
            </TextStyles.BodyM>
          </View>
          <Button color={ButtonColor.COLOURED} borderRadius={ButtonBorderRadius.ROUNDED} onPress={goBack}>
            <FormattedMessage {...messages.buttonTitle} />
          </Button>
        </View>
      </View>
    </View>
  );
}

/**
 * The upper part takes all height that the texts and the button leave, and centres the picture in
 * it. `overflow: 'hidden'` clips the content to the card's rounded corners.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: rem(18) },
  card: {
    flex: 1,
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: Colors.white10,
    backgroundColor: Colors.white5,
    overflow: 'hidden',
  },
  upper: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: rem(260), height: rem(256) },
  lower: { gap: rem(24), padding: rem(16) },
  texts: { gap: rem(6) },
  text: { textAlign: 'center' },
  description: { opacity: 0.8 },
});
