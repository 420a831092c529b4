/*
 * Fills the place of a trade history that has no entries with a picture, a heading, a line of
 * encouragement and one button. It takes no props and keeps no state; its one link to the app is
 * the navigation hook, whose back action the button calls. The texts come from the message table,
 * so wording changes there and not in the markup.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import emptyHistory from 'assets/images/trade/empty_history.webp';
import { Button, Colors, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

const messages = {
  title: {
    id: 'Portfolio.components.Trade.ListEmptyComponent.title',
    defaultMessage: 'You have not traded yet!',
  },
  description: {
    id: 'Portfolio.components.Trade.ListEmptyComponent.description',
    defaultMessage: 'Start building your portfolio by making{br}your first trade today',
  },
  button: { id: 'Portfolio.components.Trade.ListEmptyComponent.button', defaultMessage: 'Trade' },
};

/** The history of somebody who has never traded. */
export function ListEmptyComponent() {
  // The button goes back instead of opening a named screen, so where it leads depends on what was
  // open before.
  const { goBack } = useAppNavigation();
  return (
    <View style={styles.face}>
      <FastImage source={emptyHistory} aria-hidden style={styles.picture} />
      <TextStyles.TitleS role="heading" style={styles.text}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      <TextStyles.BodyS style={[styles.text, styles.description]}>
        <FormattedMessage {...messages.description} />
      </TextStyles.BodyS>
      <Button onPress={goBack} style={styles.button}>
        <FormattedMessage {...messages.button} />
      </Button>
    </View>
  );
}

/**
 * The picture's height follows from its width: 343 units wide gives 200 high, and half the width
 * gives 100.
 */
const styles = StyleSheet.create({
  face: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: rem(16) },
  picture: { width: '100%', aspectRatio: 343 / 200 },
  text: { textAlign: 'center', marginTop: rem(12) },
  description: { color: Colors.white80 },
  button: { marginTop: rem(24), minWidth: rem(160) },
});
