/*
 * Draws an amount as one line of text in a pill with a gradient. The caller brings the look and a
 * pair of messages, and the kind of reward picks which of the two is shown.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';

export interface PrizeProps {
  amount: number;
  isStepsReward: boolean;
  testID: string;
}

interface Props extends PrizeProps {
  messages: { titleSteps: MessageDescriptor; titleRoziv: MessageDescriptor };
  /**
   * Locations, where given, go with the colours one to one and rise from 0 to 1.
   */
  fill: {
    colors: readonly [string, string, ...string[]];
    locations?: readonly [number, number, ...number[]];
  };
  /** The corner where the fill begins, in the unit square. */
  start: { x: number; y: number };
  /**
   * Without it the text keeps the colour of its text style.
   */
  color?: string;
}

/**
 * The fill ends at the corner opposite its start: a start of (0, 1) gives an end of (1, 0).
 */
export const PrizeLabel = ({ amount, isStepsReward, messages, fill, start, color, testID }: Props) => (
  <LinearGradient
    {...fill}
    start={start}
    end={{ x: 1 - start.x, y: 1 - start.y }}
    style={styles.pill}
    testID={testID}
  >
    <TextStyles.CalloutL numberOfLines={1} allowFontScaling={false} style={color && { color }}>
      <FormattedMessage
        {...(isStepsReward ? messages.titleSteps : messages.titleRoziv)}
        values={{ amount }}
      />
    </TextStyles.CalloutL>
  </LinearGradient>
);

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: rem(6),
    borderRadius: rem(8),
    borderWidth: 1,
    borderColor: Colors.white30,
  },
});
