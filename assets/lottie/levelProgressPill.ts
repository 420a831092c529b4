/*
 * Animates a pill that jumps out of a bar, overshoots, rests and drops back, with sparks flying
 * off to both sides. The label, the pill's body and its glow are children of the guide 'motion',
 * so its position and scale keys move them as one. The sparks are placed directly in the document
 * and do not follow the pill. By frame 78 everything is gone, which leaves the last six frames
 * empty.
 */
import {
  createDocument,
  ellipse,
  fill,
  gradientFill,
  group,
  guide,
  keys,
  path,
  outline,
  rectangle,
  shapes,
  stroke,
  text,
  type Ease,
  type Layer,
  type Point,
} from './builder';

const [WIDTH, HEIGHT] = [686, 168];
const MIDDLE = WIDTH / 2;
/** The pill comes from the bar, stays at the top for a while, and returns. */
const [BAR, TOP] = [146, 56];

const SPRING: Ease = [0.2, 0, 0.2, 1];
const SETTLE: Ease = [0.4, 0, 0.4, 1];
/**
 * This ease ends at speed, so the pill plunges into the bar instead of slowing down above it.
 */
const SINK: Ease = [0.6, 0, 0.9, 0.6];

const star = outline('M0 -10C1 -2 2 -1 10 0C2 1 1 2 0 10C-1 2 -2 1 -10 0C-2 -1 -1 -2 0 -10Z');
/**
 * There are as many colours as there are start delays in spark, so sparks of one colour leave
 * together.
 */
const COLORS = ['#FFFFFF', '#FFC53D', '#FF9CCB', '#C9A6FF'];

/** Flies out of the pill as it springs up. */
function spark(index: number): Layer {
  // Even indexes fly left and odd ones right. The products and remainders below scatter the sparks
  // without chance, so the animation is the same each time it is built.
  const side = index % 2 ? 1 : -1;
  const reach = 74 + ((index * 37) % 88);
  // Sparks start 40 from the middle, inside the pill's half width of 64. For index 3 the reach is
  // 74 + 111 % 88 = 97 and the height 56 - 34 + 159 % 76 = 29, so it ends at [440, 29].
  const [from, to]: [Point, Point] = [
    [MIDDLE + side * 40, TOP],
    [MIDDLE + side * reach, TOP - 34 + ((index * 53) % 76)],
  ];
  // Delays of 10 to 13 frames let the pill rise first; every spark is gone by frame 47.
  const start = 10 + (index % 4);
  return shapes([path(star), fill(COLORS[index % COLORS.length]!)], {
    from: start,
    to: start + 34,
    position: keys([start, from, [0.1, 0.6, 0.4, 1]], [start + 34, to]),
    scale: keys([start, 0, SPRING], [start + 9, 60 + ((index * 29) % 70), SETTLE], [start + 34, 0]),
    rotation: keys([start, 0], [start + 34, side * 90]),
  });
}

/** A pill that springs out of the progress bar, tells what was gained, and sinks back into the bar. */
export const levelProgressPill = createDocument({
  name: 'level_progress_pill',
  size: [WIDTH, HEIGHT],
  rate: 60,
  frames: [0, 84],
  fonts: ['Inter-Black'],
  layers: [
    guide({
      name: 'motion',
      position: keys(
        [0, [MIDDLE, BAR], SPRING],
        [16, [MIDDLE, TOP - 8], SETTLE],
        [26, [MIDDLE, TOP], SETTLE],
        [62, [MIDDLE, TOP], SINK],
        [78, [MIDDLE, BAR]],
      ),
      scale: keys(
        [0, [30, 20], SPRING],
        [14, [94, 112], SETTLE],
        [24, [104, 95], SETTLE],
        [32, [100, 100], SETTLE],
        [62, [100, 100], SINK],
        [78, [40, 12]],
      ),
    }),
    text(
      '+1',
      { font: 'Inter-Black', size: 44, color: '#FFFFFF' },
      { name: 'Text (Number)', parent: 'motion', to: 78, position: [0, 16] },
    ),
    shapes(
      [
        group([rectangle([128, 66], 33), stroke('#FFFFFF', 2.5)], { opacity: 55 }),
        group([ellipse([84, 14], [0, -20]), fill('#FFFFFF', 22)]),
        group([
          rectangle([128, 66], 33),
          gradientFill({
            type: 'linear',
            from: [-50, -33],
            to: [50, 33],
            stops: [
              [0, '#FF5CA2'],
              [0.45, '#FF0D75'],
              [1, '#8A1FE0'],
            ],
          }),
        ]),
      ],
      { parent: 'motion', to: 78, opacity: keys([0, 0], [4, 100]) },
    ),
    shapes(
      [
        group(
          [
            ellipse([200, 200]),
            gradientFill({
              type: 'radial',
              from: [0, 0],
              to: [100, 0],
              stops: [
                [0, '#FF0D75', 0.8],
                [0.5, '#C01AD0', 0.3],
                [1, '#8A1FE0', 0],
              ],
            }),
          ],
          { scale: [125, 60] },
        ),
      ],
      { parent: 'motion', to: 78, opacity: keys([2, 0], [14, 100], [62, 100], [76, 0]) },
    ),
    ...Array.from({ length: 14 }, (_, index) => spark(index)),
  ],
});
