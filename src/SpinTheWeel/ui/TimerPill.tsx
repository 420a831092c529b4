/*
 * Shows a countdown inside a white pill, worded by the message that the caller passes in. The hook
 * supplies the time parts and receives the finish callback; the pill only formats them and
 * disappears when there is no time to show.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { chunk } from 'src/shared/ui/chunk';
import { useUnlockCountdown } from '../hooks/useUnlockCountdown';

export interface TimerProps {
  onFinish: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Made once at module level, so that its identity stays the same between renders.
 */
const Bold = chunk(Text, [TextStyles.MonoBoldFont, { color: Colors.darkPurple }]);

/** Counts down to the next spin. */
export function TimerPill({ title, onFinish, style }: TimerProps & { title: MessageDescriptor }) {
  // The time parts are spread into the message values beside `Bold`, so `title` may use only the
  // placeholders that the hook returns and the `Bold` tag. The hook runs before the empty check,
  // so it stays mounted while nothing is drawn.
  const time = useUnlockCountdown(onFinish);
  if (!time) return null;
  return (
    <View style={[styles.pill, style]}>
      <TextStyles.Footnote style={styles.words}>
        <FormattedMessage {...title} values={{ ...time, Bold }} />
      </TextStyles.Footnote>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: rem(12),
    paddingVertical: rem(8),
    borderRadius: rem(20),
    backgroundColor: Colors.white,
  },
  words: { color: Colors.darkPurple80 },
});
