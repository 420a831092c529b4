/*
 * Draws two overlapping rounded sheets in white on a 20 by 20 canvas; the caller's props come last
 * and can override the size.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

export const CopyIcon = (props: SvgProps) => (
  <ScalableSvg size={[20, 20]} {...props}>
    <Path
      fill={Colors.white}
      d="M4 6h7a3 3 0 0 1 3 3v7a3 3 0 0 1-3 3H4a3 3 0 0 1-3-3V9a3 3 0 0 1 3-3Zm2-1.6V4a3 3 0 0 1 3-3h7a3 3 0 0 1 3 3v7a3 3 0 0 1-3 3h-.4V9A4.6 4.6 0 0 0 11 4.4Z"
    />
  </ScalableSvg>
);
