/**
 * Draws the pictures of the animations into assets/lottie: "npx tsx scripts/animationPictures/draw.mts".
 * Names of folders after it limit the work to them. Needs Chromium.
 */
import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import sharp from 'sharp';

import { COIN } from './coin';
import { LOADER_FRAMES, LOADER_SHADER, poseLoader } from './loader';
import { openRenderer, type Uniforms } from './openRenderer';
import { EMBLEM, FLASH, GLOW, HAZE, MARK, RAYS } from './result';

interface Picture {
  file: string;
  size: [width: number, height: number];
  shader: string;
  uniforms: Uniforms;
  quality?: number;
  alphaQuality?: number;
}

const SUCCESS = { warm: [0.55, 1, 0.8], cold: [0.1, 0.75, 0.95] };
const FAILURE = { warm: [1, 0.5, 0.4], cold: [0.95, 0.05, 0.3] };
const FACING = { turn: [0, 0, 0], place: [0, 0, 0.47], samples: 4 };

const folders: Record<string, Picture[]> = {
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
};

/** Lists a folder's pictures for the bundler. */
const writeIndex = (folder: string, pictures: Picture[]) => {
  const names = pictures.map(({ file }) => file);
  const imports = names.map((name) => `import ${name} from './${name}.webp';`);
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

const wanted = process.argv.slice(2);
const renderer = await openRenderer();
for (const [name, pictures] of Object.entries(folders)) {
  if (wanted.length && !wanted.includes(name)) continue;
  const folder = join(import.meta.dirname, '../../assets/lottie', name);
  await mkdir(folder, { recursive: true });
  for (const { file, size, shader, uniforms, quality = 82, alphaQuality = 85 } of pictures) {
    const [width, height] = size;
    const pixels = await renderer.render(shader, width, height, uniforms);
    await sharp(pixels, { raw: { width, height, channels: 4 } })
      .webp({ quality, alphaQuality, effort: 6 })
      .toFile(join(folder, `${file}.webp`));
  }
  await writeIndex(folder, pictures);
}
await renderer.close();
