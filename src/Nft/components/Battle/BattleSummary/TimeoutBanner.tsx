/*
 * Shows a stopwatch and a short message on a plate with its own outline. The outline is an SVG
 * path and needs its size in numbers, so the row is laid out first, onLayout reports the size, and
 * the plate is drawn in a later render. The plate is placed absolutely and adds nothing to the
 * size it is measured from.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import Animated from 'react-native-reanimated';
import { Colors, Icon, IconSize, IconType, rem, TextStyles } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';

const messages = {
  body: {
    id: 'Nft.components.Battle.BattleSummary.TimeoutBanner.body',
    defaultMessage: 'Did not finish the battle in time',
  },
};

/** Two corners are round, the other two cut off. */
const getOutline = (w: number, h: number) =>
  `M0 8Q0 0 8 0H${w - 12.5}Q${w - 9.5} 0 ${w - 7.5} 2.5L${w - 2.5} 9Q${w} 11.5 ${w} 14.5` +
  `V${h - 8}Q${w} ${h} ${w - 8} ${h}H12.5Q9.5 ${h} 7.5 ${h - 2.5}L2.5 ${h - 9}Q0 ${h - 11.5} 0 ${h - 14.5}Z`;

/** Lies over the card of a player who ran too late, or not at all. */
export function TimeoutBanner() {
  const [{ width, height }, onLayout] = useOnLayout();
  // Rounding down keeps the path inside the box: 150.7 by 40.2 becomes 150 by 40. While either
  // side is 0 there is no plate, as getOutline would arrive at negative coordinates such as 0 -
  // 12.5.
  const [w, h] = [Math.floor(width), Math.floor(height)];
  return (
    <Animated.View onLayout={onLayout} style={styles.banner}>
      {w > 0 && h > 0 && (
        <Svg width={w} height={h} style={StyleSheet.absoluteFill}>
          <Path
            d={getOutline(w, h)}
            fill="rgb(111, 120, 138)"
            fillOpacity={0.85}
            stroke={Colors.white5}
            strokeWidth={2}
          />
        </Svg>
      )}
      <View>
        <Icon type={IconType.STOPWATCH} size={IconSize.SMALL} color={Colors.white} />
      </View>
      <TextStyles.Footnote style={styles.text}>
        <FormattedMessage {...messages.body} />
      </TextStyles.Footnote>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    paddingVertical: rem(10),
    paddingHorizontal: rem(12),
  },
  text: { flex: 1, color: Colors.white },
});
