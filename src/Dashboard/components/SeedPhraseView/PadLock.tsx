/*
 * Draws a white disc with a padlock cut out of it: `evenodd` leaves holes in the single path. The
 * caller's props come after `size` and so win over it.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

export const PadLock = (props: SvgProps) => (
  <ScalableSvg size={[64, 64]} {...props}>
    <Path
      fill={Colors.white}
      fillRule="evenodd"
      d="M32 0a32 32 0 1 0 0 64 32 32 0 0 0 0-64ZM22 28v-4a10 10 0 0 1 20 0v4a4 4 0 0 1 4 4v12a4 4 0 0 1-4 4H22a4 4 0 0 1-4-4V32a4 4 0 0 1 4-4Zm4 0h12v-4a6 6 0 0 0-12 0Zm4.5 10.6V42h3v-3.4a3 3 0 1 0-3 0Z"
    />
  </ScalableSvg>
);
