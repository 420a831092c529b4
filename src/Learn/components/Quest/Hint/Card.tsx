/*
 * Shows a promo for the hints: a bulb beside a title, a text on the price and a button, all over a
 * background picture. It keeps no state and requests nothing itself; the parent says when loading
 * is on and handles the press.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import bulb from 'assets/images/learn/hint_bulb.webp';
import background from 'assets/images/learn/hint_promo_bg.webp';
import { Button, ButtonColor, ButtonSize, Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { chunk } from 'src/shared/ui/chunk';

/**
 * The Bold tag in the body has to match the Bold key in the values given to FormattedMessage, so a
 * translation must keep the tag as it is.
 */
const messages = {
  title: { id: 'Learn.components.Quest.Hint.Card.title', defaultMessage: 'Do you need a hint?' },
  body: {
    id: 'Learn.components.Quest.Hint.Card.body',
    defaultMessage:
      '<Bold>No problem, we have you back</Bold>, but every help comes with a price. If you view the hint, you will earn half the prize',
  },
  action: { id: 'Learn.components.Quest.Hint.Card.action', defaultMessage: 'View hint' },
};

interface Props {
  /**
   * Goes straight to the button's loading look.
   */
  isLoading: boolean;
  onPress: () => void;
}

/** Offers hints for a quest. */
export const Card = ({ isLoading, onPress }: Props) => (
  <View style={styles.card}>
    <FastImage source={background} aria-hidden style={StyleSheet.absoluteFill} />
    <View style={styles.row}>
      <FastImage source={bulb} aria-hidden resizeMode="contain" style={styles.bulb} />
      <View style={styles.texts}>
        <TextStyles.CalloutL>
          <FormattedMessage {...messages.title} />
        </TextStyles.CalloutL>
        <TextStyles.Footnote style={styles.body}>
          <FormattedMessage {...messages.body} values={{ Bold: chunk(TextStyles.CalloutM) }} />
        </TextStyles.Footnote>
        <Button
          size={ButtonSize.SMALL}
          color={ButtonColor.SEMIWHITE}
          loading={isLoading}
          onPress={onPress}
          style={styles.action}
        >
          <FormattedMessage {...messages.action} />
        </Button>
      </View>
    </View>
  </View>
);

/**
 * The clipped overflow gives the background picture the card's round corners. The texts take what
 * width the bulb leaves, so they wrap beside it, and flex-start keeps the button from stretching
 * over the whole column.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: Colors.white30, borderRadius: rem(16), overflow: 'hidden' },
  row: { flexDirection: 'row', gap: rem(12), padding: rem(16), backgroundColor: Colors.white5 },
  bulb: { width: rem(80), height: rem(80) },
  texts: { flex: 1, alignItems: 'flex-start', gap: rem(4) },
  body: { color: Colors.white80 },
  action: { marginTop: rem(8) },
});
