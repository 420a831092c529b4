/*
 * Draws two round heading icons with the same jar outline on a pink disc and a different filling.
 * Badge paints the disc and the outline, then puts its children in a white group, so a filling
 * needs no colour of its own.
 */
import { useId } from 'react';
import { Circle, Defs, G, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';
import { tokenSign } from 'libs/design-kit/icons/signs';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

const JAR =
  'M12.5 7.5H19.5M13.5 10.5H18.5Q23 10.5 23 15V20Q23 24.5 18.5 24.5H13.5Q9 24.5 9 20V15Q9 10.5 13.5 10.5Z';
const FILLING = 'M11 17.4Q13.5 15.6 16 17T21 16.6V20Q21 22.5 18.5 22.5H13.5Q11 22.5 11 20Z';

function Badge({ children, ...props }: SvgProps) {
  // On the web, gradient ids are looked up across the whole page, so each badge needs its own for
  // several to be drawn together.
  const id = useId();
  return (
    <ScalableSvg size={[32, 32]} {...props}>
      <Defs>
        <LinearGradient id={id} x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor="#FF5FA6" />
          <Stop offset={1} stopColor="#D9036B" />
        </LinearGradient>
      </Defs>
      <Circle cx={16} cy={16} r={16} fill={`url(#${id})`} />
      <Path d={JAR} fill="none" stroke={Colors.white} strokeWidth={1.7} strokeLinecap="round" />
      <G fill={Colors.white}>{children}</G>
    </ScalableSvg>
  );
}

export const JarIcon = (props: SvgProps) => (
  <Badge {...props}>
    <Path d={tokenSign.path} transform="translate(13.3 14) scale(0.07)" />
  </Badge>
);

export const GrowIcon = (props: SvgProps) => (
  <Badge {...props}>
    <Path d={FILLING} />
  </Badge>
);
