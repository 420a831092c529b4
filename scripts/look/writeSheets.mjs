/*
 * Lays pictures out in a grid with captions above them, and saves at most ten to a PNG file. The
 * cells of a sheet share one size, taken from its widest and its highest picture, so pictures of
 * different sizes line up without overlapping.
 */
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { root } from '../tools/run.mjs';

const COLUMNS = 5;
const PER_SHEET = 10;
const GAP = 16;
const CAPTION = 28;
const folder = join(root, 'build/look');

/** Writes pictures side by side with their captions, as <title>.png, <title>-2.png ... Returns the files. */
export async function writeSheets(title, pictures, { columns = COLUMNS } = {}) {
  mkdirSync(folder, { recursive: true });
  // A shorter set would otherwise leave sheets of a longer one behind. "home-2.png" reduces to
  // "home" and goes; "home.png" keeps its ending here and is written over below.
  const older = readdirSync(folder).filter((file) => file.replace(/-\d+\.png$/, '') === title);
  older.forEach((file) => rmSync(join(folder, file), { force: true }));

  const files = [];
  for (let first = 0; first < pictures.length; first += PER_SHEET) {
    // With 23 pictures the names end in nothing, -2 and -3, as files holds the sheets already
    // written.
    const file = join(folder, `${title}${first > 0 ? `-${files.length + 1}` : ''}.png`);
    await writeSheet(file, pictures.slice(first, first + PER_SHEET), columns);
    files.push(file);
  }
  return files;
}

async function writeSheet(file, pictures, columns) {
  const sizes = await Promise.all(pictures.map(({ picture }) => sharp(picture).metadata()));
  const width = Math.max(...sizes.map((size) => size.width)) + GAP;
  const height = Math.max(...sizes.map((size) => size.height)) + CAPTION + GAP;
  const layers = pictures.flatMap(({ caption, picture }, index) => {
    // With five columns, index 7 lands in the third column of the second row.
    const left = (index % columns) * width + GAP;
    const top = Math.floor(index / columns) * height;
    // The caption becomes part of SVG markup, where a bare & or < would break the parsing.
    const text = caption.replace(/[<&]/g, (sign) => `&#${sign.charCodeAt(0)};`);
    const label = `<svg xmlns="http://www.w3.org/2000/svg" width="${width - GAP}" height="${CAPTION}">
      <text y="20" font-family="sans-serif" font-size="16" fill="#fff">${text}</text></svg>`;
    return [
      { input: Buffer.from(label), left, top },
      { input: picture, left, top: top + CAPTION },
    ];
  });
  // Each cell brings one gap, and the extra one closes the other side: three pictures of 750 make
  // 3 * 766 + 16 = 2314.
  const create = {
    width: Math.min(pictures.length, columns) * width + GAP,
    height: Math.ceil(pictures.length / columns) * height,
    channels: 3,
    background: '#444',
  };
  await sharp({ create }).composite(layers).toFile(file);
}
