/*
 * Draws a pink star on a white disc in an 18 by 18 box; the props are spread last, so a caller can
 * override the size.
 */
import { Circle, Path, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

export const StarIcon = (props: SvgProps) => (
  <ScalableSvg size={[18, 18]} {...props}>
    <Circle cx={9} cy={9} r={9} fill={Colors.white} />
    <Path
      d="M9 3.4L10.6 7.1L14.6 7.5L11.6 10.1L12.5 14L9 12L5.5 14L6.4 10.1L3.4 7.5L7.4 7.1Z"
      fill="#ff0d75"
    />
  </ScalableSvg>
);
