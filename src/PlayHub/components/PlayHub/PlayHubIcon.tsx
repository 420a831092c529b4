/*
 * Draws the hub's icon as a gradient disc with two rows of white tiles. Both rows run from 9.5 to
 * 23.5 with a gap of 1.5, so a change to one tile's width has to be made up by its neighbour.
 */
import { useId } from 'react';
import { Circle, Defs, LinearGradient, Rect, Stop, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

/** A narrow and a wide tile above, a wide and a narrow one below. */
const tiles = [
  { x: 9.5, y: 9, width: 5 },
  { x: 16, y: 9, width: 7.5 },
  { x: 9.5, y: 16.75, width: 7.5 },
  { x: 18.5, y: 16.75, width: 5 },
];

export function PlayHubIcon(props: SvgProps) {
  // The disc finds its gradient by this id, so it has to differ between icons that are mounted
  // together.
  const id = useId();
  return (
    <ScalableSvg size={[33, 32]} {...props}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="rgb(255, 13, 117)" />
          <Stop offset="1" stopColor="hsl(334, 100%, 67%)" />
        </LinearGradient>
      </Defs>
      <Circle cx={16.5} cy={16} r={16} fill={`url(#${id})`} />
      {tiles.map((tile) => (
        <Rect key={`${tile.x}-${tile.y}`} {...tile} height={6.25} rx={1.8} fill={Colors.white} />
      ))}
    </ScalableSvg>
  );
}
