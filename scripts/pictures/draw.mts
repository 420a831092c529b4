/**
 * Draws pictures of the shared controls into assets/images: "npx tsx scripts/pictures/draw.mts".
 * Names after it limit the work to them. Needs Chromium.
 */
import { mkdir } from 'node:fs/promises';
import { join } from 'node:path';
import sharp, { type Sharp } from 'sharp';
import { openRenderer } from '../animationPictures/openRenderer';
import { GIFT } from './gift';
import { ground, rays } from './grounds';

async function drawGift() {
  const size = 640;
  const renderer = await openRenderer();
  const pixels = await renderer.render(GIFT, size, size, {
    turn: [0.36, 0.6, -0.06],
    place: [0, 0.212, 0.24],
    samples: 4,
  });
  await renderer.close();
  return sharp(pixels, { raw: { width: size, height: size, channels: 4 } });
}

const pictures: Record<string, () => Sharp | Promise<Sharp>> = {
  gift: drawGift,
  pattern: () => sharp(Buffer.from(rays(690, 640, 345, 220))),
  upsell_background: () =>
    sharp(
      Buffer.from(
        ground(1125, 1680, [
          { color: '#FF0D75', opacity: 0.42, x: 0.92, y: -0.06, radius: 0.75 },
          { color: '#7A2CFF', opacity: 0.5, x: 0.05, y: 0.1, radius: 0.8 },
          { color: '#5A12B8', opacity: 0.35, x: 0.7, y: 0.95, radius: 0.7 },
        ]),
      ),
    ),
};

const folder = join(import.meta.dirname, '../../assets/images');
const wanted = process.argv.slice(2);
await mkdir(folder, { recursive: true });
for (const [name, draw] of Object.entries(pictures)) {
  if (wanted.length && !wanted.includes(name)) continue;
  const picture = await draw();
  await picture.webp({ quality: 82, alphaQuality: 80, effort: 6 }).toFile(join(folder, `${name}.webp`));
}
