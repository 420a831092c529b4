import {
  LINEAR,
  SMOOTH,
  composition,
  compositionAsset,
  createDocument,
  guide,
  keys,
  outline,
  picture,
  pictureAsset,
  type Ease,
  type Layer,
  type Point,
} from './builder';

const CANVAS: Point = [600, 1066];
const PILE: Point = [1080, 1920];
const RATE = 60;
const RISEN: Point = [314.444, 566.667];
const JAR_FADE: Ease = [0.167, 0, 0.833, 1];

/** Across the pile's foot, seen upside down. */
const footBand = outline(
  'M121.7 1152L230 1138L350 1128L478 1126C640 1126 850 1150 1010 1170L1037.1 1279L121.7 1279Z',
);

/** What stands on the platform nods when something lands on it. */
const bounce = (start: number): Layer =>
  guide({
    name: 'bounce',
    parent: 'rise',
    anchor: [279, 274],
    position: keys([start, [260, 80], SMOOTH], [start + 10, [260, 109], SMOOTH], [start + 29, [260, 80]]),
    rotation: keys([start, 0, SMOOTH], [start + 10, -2, SMOOTH], [start + 29, 0]),
  });

const onPlatform = { parent: 'bounce', anchor: [540, 960], position: [-23, 115], scale: 65 } as const;

const reflection = {
  parent: 'pile',
  anchor: [540, 960],
  position: [550.62, 1400.526],
  scale: [100, -100],
  mask: footBand,
} as const;

const platform = (id: string, options: Partial<Layer> = {}): Layer =>
  picture(id, { parent: 'bounce', anchor: [513.5, 138], position: [0, 320], scale: 64, ...options });

/** The first coins drop, turning into their place. */
const firstHeap = (id: string): Layer =>
  picture(id, {
    anchor: [157, 246.5],
    position: keys([0, [392, 254], SMOOTH], [59, [392, 959]]),
    rotation: keys([0, 218, SMOOTH], [59, 0]),
    scale: keys([0, 43, SMOOTH], [59, 100]),
    opacity: keys([0, 0, SMOOTH], [59, 100]),
  });

/** From a frame of the pile on, more coins lie behind those that are there. */
const stage = (id: string, from: number, [width, height]: Point, position: Point): Layer =>
  picture(id, { from, anchor: [width / 2, height / 2], position });

const scene = (id: string, layers: Layer[]) => compositionAsset(id, [0, 300], layers);

/** A platform rises, and the first stake lands on it. */
export const battleJarPart1 = createDocument({
  name: 'bc_jar_part_1',
  size: CANVAS,
  rate: RATE,
  frames: [0, 61],
  assets: [
    pictureAsset('image_0', 'bc_jar_part_1', 'im_00.webp', [314, 493]),
    pictureAsset('image_1', 'bc_jar_part_1', 'im_01.webp', [609, 493]),
    pictureAsset('image_2', 'bc_jar_part_1', 'im_02.webp', [609, 493]),
    pictureAsset('image_3', 'bc_jar_part_1', 'im_03.webp', [617, 493]),
    pictureAsset('image_4', 'bc_jar_part_1', 'im_04.webp', [617, 493]),
    pictureAsset('image_5', 'bc_jar_part_1', 'im_05.webp', [1027, 276]),
    scene('comp_0', [
      guide({
        name: 'rise',
        position: keys([0, [314.444, 748.889], SMOOTH], [44, RISEN]),
        rotation: keys([0, -13, SMOOTH], [45, 0]),
        scale: 55.556,
      }),
      bounce(53),
      composition('comp_1', PILE, { name: 'pile', ...onPlatform, moment: keys([0, 0, LINEAR], [66, 1.133]) }),
      composition('comp_1', PILE, { ...reflection, opacity: 59 }),
      platform('image_5', { opacity: keys([0, 0, SMOOTH], [49, 100]) }),
    ]),
    scene('comp_1', [
      firstHeap('image_0'),
      stage('image_1', 59, [609, 493], [540, 960]),
      stage('image_2', 63, [609, 493], [540, 960]),
      stage('image_3', 65, [617, 493], [542, 960]),
      stage('image_4', 67, [617, 493], [542, 960]),
    ]),
  ],
  layers: [composition('comp_0', CANVAS, { stretch: 0.6 })],
});

/** The second stake fills the pile up, and a jar comes down over it. */
export const battleJarPart2 = createDocument({
  name: 'bc_jar_part_2',
  size: CANVAS,
  rate: RATE,
  frames: [35, 215],
  assets: [
    pictureAsset('image_0', 'bc_jar_part_2', 'im_00.webp', [896, 873]),
    pictureAsset('image_1', 'bc_jar_part_2', 'im_01.webp', [314, 493]),
    pictureAsset('image_2', 'bc_jar_part_2', 'im_02.webp', [617, 493]),
    pictureAsset('image_3', 'bc_jar_part_2', 'im_03.webp', [633, 493]),
    pictureAsset('image_4', 'bc_jar_part_2', 'im_04.webp', [633, 539]),
    pictureAsset('image_5', 'bc_jar_part_2', 'im_05.webp', [660, 613]),
    pictureAsset('image_6', 'bc_jar_part_2', 'im_06.webp', [660, 686]),
    pictureAsset('image_7', 'bc_jar_part_2', 'im_07.webp', [617, 493]),
    pictureAsset('image_8', 'bc_jar_part_2', 'im_08.webp', [1027, 276]),
    pictureAsset('image_9', 'bc_jar_part_2', 'im_09.webp', [1066, 1050]),
    scene('comp_0', [
      guide({ name: 'rise', position: RISEN, scale: 55.556 }),
      bounce(96),
      picture('image_0', {
        parent: 'bounce',
        anchor: [895, 823.5],
        scale: 64,
        position: keys(
          [69, [306, -211], SMOOTH, { to: [-16.667, 138.5], ti: [2.667, -78.5] }],
          [94, [290, 260]],
        ),
        rotation: keys([69, 26, SMOOTH], [103, 0]),
        opacity: keys([69, 0, JAR_FADE], [103, 100]),
      }),
      composition('comp_1', PILE, { ...onPlatform, to: 55, moment: 1.117 }),
      composition('comp_1', PILE, { name: 'pile', ...onPlatform, from: 55, start: -13 }),
      composition('comp_1', PILE, { ...reflection, start: -26 }),
      platform('image_8'),
      picture('image_9', {
        parent: 'bounce',
        anchor: [533, 525],
        position: [26.894, 35],
        scale: [83, 70],
        opacity: keys([87, 0, SMOOTH], [114, 100, SMOOTH], [196, 0]),
      }),
    ]),
    scene('comp_1', [
      firstHeap('image_1'),
      stage('image_2', 69, [617, 493], [543.5, 960]),
      stage('image_3', 71, [633, 493], [552, 960.5]),
      stage('image_4', 73, [633, 539], [549.5, 937.5]),
      stage('image_5', 75, [660, 613], [566, 900]),
      stage('image_6', 77, [660, 686], [565, 864]),
      stage('image_7', 1, [617, 493], [542, 960]),
    ]),
  ],
  layers: [composition('comp_0', CANVAS, {})],
});
