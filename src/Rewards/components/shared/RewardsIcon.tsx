import { Path, type SvgProps } from 'react-native-svg';
import { glyphs } from 'libs/design-kit/icons/glyphs';
import { Colors } from 'src/shared/design';
import { PinkDisc } from 'src/shared/ui/PinkDisc';

export const RewardsIcon = (props: SvgProps) => (
  <PinkDisc {...props}>
    <Path d={glyphs.trophy.at(-1)} fill={Colors.white} transform="translate(7 7) scale(0.0703)" />
  </PinkDisc>
);
