/*
 * Draws a translucent card behind its parent's content, with a notch in the upper edge that is
 * sized from another element's layout. The view measures itself first, and a path is worked out
 * once its width is above zero. That path starts as a list of corner points, which are then joined
 * with rounded corners. The outline is used twice: filled with a gradient, and moved in by one
 * unit as a thin stroke.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';

const CORNER = 20;

type Point = readonly [x: number, y: number];

/**
 * A share of 0 gives the first point, 1 the second and 0.5 the middle between them.
 */
const between = ([x1, y1]: Point, [x2, y2]: Point, share: number): Point => [
  x1 + (x2 - x1) * share,
  y1 + (y2 - y1) * share,
];

/** A polygon with rounded corners. Those next to a short side are less round. */
function getRoundedPath(points: readonly Point[]): string {
  // Wraps around at both ends, so that the first and the last corner are neighbours: of 4 points,
  // index -1 gives the one at 3 and index 4 the one at 0.
  const at = (index: number) => points[(index + points.length) % points.length]!;
  // Each corner turns into a line that stops short of it and a quadratic curve with the corner as
  // its control point. The cut is at most half a side, so the curves at both ends of a short side
  // meet without crossing: a side of 30 is cut by 15, a share of 0.5. Two equal points have a
  // length of 0, and dividing by 1 instead keeps NaN out of the path.
  return `${points
    .map((corner, index) => {
      const [start, end] = [at(index - 1), at(index + 1)].map((neighbour) => {
        const length = Math.hypot(neighbour[0] - corner[0], neighbour[1] - corner[1]);
        return between(corner, neighbour, Math.min(CORNER, length / 2) / (length || 1));
      });
      return `${index === 0 ? 'M' : 'L'}${start!.join(' ')}Q${corner.join(' ')} ${end!.join(' ')}`;
    })
    .join('')}Z`;
}

interface Size {
  width: number;
  height: number;
}

/** The card's outline with a notch for the chip in its upper edge. */
function getOutline({ width, height }: Size, chip: Size, inset: number): string {
  // A chip 100 wide and 30 high gives, without an inset, a notch that is 130 wide at the top, 90
  // at the bottom and 20 deep.
  const notch = {
    top: (1.3 * chip.width) / 2 - inset,
    bottom: (0.9 * chip.width) / 2 + inset,
    depth: chip.height / 1.5 + inset,
  };
  // The notch sits in the middle of the card wherever the chip is, so the parent has to centre the
  // chip.
  const middle = width / 2;
  // The points run clockwise from the upper left. While the chip has no width its four points are
  // left out, which gives a plain rounded rectangle.
  return getRoundedPath([
    [inset, inset],
    ...(chip.width > 0
      ? ([
          [middle - notch.top, inset],
          [middle - notch.bottom, notch.depth],
          [middle + notch.bottom, notch.depth],
          [middle + notch.top, inset],
        ] as const)
      : []),
    [width - inset, inset],
    [width - inset, height - inset],
    [inset, height - inset],
  ]);
}

/** Fills the card, but for the place of the chip on its upper edge. */
export function AmountBackground({ buttonLayout }: { buttonLayout: Size }) {
  // The path finds its gradient by id, so every mounted background needs one of its own.
  const fill = useId();
  const [size, onLayout] = useOnLayout();
  return (
    <View onLayout={onLayout} style={styles.ground}>
      {size.width > 0 && (
        <Svg width={size.width} height={size.height}>
          <Defs>
            <LinearGradient id={fill}>
              <Stop offset={0} stopColor="#fff" stopOpacity={0.07} />
              <Stop offset={1} stopColor="#fff" stopOpacity={0.14} />
            </LinearGradient>
          </Defs>
          <Path d={getOutline(size, buttonLayout, 0)} fill={`url(#${fill})`} />
          <Path d={getOutline(size, buttonLayout, 1)} fill="none" stroke={Colors.white5} />
        </Svg>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ ground: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
