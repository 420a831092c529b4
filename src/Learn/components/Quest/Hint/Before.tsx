/*
 * Lays a caption and an amount over an SVG outline that ends in an arrow. The outline fills a
 * layer of its own, so the mirrored style touches the drawing and not the text. Both layers work
 * from the same width, which Caution calculates, and from the fixed BOX_HEIGHT.
 */
import { useId } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { mirrored } from 'libs/design-kit/mirrored';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';
import { BOX_HEIGHT, boxLook, type RewardBoxProps } from './rewardBox';

/**
 * The skeleton ::.## keeps at most two decimals and no trailing zeros: 2.5 stays 2.5, and 3 stays
 * 3.
 */
const messages = {
  before: { id: 'Learn.components.Quest.Hint.Before.before', defaultMessage: 'Initial reward' },
  amount: {
    id: 'Learn.components.Quest.Hint.Before.amount',
    defaultMessage: '{amount, number, ::.##} {currency}',
  },
};

/**
 * In design units. The outline, the text's end padding and the split of widths in Caution all
 * depend on it.
 */
export const ARROW_LENGTH = 25;

/** The reward without hints, in a box whose arrow points to the one with hints. */
export const Before = ({
  width,
  amount,
  currency,
  style,
}: RewardBoxProps & { style?: StyleProp<ViewStyle> }) => (
  <View style={[{ width: rem(width), height: rem(BOX_HEIGHT) }, style]}>
    <View style={[StyleSheet.absoluteFill, mirrored]}>
      <ArrowBox width={width} />
    </View>
    <View style={[boxLook.content, styles.besideArrow]}>
      <TextStyles.Footnote style={styles.caption}>
        <FormattedMessage {...messages.before} />
      </TextStyles.Footnote>
      <FittedLine as={TextStyles.TitleM} style={styles.amount}>
        <FormattedMessage {...messages.amount} values={{ amount, currency }} />
      </FittedLine>
    </View>
  </View>
);

/**
 * Needs a width of at least 50: the top line runs from 13 to edge - 12, and would turn back on
 * itself below that.
 */
function ArrowBox({ width }: { width: number }) {
  // Gradients are found by id, so each instance needs its own pair.
  const [fill, stroke] = [useId(), useId()];
  // With a width of 200, the straight side stands at 175 and the tip at 199, level with 39, half
  // the height of 78.
  const edge = width - ARROW_LENGTH;
  const bottom = BOX_HEIGHT - 1;
  return (
    <ScalableSvg size={[width, BOX_HEIGHT]}>
      <Defs>
        {[
          { id: fill, color: '#1E122D' },
          { id: stroke, color: Colors.white },
        ].map(({ id, color }) => (
          <LinearGradient key={id} id={id} gradientUnits="userSpaceOnUse" x1={177} y1={0} x2={1} y2={0}>
            <Stop offset={0} stopColor={color} />
            <Stop offset={1} stopColor={color} stopOpacity={0} />
          </LinearGradient>
        ))}
      </Defs>
      <Path
        d={`M13 1H${edge - 12}Q${edge} 1 ${edge} 13V24L${width - 1} 39L${edge} 54V${bottom - 12}Q${edge} ${bottom} ${edge - 12} ${bottom}H13Q1 ${bottom} 1 ${bottom - 12}V13Q1 1 13 1Z`}
        fill={`url(#${fill})`}
        stroke={`url(#${stroke})`}
        strokeLinejoin="round"
      />
    </ScalableSvg>
  );
}

const styles = StyleSheet.create({
  besideArrow: { flex: 1, paddingEnd: rem(ARROW_LENGTH) },
  caption: { color: Colors.white60 },
  amount: { color: Colors.white80 },
});
