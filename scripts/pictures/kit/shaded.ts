/*
 * Renders square shader pictures in a browser and keeps their raw four-channel pixels on disk,
 * with one renderer shared by all calls and opened at the first picture that isn't kept yet.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { tokenSign } from '../../../libs/design-kit/icons/signs';
import { openRenderer, type Uniforms } from '../../animationPictures/openRenderer';

const cache = join(__dirname, '../../../build/cache/shaded');
let renderer: ReturnType<typeof openRenderer> | undefined;

/** A square picture from a shader. That takes seconds and a browser, so each is kept. */
export async function shaded(shader: string, side: number, uniforms: Uniforms) {
  // The file's name is a hash of this, so a change of shader, side, uniforms or tokenSign renders
  // anew instead of bringing back the old pixels.
  const order = JSON.stringify([shader, side, uniforms, tokenSign]);
  const file = join(cache, createHash('sha256').update(order).digest('hex'));
  if (!existsSync(file)) {
    renderer ??= openRenderer();
    mkdirSync(cache, { recursive: true });
    writeFileSync(file, await (await renderer).render(shader, side, side, uniforms));
  }
  return sharp(readFileSync(file), { raw: { width: side, height: side, channels: 4 } });
}

export const closeRenderer = async () => (await renderer)?.close();
