/*
 * Shows a percentage change as an arrow and an unsigned figure in a matching colour, and passes
 * the direction and the figure to spokenChange as well.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { homeScreen } from 'src/shared/testIds';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { spokenChange } from 'src/shared/ui/spokenChange';

const messages = {
  diff: {
    id: 'Dashboard.components.Dashboard.MintingRate.RateDiff.diff',
    defaultMessage: '{value, number, ::.0}%',
  },
};

/** A change in percent. Arrow and colour tell its sign. */
export function RateDiff({ diff, style }: { diff: number; style?: StyleProp<ViewStyle> }) {
  // No change counts as a rise, so 0 gets the green upward arrow.
  const isRising = diff >= 0;
  // The sign is dropped because the arrow carries it: -3.2 reads "3.2%" beside a downward arrow.
  // One decimal is kept, so -0.04 reads "0.0%" and still points down.
  const figure = useIntl().formatMessage(messages.diff, { value: Math.abs(diff) });
  const color = isRising ? Colors.tealGreen : Colors.orange;
  return (
    <View
      {...spokenChange(isRising, figure)}
      style={[styles.row, leftToRight, style]}
      testID={homeScreen.rateDiffContainer}
    >
      <Icon
        type={isRising ? IconType.ARROW_GROWTH_UP : IconType.ARROW_GROWTH_DOWN}
        color={color}
        testID={homeScreen.rateDiffIcon}
      />
      <TextStyles.CalloutM allowFontScaling={false} style={{ color }} testID={homeScreen.rateDiffNumber}>
        {figure}
      </TextStyles.CalloutM>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(2), marginRight: rem(4) },
});
