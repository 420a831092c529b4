import { ellipse, fill, gradientFill, group, shapes, type Layer, type Point } from './builder';

const RADIUS = 72;
const circle = ellipse([2 * RADIUS, 2 * RADIUS]);

type Fade = (readonly [place: number, opacity: number])[];

/** A circle that grows clearer or denser from its middle outwards. */
const halo = (color: string, fade: Fade) =>
  gradientFill({
    type: 'radial',
    from: [0, 0],
    to: [RADIUS, 0],
    stops: fade.map(([place, opacity]) => [place, color, opacity] as const),
  });

type Place = Omit<Layer, 'content'>;

export const disc = (color: string, place: Place = {}): Layer => shapes([circle, fill(color)], place);

/** A ball of tinted glass. "clear" holds its opacities from the lower left to the upper right. */
export const glassBall = (color: string, clear: Point | readonly [number, number, number], place: Place) =>
  shapes(
    [
      group([
        circle,
        gradientFill({
          type: 'radial',
          from: [38.514, -27.159],
          to: [-13.909, 25.064],
          stops: [
            [0, '#FFF8DB', 0.5],
            [0.5, '#FFF8DB', 0.25],
            [1, '#FFF8DB', 0],
          ],
        }),
      ]),
      group([
        circle,
        gradientFill({
          type: 'linear',
          from: [-71.073, 72.707],
          to: [73.165, -71.821],
          stops: clear.map((opacity, index) => [index / 2, color, opacity] as const),
        }),
      ]),
    ],
    place,
  );

/** Light along the ball's inner edge. */
export const rimLight = (place: Place, bright = 0.91) =>
  shapes(
    [
      circle,
      halo('#FFFFFF', [
        [0, 0.01],
        [bright, 0.505],
        [1, 1],
      ]),
    ],
    { ...place, opacity: 14, matte: 'inside' },
  );

/** Light that the ball throws around itself. */
export const outerGlow = (color: string, place: Place) =>
  shapes(
    [
      circle,
      halo(color, [
        [0, 1],
        [0.4, 0.5],
        [1, 0],
      ]),
    ],
    { ...place, opacity: 50, matte: 'outside' },
  );
