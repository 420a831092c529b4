import { FormattedNumber } from 'react-intl';
import { StyleSheet, Text, View, type LayoutChangeEvent } from 'react-native';
import Svg, { Text as SvgText } from 'react-native-svg';
import { TextStyles } from 'src/shared/design';
import { getBarLeft, type BarData, type Slots } from './BarData';

const FONT_SIZE = 12;
/** More labels than these would touch. */
const MOST_LABELS = 12;
/** How wide a letter is with some air, in font sizes. */
const LETTER_WIDTH = 0.7;
const SMALLEST_FONT_SIZE = 10;

interface YAxisProps {
  /** From the top down. */
  data: number[];
  height: number;
  onLayout: (event: LayoutChangeEvent) => void;
}

/** A column as wide as its longest label. */
export const YAxisLabels = ({ data, height, onLayout }: YAxisProps) => (
  <View style={[styles.column, { height }]} onLayout={onLayout}>
    {data.map((value, index) => (
      <Text key={index} allowFontScaling={false} style={styles.value}>
        <FormattedNumber value={Math.round(value)} />
      </Text>
    ))}
  </View>
);

export function XAxisLabels({ data, width, ...slots }: Slots & { data: readonly BarData[]; width: number }) {
  const isDense = data.length > MOST_LABELS;
  const letters = Math.max(...data.map(({ xAxis }) => xAxis.label.length));
  // Names of months would run into each other on a narrow phone, and in languages that don't shorten them.
  const fitting = (slots.barWidth + slots.barSpacing) / (letters * LETTER_WIDTH);
  const isCramped = !isDense && fitting < SMALLEST_FONT_SIZE;
  const fontSize = Math.min(FONT_SIZE, isDense || isCramped ? 2 * fitting : fitting);
  // Half of the first day's would be beyond the edge.
  const isLeftOut = (index: number) =>
    isDense
      ? index === 0 || index % 2 === new Date().getDate() % 2
      : isCramped && index % 2 === data.length % 2;
  return (
    <Svg width={width} height={18}>
      {data.map((bar, index) => {
        const { label, color, font } = bar.xAxis;
        const { fontFamily } = font === 'bold' ? TextStyles.MediumFont : TextStyles.RegularFont;
        return isLeftOut(index) ? null : (
          <SvgText
            key={index}
            x={getBarLeft(index, slots) + slots.barWidth / 2}
            y={14}
            textAnchor="middle"
            fill={color}
            fontFamily={fontFamily}
            fontSize={fontSize}
          >
            {label}
          </SvgText>
        );
      })}
    </Svg>
  );
}

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    top: 0,
    alignSelf: 'flex-end',
    justifyContent: 'space-between',
    minWidth: 30,
    paddingLeft: 4,
  },
  // With digits of one width the plot stays as wide from one period to the next.
  value: {
    ...TextStyles.RegularFont,
    fontVariant: ['tabular-nums'],
    fontSize: FONT_SIZE,
    lineHeight: 24,
    color: '#ffffffaa',
  },
});
