import { Path, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { general } from 'src/shared/testIds';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

/** Lines of text. */
export const TextIcon = (props: SvgProps) => (
  <ScalableSvg size={[16, 16]} testID={general.textIcon} {...props}>
    <Path
      d="M3.53 4.53H11M3.53 8H13.1M3.8 11.47H9.1"
      fill="none"
      stroke={Colors.white}
      strokeWidth={1.07}
      strokeLinecap="round"
    />
  </ScalableSvg>
);
