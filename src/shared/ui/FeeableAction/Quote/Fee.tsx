import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { LinearTransition, ZoomIn, ZoomOut } from 'react-native-reanimated';
import { Colors, TextStyles, rem } from 'src/shared/design';
import type { BN } from 'src/utils/decimal';
import { QuoteTicker } from './QuoteTicker';

interface Props {
  amount: BN;
  /** What it was before discounts. */
  former?: BN;
  /** Writes the former amount. */
  message: MessageDescriptor;
  testID?: string;
}

/** A fee, with its former amount struck through beside it. */
export const Fee = ({ amount, former, message, testID }: Props) => (
  <View style={styles.row}>
    {/* Moves aside for the former amount. Around both, browsers would squeeze the text. */}
    <Animated.View layout={LinearTransition.springify()}>
      <QuoteTicker value={amount} testID={testID} />
    </Animated.View>
    {former && (
      <Animated.View entering={ZoomIn} exiting={ZoomOut}>
        <TextStyles.Footnote style={styles.former}>
          <FormattedMessage {...message} values={{ amount: former.toString() }} />
        </TextStyles.Footnote>
      </Animated.View>
    )}
  </View>
);

const styles = StyleSheet.create({
  // The ticker grows while it counts, so it needs some room.
  row: { flexDirection: 'row', alignItems: 'baseline', gap: rem(8) },
  former: { color: Colors.white60, textDecorationLine: 'line-through' },
});
