/*
 * Draws the box with the new reward: a caption and, below it, the amount with its currency on one
 * line, inside a gradient border.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';
import { BOX_HEIGHT, boxLook, type RewardBoxProps } from './rewardBox';

/**
 * The amount keeps at most two decimals, so 1.256 reads as 1.26.
 */
const messages = {
  after: { id: 'Learn.components.Quest.Hint.After.after', defaultMessage: 'New reward' },
  amount: {
    id: 'Learn.components.Quest.Hint.After.amount',
    defaultMessage: '{amount, number, ::.##} {currency}',
  },
};

/** The reward once the hints were seen. */
export const After = ({
  width,
  amount,
  currency,
  style,
}: RewardBoxProps & { style?: StyleProp<ViewStyle> }) => (
  <GradientBorderedView
    colors={[Colors.white60, Colors.pink]}
    startPoint={leftMiddle}
    endPoint={rightMiddle}
    borderRadius={16}
    style={[boxLook.content, styles.box, { width: rem(width) }, style]}
  >
    <TextStyles.Footnote style={styles.caption}>
      <FormattedMessage {...messages.after} />
    </TextStyles.Footnote>
    <FittedLine as={TextStyles.TitleM}>
      <FormattedMessage {...messages.amount} values={{ amount, currency }} />
    </FittedLine>
  </GradientBorderedView>
);

/**
 * The height is scaled by rem here, just as the width is above, so BOX_HEIGHT and the width prop
 * are both unscaled numbers. Passing a width that has already gone through rem would scale it
 * twice.
 */
const styles = StyleSheet.create({
  box: { height: rem(BOX_HEIGHT), borderWidth: 1, backgroundColor: Colors.white5 },
  caption: { color: Colors.white80 },
});
