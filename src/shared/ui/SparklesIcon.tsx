/*
 * Draws three four-pointed stars as one path, filled with a single colour.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from './ScalableSvg';

function sparkle(x: number, y: number, reach: number): string {
  // The curves' control points lie this close to the centre, which pulls the sides inwards: 0.96
  // on each axis for a reach of 6.
  const bend = reach * 0.16;
  return (
    `M${x} ${y - reach}Q${x + bend} ${y - bend} ${x + reach} ${y}Q${x + bend} ${y + bend} ${x} ${y + reach}` +
    `Q${x - bend} ${y + bend} ${x - reach} ${y}Q${x - bend} ${y - bend} ${x} ${y - reach}Z`
  );
}

const sparkles = sparkle(11, 10, 6) + sparkle(3.5, 6, 3.5) + sparkle(8, 2.2, 2.2);

export const SparklesIcon = ({ fill = Colors.darkBlue, ...props }: SvgProps) => (
  <ScalableSvg size={[17, 16]} {...props}>
    <Path d={sparkles} fill={fill} />
  </ScalableSvg>
);
