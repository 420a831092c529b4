/*
 * Shows the full list of excluded territories in a card with a single button to close it. It
 * records no consent: the close function from the presenter is all it calls.
 */
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet } from 'react-native';
import { useFrameSize } from 'platform/frame';
import { Button, Colors, TextStyles, rem } from 'src/shared/design';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';

/**
 * The row that opens this popup shortens the list to its first two names, so a change at the start
 * of the list concerns that message too.
 */
const messages = {
  heading: {
    id: 'Authentication.components.Login.CountriesWarningPopup.heading',
    defaultMessage: 'Excluded territories',
  },
  caption: {
    id: 'Authentication.components.Login.CountriesWarningPopup.caption',
    defaultMessage:
      'Albania, Cambodia, China, Crimea, Cuba, North Korea, Iran, Mauritius, Myanmar, Nicaragua, Palestinian Territories, Panama, Russia, Syria, Yemen and any jurisdiction in which a token sale is restricted in any form under the local laws.',
  },
  action: {
    id: 'Authentication.components.Login.CountriesWarningPopup.action',
    defaultMessage: 'I understand',
  },
};

export function CountriesWarningPopup({ close }: PopupBodyProps) {
  // The card is sized from the frame: at 400 by 800 it is 300 wide and at most 640 high, and
  // longer text scrolls inside it.
  const { width, height } = useFrameSize();
  return (
    <ScrollView
      bounces={false}
      style={[styles.card, { width: width * 0.75, maxHeight: height * 0.8 }]}
      contentContainerStyle={styles.content}
    >
      <TextStyles.TitleS role="heading" style={styles.heading}>
        <FormattedMessage {...messages.heading} />
      </TextStyles.TitleS>
      <TextStyles.BodyS style={styles.caption}>
        <FormattedMessage {...messages.caption} />
      </TextStyles.BodyS>
      <Button onPress={close}>
        <FormattedMessage {...messages.action} />
      </Button>
    </ScrollView>
  );
}

/**
 * A ScrollView grows by default; flexGrow 0 keeps the card as low as its content when the text is
 * short.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 0,
    borderRadius: rem(24),
    borderWidth: 1,
    borderColor: Colors.white10,
    backgroundColor: Colors.violet,
  },
  content: { gap: rem(12), padding: rem(20), paddingTop: rem(24) },
  heading: { textAlign: 'center' },
  caption: { marginBottom: rem(8), color: Colors.white80, textAlign: 'center' },
});
