import { Path } from 'react-native-svg';
import { mirrored } from 'libs/design-kit/mirrored';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from '../ScalableSvg';

export const ArrowLeft = () => (
  <ScalableSvg size={[17, 12]} style={mirrored}>
    <Path
      d="M16 6H1M6 1L1 6L6 11"
      fill="none"
      stroke={Colors.white}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </ScalableSvg>
);
