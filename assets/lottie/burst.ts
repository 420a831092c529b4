import {
  ellipse,
  fill,
  gradientFill,
  keys,
  outline,
  path,
  picture,
  pictureAsset,
  shapes,
  type Ease,
  type Layer,
  type Point,
  type Pose,
} from './builder';
import { createDice, pick } from './dice';

const BURST: Ease = [0.1, 0.7, 0.4, 1];
const COLORS = ['#FFFFFF', '#FFE9A8', '#FFC2DE', '#D9B8FF'];
const STAR = outline('M0 -10C1 -2 2 -1 10 0C2 1 1 2 0 10C-1 2 -2 1 -10 0C-2 -1 -1 -2 0 -10Z');

type Options = Pose & Pick<Layer, 'from' | 'to'>;

/** Light that fades from its middle to its rim. */
export const light = (radius: number, colors: [string, string, string], options: Options) =>
  shapes(
    [
      ellipse([2 * radius, 2 * radius]),
      gradientFill({
        type: 'radial',
        from: [0, 0],
        to: [radius, 0],
        stops: [
          [0, colors[0], 1],
          [0.45, colors[1], 0.55],
          [1, colors[2], 0],
        ],
      }),
    ],
    options,
  );

/** What `rays` draw, from a folder of pictures. */
export const raysPicture = (folder: string) => pictureAsset('rays', folder, 'rays.webp', [960, 960]);

/** Soft shafts of light that turn, some against the others: they brighten and fade where they meet. */
export const rays = (options: Options, [start, end]: Point): Layer[] =>
  [28, -20].map((turn) =>
    picture('rays', {
      ...options,
      from: start,
      anchor: [480, 480],
      rotation: keys([start, turn], [end, 2 * turn]),
    }),
  );

interface Sparks {
  count: number;
  middle: Point;
  /** Frame of the burst, and until when the last sparks glow. */
  start: number;
  end: number;
  /** How far they fly to the sides, and up. */
  reach: Point;
}

/** Stars that burst out and go out one after another. */
export function sparks({ count, middle: [x, y], start, end, reach }: Sparks): Layer[] {
  const dice = createDice(count);
  return Array.from({ length: count }, () => {
    const angle = dice(0, 2 * Math.PI);
    const far = dice(0.3, 1);
    const gone = dice(start + (end - start) * 0.55, end);
    const size = dice(90, 330);
    return shapes([path(STAR), fill(pick(COLORS, dice))], {
      from: start,
      to: Math.ceil(gone),
      position: keys(
        [start, [x, y], BURST],
        [end, [x + Math.cos(angle) * far * reach[0], y + Math.sin(angle) * far * reach[1]]],
      ),
      rotation: keys([start, 0], [end, dice(-120, 120)]),
      scale: keys([start, 0, BURST], [start + 14, size], [gone, 0]),
    });
  });
}
