/*
 * Draws an arrow to the upper right on a faint round ground, with `dark` changing the arrow's
 * colour only. The caller's style comes after `mirrored` and wins where both set the same
 * property.
 */
import { useId } from 'react';
import { Circle, Defs, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';
import { mirrored } from 'libs/design-kit/mirrored';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

export function ArrowRightUpIcon({ dark, style, ...props }: SvgProps & { dark?: boolean }) {
  // Each icon needs its own gradient id, because on the web ids are shared by the whole page and a
  // fixed one would clash.
  const gradient = useId();
  return (
    <ScalableSvg size={[32, 32]} style={[mirrored, style]} {...props}>
      <Defs>
        <LinearGradient id={gradient} x1={1} y1={0} x2={0} y2={0}>
          <Stop offset={0} stopColor={Colors.white} stopOpacity={0.15} />
          <Stop offset={1} stopColor={Colors.white} stopOpacity={0.1} />
        </LinearGradient>
      </Defs>
      <Circle cx={16} cy={16} r={16} fill={`url(#${gradient})`} />
      <Path
        d="M11.5 20.5L20.5 11.5M13 11.5H20.5V19"
        fill="none"
        stroke={dark ? Colors.darkPurple : Colors.white}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={16} cy={16} r={15.5} fill="none" stroke={Colors.white} strokeOpacity={0.05} />
    </ScalableSvg>
  );
}
