import { useId } from 'react';
import { Circle, Defs, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';
import { glyphs } from 'libs/design-kit/icons/glyphs';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

export function RewardsIcon(props: SvgProps) {
  const id = useId();
  return (
    <ScalableSvg size={[32, 32]} {...props}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="1" x2="0.02" y2="0">
          <Stop offset={0} stopColor="rgb(255, 13, 117)" />
          <Stop offset={1} stopColor="hsl(334, 100%, 67%)" />
        </LinearGradient>
      </Defs>
      <Circle cx={16} cy={16} r={16} fill={`url(#${id})`} />
      <Path d={glyphs.trophy.at(-1)} fill={Colors.white} transform="translate(7 7) scale(0.0703)" />
    </ScalableSvg>
  );
}
