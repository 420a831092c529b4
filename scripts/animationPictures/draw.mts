/**
 * Draws the pictures of the animations into assets/lottie: "npx tsx scripts/animationPictures/draw.mts".
 * Names of folders after it limit the work to them. Needs Chromium.
 */
import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import sharp, { type Sharp } from 'sharp';
import { GIFT } from '../pictures/kit/giftShader';

import { DUST } from './dust';
import { HAND } from './hand';
import { LEGS } from './legs';
import { LOADER_FRAMES, LOADER_SHADER, poseLoader } from './loader';
import { openRenderer, type Uniforms } from './openRenderer';
import { EMBLEM, FLASH, GLOW, HAZE, MARK, RAYS } from './result';
import { TILE } from './tile';

/**
 * The loop at the end renders "shader" with "uniforms", passes the result through "finish" if
 * there is one, then encodes it as WebP.
 */
interface Picture {
  /**
   * Name without extension. The index uses it as the name of an import too, so it must be a valid
   * identifier and unique in its folder.
   */
  file: string;
  size: [width: number, height: number];
  shader: string;
  uniforms: Uniforms;
  quality?: number;
  alphaQuality?: number;
  finish?: (picture: Sharp) => Promise<Sharp>;
}

/** Drawn for another folder, or by scripts/pictures. */
interface Borrowed {
  file: string;
  /**
   * Path without extension, as seen from the folder's index.ts. Nothing is drawn for it, so the
   * picture has to be put there by whoever draws it.
   */
  sameAs: string;
}

/** What a thing's shadow leaves of it. */
async function toShadow(picture: Sharp) {
  // The picture's own colours are dropped. Its opacity, blurred, becomes the opacity of a plain
  // dark picture of the same size.
  const { data, info } = await picture
    .extractChannel('alpha')
    .blur(14)
    .raw()
    .toBuffer({ resolveWithObject: true });
  const { width, height } = info;
  // A fourth channel joined to red, green and blue counts as opacity. The raw bytes have no
  // header, so their size and channel count must be told again.
  return sharp({ create: { width, height, channels: 3, background: '#14062E' } }).joinChannel(data, {
    raw: { width, height, channels: 1 },
  });
}

/**
 * Red, green and blue from 0 to 1. FLASH and RAYS both run from warm in the middle to cold further
 * out.
 */
const SUCCESS = { warm: [0.55, 1, 0.8], cold: [0.1, 0.75, 0.95] };
const FAILURE = { warm: [1, 0.5, 0.4], cold: [0.95, 0.05, 0.3] };
/**
 * With all angles zero the coin faces the viewer. A radius of 0.47 heights is 286 of 609 pixels,
 * which leaves 18 above and below. MARK needs this pose: it looks up the sign by screen position
 * and does not turn it.
 */
const FACING = { turn: [0, 0, 0], place: [0, 0, 0.47], samples: 4 };

/** Reaches in from beyond the screen's edge, which would cut a thumb off. */
const FINGER = { place: [-0.024, 0.047, 0.97], tucked: 1 };
const GIFT_LIGHT = { warm: [0.55, 0.48, 0.53], cold: [0.6, 0.27, 0.48] };
/**
 * Both pieces of the gift share these angles; only "place" and "piece" differ between them.
 */
const GIFT_POSE = { turn: [0.36, 0.6, -0.06], samples: 4 };
/**
 * The seed shifts the noise, so the two clouds differ in shape and not just in colour.
 */
const PINK_DUST = { seed: 1.3, warm: [1, 0.1, 0.5], cold: [0.35, 0.1, 0.95] };
const VIOLET_DUST = { seed: 7.7, warm: [0.75, 0.15, 0.95], cold: [0.15, 0.15, 0.8] };
/**
 * The height is the width rounded up to a full hundred: 1399 gives 1399 by 1400, and 1500 stays
 * square.
 */
const dust = (file: string, width: number, uniforms: Uniforms): Picture => ({
  file,
  size: [width, Math.ceil(width / 100) * 100],
  shader: DUST,
  uniforms,
  quality: 60,
  alphaQuality: 60,
});

/**
 * The tiles share size and pose and differ only in their two colours, so one can take another's
 * place without a jump.
 */
const tile = (file: string, bright: number[], deep: number[]): Picture => ({
  file,
  size: [570, 704],
  shader: TILE,
  uniforms: { turn: [-0.75, 0, 0], place: [0, 0, 0.47], bright, deep, emblem: 4, samples: 4 },
});

/**
 * Keys are folders in assets/lottie and the names that the command line takes. Order counts where
 * pictures share a shader, because a uniform that one leaves out keeps the value set before. The
 * floating coins name no emblem and get 0, the token's sign, as they come before the pictures that
 * set 2 and 3 for EMBLEM.
 */
const folders: Record<string, (Picture | Borrowed)[]> = {
  roziv_loader: Array.from({ length: LOADER_FRAMES }, (_, frame) => ({
    file: `im_${String(frame).padStart(2, '0')}`,
    size: [300, 300],
    shader: LOADER_SHADER,
    uniforms: { ...poseLoader(frame), samples: 4 },
    quality: 72,
    alphaQuality: 80,
  })),
  floating_coins: [
    {
      file: 'coin_1',
      size: [663, 628],
      shader: EMBLEM,
      uniforms: { turn: [-0.42, -0.5, -0.22], place: [-0.035, -0.045, 0.415], samples: 4 },
    },
    {
      file: 'coin_2',
      size: [291, 306],
      shader: EMBLEM,
      uniforms: { turn: [0.3, 0.5, 0.28], place: [0, 0, 0.44], samples: 4 },
    },
  ],
  roziv: [
    { file: 'img_0_success', size: [650, 609], shader: MARK, uniforms: { ...FACING, emblem: 0 } },
    { file: 'img_0_failure', size: [650, 609], shader: MARK, uniforms: { ...FACING, emblem: 1 } },
    { file: 'img_1_success', size: [650, 609], shader: EMBLEM, uniforms: { ...FACING, emblem: 2 } },
    { file: 'img_2_success', size: [1016, 1263], shader: FLASH, uniforms: SUCCESS },
    { file: 'img_2_failure', size: [973, 860], shader: RAYS, uniforms: FAILURE },
    { file: 'img_3_success', size: [973, 860], shader: RAYS, uniforms: SUCCESS },
    {
      file: 'img_3_failure',
      size: [703, 1019],
      shader: GLOW,
      uniforms: { warm: [1, 0.05, 0.03], cold: [1, 0, 0.25] },
    },
    {
      file: 'img_4_success',
      size: [703, 1019],
      shader: GLOW,
      uniforms: { warm: [0, 1, 0.55], cold: [0, 0.9, 0.95] },
    },
    { file: 'img_5_success', size: [2071, 2214], shader: HAZE, uniforms: {} },
  ],
  bc_coins_flying: [
    {
      file: 'im_00',
      size: [833, 824],
      shader: EMBLEM,
      uniforms: { turn: [-0.3, -0.42, -0.1], place: [0, 0, 0.475], samples: 4, emblem: 3 },
    },
  ],
  tap_to_start: [
    { file: 'img_0', size: [554, 847], shader: HAND, uniforms: { ...FINGER, samples: 4 } },
    { file: 'img_1', size: [508, 796], shader: HAND, uniforms: { ...FINGER, samples: 1 }, finish: toShadow },
    tile('img_2', [1, 0.15, 0.6], [0.2, 0.02, 0.5]),
    {
      file: 'img_3',
      size: [1326, 643],
      shader: FLASH,
      uniforms: { warm: [1, 0.6, 0.85], cold: [0.75, 0.1, 0.8] },
    },
  ],
  hero_gameplay: [
    { file: 'road', sameAs: './road' },
    {
      file: 'hand',
      size: [800, 1000],
      shader: HAND,
      uniforms: { place: [0, 0, 1.11], tucked: 0, samples: 3 },
    },
    { file: 'tile', sameAs: '../tap_to_start/img_2' },
    tile('tile_hit', [0.25, 1, 0.72], [0.0, 0.3, 0.5]),
  ],
  common_box: [
    {
      file: 'img_2',
      size: [544, 289],
      shader: GIFT,
      uniforms: { ...GIFT_POSE, place: [0, -0.159, 0.385], piece: 1 },
    },
    {
      file: 'img_6',
      size: [544, 371],
      shader: GIFT,
      uniforms: { ...GIFT_POSE, place: [0, 0.1057, 0.385], piece: 2 },
    },
    { file: 'rays', size: [960, 960], shader: RAYS, uniforms: GIFT_LIGHT },
    dust('img_9', 1500, PINK_DUST),
    dust('img_10', 1399, VIOLET_DUST),
  ],
  level_up_reveal: [
    { file: 'img_4', sameAs: '../common_box/img_9' },
    { file: 'img_5', sameAs: '../common_box/img_10' },
    { file: 'rays', sameAs: '../common_box/rays' },
    { file: 'img_6', size: [437, 800], shader: LEGS, uniforms: { stance: 2, samples: 3 } },
  ],
};

/** Lists a folder's pictures for the bundler. */
const writeIndex = (folder: string, pictures: (Picture | Borrowed)[]) => {
  const names = pictures.map(({ file }) => file);
  const imports = pictures.map((picture) => {
    // A borrowed picture keeps its own name and takes the other's path: img_4 of level_up_reveal
    // is imported from '../common_box/img_9.webp'.
    const path = 'sameAs' in picture ? picture.sameAs : `./${picture.file}`;
    return `import ${picture.file} from '${path}.webp';`;
  });
  // Keys carry the extension, while the imported names cannot.
  const entries = names.map((name) => `  '${name}.webp': ${name},`);
  const lines = [
    '// Written by scripts/animationPictures.',
    ...imports,
    '',
    'export const images = {',
    ...entries,
    '};',
  ];
  return writeFile(join(folder, 'index.ts'), `${lines.join('\n')}\n`);
};

/**
 * The first two arguments are Node and this script. If no names follow, all folders are drawn.
 */
const wanted = process.argv.slice(2);
/**
 * One renderer serves all pictures, so a shader that many share, such as the loader's, is compiled
 * once.
 */
const renderer = await openRenderer();
for (const [name, pictures] of Object.entries(folders)) {
  if (wanted.length && !wanted.includes(name)) continue;
  // Resolved from this script's place, so the directory it is started in does not matter.
  const folder = join(import.meta.dirname, '../../assets/lottie', name);
  await mkdir(folder, { recursive: true });
  for (const order of pictures) {
    // Skipped here, yet still listed in the index below.
    if ('sameAs' in order) continue;
    const { file, size, shader, uniforms, quality = 82, alphaQuality = 85 } = order;
    const { finish = async (picture: Sharp) => picture } = order;
    const [width, height] = size;
    // One picture at a time, since the page has a single canvas. What comes back is bare bytes,
    // four to a pixel, so sharp needs the size and channels.
    const pixels = await renderer.render(shader, width, height, uniforms);
    await (
      await finish(sharp(pixels, { raw: { width, height, channels: 4 } }))
    )
      .webp({ quality, alphaQuality, effort: 6 })
      .toFile(join(folder, `${file}.webp`));
  }
  // Rewrites the whole index from the list, so changes made by hand in index.ts are lost.
  await writeIndex(folder, pictures);
}
await renderer.close();
