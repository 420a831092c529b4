/*
 * Draws a ringed letter i on a 24 by 24 grid in one colour; a `size` among the caller's props
 * replaces the default.
 */
import { Circle, Path, type SvgProps } from 'react-native-svg';
import { ScalableSvg } from './ScalableSvg';

export const InformationIcon = ({ fillColor = '#FFF', ...props }: SvgProps & { fillColor?: string }) => (
  <ScalableSvg size={[24, 24]} {...props}>
    <Circle cx={12} cy={12} r={10} fill="none" stroke={fillColor} strokeWidth={1.8} />
    <Circle cx={12} cy={7.6} r={1.25} fill={fillColor} />
    <Path d="M12 11.3V16.7" stroke={fillColor} strokeWidth={2} strokeLinecap="round" />
  </ScalableSvg>
);
