import { Path, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

/** An arrow that rises from the lower left and points to the right. */
export const ShareSvg = (props: SvgProps) => (
  <ScalableSvg size={[28, 24]} {...props}>
    <Path
      fill={Colors.white}
      d="M16.5 2.6C16.5 1.7 17.6 1.2 18.3 1.9L26.4 9.9C26.9 10.4 26.9 11.2 26.4 11.7L18.3 19.7C17.6 20.4 16.5 19.9 16.5 19V15C10.6 15 6.2 16.8 3.2 21.4C2.7 22.2 1.5 21.8 1.6 20.9C2.5 12.8 7.6 7.6 16.5 6.8Z"
    />
  </ScalableSvg>
);
