import sharp from 'sharp';
import { battleCoinSign, stepsSign, tokenSign } from '../../libs/design-kit/icons/signs';

/** Texels along one side of the field, which spans two units: the diameter of a coin. */
export const FIELD_SIZE = 1024;
const SIGN_HEIGHT = 0.94;

/** Squared distances to the nearest texel that counts as zero, along one line. */
function measureLine(line: Float64Array) {
  const result = new Float64Array(line.length);
  const places: number[] = [];
  const starts: number[] = [];
  const meet = (a: number, b: number) => (line[a]! + a * a - line[b]! - b * b) / (2 * (a - b));
  for (let at = 0; at < line.length; at++) {
    while (places.length && meet(at, places.at(-1)!) <= starts.at(-1)!) {
      places.pop();
      starts.pop();
    }
    starts.push(places.length ? meet(at, places.at(-1)!) : -Infinity);
    places.push(at);
  }
  let current = 0;
  for (let at = 0; at < line.length; at++) {
    while (starts[current + 1]! < at) current++;
    result[at] = (at - places[current]!) ** 2 + line[places[current]!]!;
  }
  return result;
}

function measure(isInside: (index: number) => boolean) {
  const field = Float64Array.from({ length: FIELD_SIZE ** 2 }, (_, index) => (isInside(index) ? 0 : 1e9));
  for (const [step, jump] of [
    [1, FIELD_SIZE],
    [FIELD_SIZE, 1],
  ] as const) {
    for (let line = 0; line < FIELD_SIZE; line++) {
      const values = Float64Array.from({ length: FIELD_SIZE }, (_, at) => field[line * jump + at * step]!);
      measureLine(values).forEach((value, at) => (field[line * jump + at * step] = value));
    }
  }
  return field.map(Math.sqrt);
}

/** Distance of each texel to the sign's outline, in units; negative within the sign. */
async function measureSign(sign: typeof tokenSign) {
  const scale = (SIGN_HEIGHT * FIELD_SIZE) / 2 / 100;
  const left = (FIELD_SIZE - sign.width * scale) / 2;
  const top = (FIELD_SIZE - 100 * scale) / 2;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${FIELD_SIZE}" height="${FIELD_SIZE}">
    <path transform="translate(${left} ${top}) scale(${scale})" d="${sign.path}" fill="#fff"/></svg>`;
  const mask = await sharp(Buffer.from(svg)).extractChannel('alpha').raw().toBuffer();
  const outside = measure((index) => mask[index]! > 127);
  const inside = measure((index) => mask[index]! <= 127);
  return outside.map((distance, index) => ((distance - inside[index]!) * 2) / FIELD_SIZE);
}

/** The signs of the token, of battle coins and of steps, as the red, green and blue of one picture. */
export async function createSignField() {
  const fields = await Promise.all([tokenSign, battleCoinSign, stepsSign].map(measureSign));
  const texels = new Float32Array(FIELD_SIZE ** 2 * 4);
  fields.forEach((field, channel) => field.forEach((distance, at) => (texels[at * 4 + channel] = distance)));
  return texels;
}
