/*
 * Lists in a card what the pause means: a heading, numbered statements, and a closing line marked
 * with stars instead of a number. All of it is fixed text, so the component takes no props and
 * keeps no state.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Path } from 'react-native-svg';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

const messages = {
  heading: {
    id: 'Portfolio.components.Trade.TradingPaused.Info.heading',
    defaultMessage: 'What this means for you:',
  },
  item1: {
    id: 'Portfolio.components.Trade.TradingPaused.Info.item1',
    defaultMessage: 'Don’t worry, your assets are safe!',
  },
  item2: {
    id: 'Portfolio.components.Trade.TradingPaused.Info.item2',
    defaultMessage:
      'You can easily withdraw all your funds, including any storage deposits on the Orderly Network.',
  },
  footnote: {
    id: 'Portfolio.components.Trade.TradingPaused.Info.footnote',
    defaultMessage: 'We’re working on bringing you new and exciting trading options soon!',
  },
};

/**
 * The order here is the order on screen, and the numbers come from it: index 0 gets the badge 1. A
 * new statement shows up only once it is added here; the footnote stays out because it has no
 * number.
 */
const ITEMS = [messages.item1, messages.item2];

/**
 * Three four-pointed stars on a 24 by 24 grid. Each path starts at the top point and curves by
 * relative steps through right, bottom and left: the large one goes from (10, 5) to (17, 12.5),
 * (10, 20), (3, 12.5) and back.
 */
const StarsIcon = () => (
  <ScalableSvg size={[24, 24]} fill={Colors.yellow}>
    <Path d="M10 5q1.200 6.300 7 7.500q-5.800 1.200-7 7.500q-1.200-6.300-7-7.500q5.800-1.200 7-7.500Z" />
    <Path d="M18 2q.600 2.900 3.200 3.500q-2.600.600-3.200 3.500q-.600-2.900-3.200-3.500q2.600-.600 3.200-3.500Z" />
    <Path d="M19 15q.500 2.300 2.500 2.800q-2 .500-2.500 2.800q-.500-2.300-2.500-2.800q2-.500 2.500-2.800Z" />
  </ScalableSvg>
);

/** What a pause means for the user. */
export const Info = () => (
  <View style={styles.card}>
    <TextStyles.CalloutM>
      <FormattedMessage {...messages.heading} />
    </TextStyles.CalloutM>
    {ITEMS.map((item, index) => (
      <View key={item.id} style={styles.row}>
        <View style={styles.badge}>
          <TextStyles.Footnote>{index + 1}</TextStyles.Footnote>
        </View>
        <TextStyles.Footnote style={styles.text}>
          <FormattedMessage {...item} />
        </TextStyles.Footnote>
      </View>
    ))}
    <View style={styles.row}>
      <StarsIcon />
      <TextStyles.Footnote style={styles.text}>
        <FormattedMessage {...messages.footnote} />
      </TextStyles.Footnote>
    </View>
  </View>
);

/**
 * The texts may shrink, so a long translation wraps beside its badge or stars instead of running
 * out of the card.
 */
const styles = StyleSheet.create({
  card: { gap: rem(12), padding: rem(14), borderRadius: rem(16), backgroundColor: Colors.white5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(10) },
  badge: {
    width: rem(24),
    height: rem(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rem(6),
    backgroundColor: Colors.white10,
  },
  text: { flexShrink: 1 },
});
