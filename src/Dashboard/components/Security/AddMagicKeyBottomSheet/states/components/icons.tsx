/*
 * Draws the vector icons of the flow. The key and recovery icons are single paths stroked by
 * PinkLine with a shared gradient, the tick goes through StrokedIcon, and the stars are filled
 * shapes computed by a small helper. The caller's props are spread last, so they override the
 * defaults set here.
 */
import { useId } from 'react';
import { LinearGradient } from 'react-native-svg';
import { Defs, Path, Stop, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';
import { StrokedIcon } from 'src/shared/ui/StrokedIcon';

/** A line in pink, lighter towards the top. */
function PinkLine({ path, ...props }: SvgProps & { path: string }) {
  // Gradients are referred to by id, so each icon instance gets its own; with a fixed one, several
  // icons on screen could clash over the same name.
  const id = useId();
  return (
    <ScalableSvg size={[28, 29]} {...props}>
      <Defs>
        <LinearGradient id={id} x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor="#F389B7" />
          <Stop offset={1} stopColor="#DC196C" />
        </LinearGradient>
      </Defs>
      <Path
        d={path}
        fill="none"
        stroke={`url(#${id})`}
        strokeWidth={2.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </ScalableSvg>
  );
}

export const KeyIcon = (props: SvgProps) => (
  <PinkLine
    path="M25 10a6.5 6.5 0 1 1-13 0 6.5 6.5 0 0 1 13 0ZM13.7 14.8 3 25.5M5.5 23l3 3M9.5 19l3 3"
    {...props}
  />
);

export const RecoverIcon = (props: SvgProps) => (
  <PinkLine path="M4.5 9.5A11 11 0 1 1 3.7 17.5M3.5 4v6h6M10.5 15l3 3 5.5-6" {...props} />
);

export const TickIcon = (props: SvgProps) => (
  <StrokedIcon size={[18, 16]} strokeWidth={2.4} color={Colors.white30} path="m2 8.5 5 5 9-11" {...props} />
);

/**
 * Builds a four-pointed star around (x, y) with its tips at distance r. Each of the four curves
 * runs from tip to tip with the centre as its control point, which pulls the sides inwards.
 */
const star = (x: number, y: number, r: number) =>
  `M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}Z`;

/**
 * The sizes are chosen to fill the 19 by 22 box exactly: the large star covers x 0 to 15 and y 7
 * to 22, the small one x 10 to 19 and y 0 to 9. Moving or enlarging either one needs a larger box.
 */
export const MagicKeyStarsIcon = (props: SvgProps) => (
  <ScalableSvg size={[19, 22]} {...props}>
    <Path d={star(7.5, 14.5, 7.5)} fill={Colors.white80} />
    <Path d={star(14.5, 4.5, 4.5)} fill={Colors.white} opacity={0.5} />
  </ScalableSvg>
);
