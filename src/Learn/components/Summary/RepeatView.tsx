/*
 * Offers to replay a lesson, as a single row with a question and an underlined action. The whole
 * row is one button, and what a press does is left to the caller.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { quizSummary } from 'src/shared/testIds';

const messages = {
  repeat: {
    id: 'Learn.components.Summary.RepeatView.repeat',
    defaultMessage: 'Want to refresh your memory?',
  },
  action: { id: 'Learn.components.Summary.RepeatView.action', defaultMessage: 'Replay lesson' },
};

interface Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The underlined text has no press handler of its own, so a tap on it counts as a tap on the row.
 */
export const RepeatView = ({ onPress, style }: Props) => (
  <TouchableOpacity
    role="button"
    activeOpacity={0.6}
    onPress={onPress}
    style={[styles.row, style]}
    testID={quizSummary.repeatContainer}
  >
    <TextStyles.BodyS style={styles.title} testID={quizSummary.repeatTitle}>
      <FormattedMessage {...messages.repeat} />
    </TextStyles.BodyS>
    <TextStyles.CalloutL style={styles.link} testID={quizSummary.repeatLink}>
      <FormattedMessage {...messages.action} />
    </TextStyles.CalloutL>
  </TouchableOpacity>
);

/**
 * When space is short only the question shrinks and wraps, while the action keeps its full width.
 * The minimum height keeps the row easy to hit.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rem(12),
    minHeight: rem(48),
    padding: rem(16),
    borderRadius: rem(16),
    backgroundColor: Colors.white5,
  },
  title: { flexShrink: 1, color: Colors.white80 },
  link: { flexShrink: 0, textDecorationLine: 'underline' },
});
