/*
 * Draws a white bird on a 17 by 16 canvas; the props are spread after the size, so a caller can
 * override it, while the fill of the path stays white.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

/** A bird, for the button that shares with others. */
const bird =
  'M16.3 3.2c-.6.3-1.2.5-1.9.5.7-.4 1.2-1 1.4-1.8-.6.4-1.3.6-2.1.8A3.3 3.3 0 0 0 8 5.7 9.4 9.4 0 0 1 1.200 2.200' +
  'a3.3 3.3 0 0 0 1 4.400c-.5 0-1-.2-1.500-.4 0 1.600 1.100 3 2.700 3.300-.5.1-1 .1-1.500 0 .4 1.300 1.600 2.300 3.100 2.300' +
  'A6.700 6.700 0 0 1 .1 13.200a9.400 9.400 0 0 0 14.500-8.400c.7-.4 1.200-1 1.700-1.600Z';

export const TwitterIcon = (props: SvgProps) => (
  <ScalableSvg size={[17, 16]} {...props}>
    <Path d={bird} fill="white" />
  </ScalableSvg>
);
