import { Path } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

export interface OptionIconProps {
  opacity?: number;
}

const Strokes = ({ d, width, opacity }: OptionIconProps & { d: string; width: number }) => (
  <ScalableSvg size={[17, 16]}>
    <Path
      d={d}
      fill="none"
      stroke={Colors.white}
      strokeWidth={width}
      strokeLinecap="round"
      opacity={opacity}
    />
  </ScalableSvg>
);

/** Two lines of words. @shared */
export const SeedPhraseIcon = (props: OptionIconProps) => (
  <Strokes {...props} d="M2 5.2h6.5M12.5 5.2H15M2 10.8h2.5M8.5 10.8H15" width={2.4} />
);

export const PrivateKeyIcon = (props: OptionIconProps) => (
  <Strokes {...props} d="M7.6 8a3.1 3.1 0 1 0-6.2 0 3.1 3.1 0 0 0 6.2 0h8M13.4 8v2.8" width={1.9} />
);
