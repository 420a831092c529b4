import { useId } from 'react';
import { Circle, Defs, LinearGradient, Stop, type SvgProps } from 'react-native-svg';
import { pinkGradient } from 'src/shared/design';
import { ScalableSvg } from './ScalableSvg';

/** The ground of the icon in a tab's heading. Its children draw on 32 by 32. */
export function PinkDisc({ children, ...props }: SvgProps) {
  const id = useId();
  return (
    <ScalableSvg size={[32, 32]} {...props}>
      <Defs>
        <LinearGradient id={id} x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor={pinkGradient[0]} />
          <Stop offset={1} stopColor={pinkGradient[1]} />
        </LinearGradient>
      </Defs>
      <Circle cx={16} cy={16} r={16} fill={`url(#${id})`} />
      {children}
    </ScalableSvg>
  );
}
