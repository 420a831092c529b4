/**
 * Draws the pictures of a feature into assets/images: "npm run pictures grow" those that grow.ts beside this
 * file exports as `pictures`. Further words choose pictures by a part of their name. All that was drawn
 * is shown together in build/pictures/<feature>.png.
 */
import { mkdir, readdir } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { root } from '../tools/run.mjs';
import { loadTypeScript } from '../tools/sandbox.mjs';
import type { Pictures } from './kit';

const TILE = 400;
const COLUMNS = 4;

const features = (await readdir(import.meta.dirname))
  .filter((file) => file.endsWith('.ts'))
  .map((file) => file.slice(0, -3));
const [wanted, ...parts] = process.argv.slice(2);
if (wanted && !features.includes(wanted)) {
  console.error(`There is no scripts/pictures/${wanted}.ts. Features: ${features.join(', ')}`);
  process.exit(1);
}

try {
  for (const feature of wanted ? [wanted] : features) await drawFeature(feature);
} finally {
  await (await loadTypeScript('scripts/pictures/kit/shaded.ts')).closeRenderer();
}

async function drawFeature(feature: string) {
  const { pictures = {} }: { pictures?: Pictures } = await loadTypeScript(`scripts/pictures/${feature}.ts`);
  const files: string[] = [];
  for (const [name, draw] of Object.entries(pictures)) {
    if (parts.length > 0 && !parts.some((part) => name.includes(part))) continue;
    // A name that starts with a slash leads from the project's folder: "/sandbox/files/offers/shoes".
    const isPng = name.endsWith('.png');
    const file = join(root, name.startsWith('/') ? '' : 'assets/images', isPng ? name : `${name}.webp`);
    await mkdir(dirname(file), { recursive: true });
    const drawing = await draw();
    const packed = isPng ? drawing.png() : drawing.webp({ quality: 82, alphaQuality: 80, effort: 5 });
    const { size } = await packed.toFile(file);
    console.log(`${name}: ${Math.ceil(size / 1000)} KB`);
    files.push(file);
  }
  if (files.length > 0) await writeSheet(files, join(root, `build/pictures/${feature}.png`));
}

async function writeSheet(files: string[], sheet: string) {
  const tiles = files.map(async (file, index) => ({
    input: await sharp(file)
      .resize(TILE - 16, TILE - 16, { fit: 'inside', withoutEnlargement: true })
      .png()
      .toBuffer(),
    left: (index % COLUMNS) * TILE + 8,
    top: Math.floor(index / COLUMNS) * TILE + 8,
  }));
  const width = Math.min(files.length, COLUMNS) * TILE;
  const height = Math.ceil(files.length / COLUMNS) * TILE;
  await mkdir(dirname(sheet), { recursive: true });
  await sharp({ create: { width, height, channels: 3, background: '#0A051C' } })
    .composite(await Promise.all(tiles))
    .toFile(sheet);
  console.log(`All together: ${sheet}`);
}
