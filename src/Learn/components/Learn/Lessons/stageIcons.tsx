/*
 * Draws the icons for the steps of a course: a hexagon as the ground, with a book or a lock to lie
 * on it. Colours that fade are SVG gradients, which shapes refer to by id, so the icons with
 * gradients make their own ids on each mount.
 */
import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

/**
 * Six sides with rounded corners. It runs from 1 to 22 across a width of 23, which leaves room for
 * the half of the border that falls outside the path.
 */
const HEXAGON =
  'M10 1.2Q11.5 .4 13 1.2L20.6 5.6Q22 6.5 22 8V17Q22 18.5 20.6 19.4L13 23.8Q11.5 24.6 10 23.8L2.4 19.4Q1 18.5 1 17V8Q1 6.5 2.4 5.6Z';

/** The ground of a course's step. */
export function HexagonIcon({ isActive }: { isActive: boolean }) {
  // Several hexagons are on screen at once. Ids of their own keep an inactive one from picking up
  // the gradient of an active one.
  const [fill, stroke] = [useId(), useId()];
  // The first of each pair fills the shape and the second draws its border. Both run from top to
  // bottom.
  const [inside, edge] = isActive
    ? [fadeIn('rgb(34, 7, 44)'), { from: 'rgb(203, 162, 114)', to: 'rgb(224, 146, 38)', start: 0, end: 1 }]
    : [fadeIn('rgb(0, 20, 48)', 0.1, 0.3), fadeIn(Colors.white, 0.3, 0.3)];
  return (
    <ScalableSvg size={[23, 25]}>
      <Defs>
        {[
          { id: fill, ...inside },
          { id: stroke, ...edge },
        ].map(({ id, from, to, start, end }) => (
          <LinearGradient key={id} id={id} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor={from} stopOpacity={start} />
            <Stop offset={1} stopColor={to} stopOpacity={end} />
          </LinearGradient>
        ))}
      </Defs>
      <Path d={HEXAGON} fill={`url(#${fill})`} stroke={`url(#${stroke})`} />
    </ScalableSvg>
  );
}

/**
 * A gradient of one colour in which only the opacity changes, by default from clear to solid.
 * Equal ends, as with 0.3 and 0.3 above, give an even tint.
 */
const fadeIn = (color: string, start = 0, end = 1) => ({ from: color, to: color, start, end });

export function BookIcon() {
  const gold = useId();
  return (
    <ScalableSvg size={[12, 12]}>
      <Defs>
        <LinearGradient id={gold} x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor="#FFC977" />
          <Stop offset={1} stopColor="#DA7F02" />
        </LinearGradient>
      </Defs>
      <Path
        d="M3.4 .8H10V9.2H3.4A1 1 0 0 0 3.4 11.2H10M3.4 .8A1.4 1.4 0 0 0 2 2.2V10.2M7.6 .8V4.6L6.5 3.8L5.4 4.6V.8"
        fill="none"
        stroke={`url(#${gold})`}
        strokeWidth={1.1}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </ScalableSvg>
  );
}

/**
 * Needs no id, as it has no gradient: an outlined bow above a filled body.
 */
export const LockIcon = () => (
  <ScalableSvg size={[12, 12]} opacity={0.6}>
    <Path d="M3.7 5V3.5A2.3 2.3 0 0 1 8.3 3.5V5" fill="none" stroke={Colors.white} strokeWidth={1.2} />
    <Path d="M3 5H9A1 1 0 0 1 10 6V10A1 1 0 0 1 9 11H3A1 1 0 0 1 2 10V6A1 1 0 0 1 3 5Z" fill={Colors.white} />
  </ScalableSvg>
);
