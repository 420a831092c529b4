/*
 * Draws the still lines of the chart: the value axis at the plot's right edge, the fainter
 * baseline and a grid line for each slot.
 */
import { Line, Path } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import type { Slots } from './BarData';

export const Axises = ({ width, height }: { width: number; height: number }) => (
  <>
    <Line x1={width} y1={0} x2={width} y2={height} stroke={Colors.white} strokeWidth={1} />
    <Line
      x1={0}
      y1={height}
      x2={width}
      y2={height}
      stroke={Colors.white}
      strokeOpacity={0.3}
      strokeWidth={2}
    />
  </>
);

/** One line where each bar's slot begins. */
export function VerticalGrids({
  numbers,
  barWidth,
  barSpacing,
  height,
}: Slots & { numbers: number; height: number }) {
  // Starting at 1 keeps the first stroke, 1 wide, inside the canvas. Slots of 20 give lines at 1,
  // 21 and 41; the plot's right end gets none, as the axis stands there.
  const lines = Array.from(
    { length: numbers },
    (_, index) => `M${1 + index * (barWidth + barSpacing)} 0V${height}`,
  );
  return <Path d={lines.join('')} stroke={Colors.white} strokeOpacity={0.1} strokeWidth={1} />;
}
