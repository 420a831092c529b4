import {
  createDocument,
  fill,
  keys,
  outline,
  path,
  shapes,
  SMOOTH,
  type Outline,
  type Point,
} from './builder';

// Its points are 1000 units from its centre.
const STAR =
  'M0 -1000C131 -512 512 -131 1000 0C512 131 131 512 0 1000C-131 512 -512 131 -1000 0C-512 -131 -131 -512 0 -1000Z';

/** Draws the points out and the sides in by a share of their distance. As an outline, it looks the same in every player. */
function puckered({ c, v, i, o }: Outline, share: number): Outline {
  const corners = v.map(([x, y]): Point => [x * (1 + share), y * (1 + share)]);
  const pulledIn = (handles: Point[]) =>
    handles.map(([dx, dy], index): Point => {
      const [x, y] = v[index]!;
      return [dx * (1 - share) - 2 * share * x, dy * (1 - share) - 2 * share * y];
    });
  return { c, v: corners, i: pulledIn(i), o: pulledIn(o) };
}

function sparkle(position: Point, radius: number, start: number, lastPucker: number) {
  const star = outline(STAR, radius / 1000);
  return shapes(
    [path(keys([start + 8, puckered(star, 0.1)], [start + 23, puckered(star, lastPucker)])), fill('#FFFCD8')],
    {
      position,
      scale: keys([start, 0, [0.167, 0, 0.833, 1]], [start + 8.008, 100, SMOOTH], [start + 22.985, 0]),
    },
  );
}

/** Three sparkles pop up and shrink away, the larger two growing spiky. */
export const rewardPromo = createDocument({
  name: 'reward_promo',
  size: [250, 250],
  rate: 24,
  frames: [0, 28],
  layers: [
    sparkle([96.6, 127.1], 9.686, 0, 0.1),
    sparkle([112.9, 150.5], 15.769, 4, 0.8),
    sparkle([141.4, 115.3], 32.599, 0, 0.8),
  ],
});
