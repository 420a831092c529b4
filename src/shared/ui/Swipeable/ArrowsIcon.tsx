import { Path, type SvgProps } from 'react-native-svg';
import { Colors } from '../../design/Colors';
import { ScalableSvg } from '../ScalableSvg';

const stroke = {
  stroke: Colors.white,
  strokeWidth: 3.6,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/** The arrows of a knob that can't be swiped; drawn pointing down. */
export const ArrowsIcon = (props: SvgProps) => (
  <ScalableSvg size={[60, 60]} fill="none" opacity={0.3} {...props}>
    <Path d="M37 18L30 24.372L23 18" opacity={0.3} {...stroke} />
    <Path d="M37 26.628L30 33L23 26.628" {...stroke} />
  </ScalableSvg>
);
