import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp, { type Sharp } from 'sharp';
import { stepsSign, tokenSign } from '../../../libs/design-kit/icons/signs';
import { EMBLEM } from '../../animationPictures/result';
import { gradient } from './grounds';
import type { JarColors } from './jar';
import { PIXELS_PER_POINT, embed, newId, placed, type Layer, type Place } from './picture';
import { shaded } from './shaded';

/** Colours for `solid`. */
export const GOLD = { colors: ['#FFF0A8', '#FFB629', '#E0701F'] as JarColors, sideColor: '#7A3A0A' };
export const PEARL = { colors: ['#FFFFFF', '#F1DDFF', '#B98CFF'], sideColor: '#5A12B8' };

const packages = join(__dirname, '../../../node_modules');
const toPixels = (points: number) => Math.ceil(points * PIXELS_PER_POINT);

interface Tint {
  /** Degrees around the colour wheel. */
  hue?: number;
  /** 0 is grey, 1 as it is. */
  saturation?: number;
  brightness?: number;
}

function tinted(pixels: Sharp, { hue = 0, saturation = 1, brightness = 1 }: Tint) {
  return pixels.modulate({ hue, saturation, brightness });
}

/** The token's coin, or a battle coin. `turn` holds its angles about the x, y and z axis, in radians. */
export const coin = ({
  turn = [-0.25, -0.4, -0.12],
  isBattleCoin = false,
  ...place
}: Place & Tint & { turn?: [number, number, number]; isBattleCoin?: boolean } = {}): Layer =>
  placed(place, async (side) => {
    // Sizes go in steps, so that coins of about one size share a drawing.
    const pixels = Math.ceil(toPixels(side) / 128) * 128;
    const emblem = isBattleCoin ? 3 : 0;
    const drawn = await shaded(EMBLEM, pixels, { turn, place: [0, 0, 0.47], samples: 2, emblem });
    return embed(tinted(drawn.resize(toPixels(side)), place), side);
  });

/** An object with depth, by its emoji: `object('🚀')`. Sharp up to 90 points, fair up to 150; beyond, take `solid`. */
export const object = (emoji: string, place: Place & Tint & { mirror?: boolean } = {}): Layer =>
  placed(place, (side) => {
    const code = [...emoji].map((part) => part.codePointAt(0)!.toString(16).padStart(4, '0')).join('-');
    const file = [code, `${code}-fe0f`, code.replaceAll('-fe0f', '')]
      .map((name) => join(packages, `@lobehub/fluent-emoji-3d/assets/${name}.webp`))
      .find((path) => existsSync(path));
    if (!file) throw new Error(`The object set has no ${emoji}`);
    const pixels = sharp(file)
      .resize(toPixels(side))
      .flop(place.mirror === true);
    return embed(tinted(pixels, place), side);
  });

type Weight = 'thin' | 'light' | 'regular' | 'bold' | 'fill' | 'duotone';

/** The paths of an icon or of the signs "roziv" and "steps", or a path itself, in a square of 256. */
function outline(name: string, weight: Weight) {
  if (name.startsWith('M')) return `<path d="${name}"/>`;
  const sign = { roziv: tokenSign, steps: stepsSign }[name];
  if (sign) return `<path transform="translate(${128 - sign.width} 28) scale(2)" d="${sign.path}"/>`;
  const file = weight === 'regular' ? name : `${name}-${weight}`;
  const svg = readFileSync(join(packages, `@phosphor-icons/core/assets/${weight}/${file}.svg`), 'utf8');
  return svg.replace(/<\/?svg[^>]*>/g, '');
}

/** A flat icon by its name in @phosphor-icons/core ("shield-check"), or the sign "roziv" or "steps". */
export const icon = (
  name: string,
  { color = '#fff', weight = 'fill', ...place }: Place & { color?: string; weight?: Weight } = {},
): Layer =>
  placed(place, (side) => `<g transform="scale(${side / 256})" fill="${color}">${outline(name, weight)}</g>`);

interface Solid extends Place {
  /** The colours of its face, from top to bottom. */
  colors?: string[];
  sideColor?: string;
  weight?: Weight;
}

/** An icon, or a path that begins with "M", as a thick, lit object. Sharp at any size. */
export const solid = (
  name: string,
  {
    colors = ['#FF8AC2', '#FF0D75', '#8A1FE0'],
    sideColor = '#4A0A78',
    weight = 'fill',
    ...place
  }: Solid = {},
): Layer =>
  placed(place, (side) => {
    const [shape, face, mask, bevel] = [newId(), newId(), newId(), newId()];
    const use = (attributes: string) => `<use href="#${shape}" ${attributes}/>`;
    const slices = Array.from({ length: 28 }, (_, depth) => use(`x="${depth * 0.32}" y="${depth * 0.45}"`));
    // What a shifted copy leaves uncovered is an edge that faces the light, or away from it.
    const edge = (result: string, shift: number, blur: number, color: string, opacity: number) =>
      `<feOffset in="SourceAlpha" dx="${shift * 0.7}" dy="${shift}"/><feGaussianBlur stdDeviation="${blur}" result="moved"/>
      <feFlood flood-color="${color}" flood-opacity="${opacity}"/><feComposite in2="moved" operator="out"/>
      <feComposite in2="SourceAlpha" operator="in" result="${result}"/>`;
    return `<defs><g id="${shape}">${outline(name, weight)}</g>${gradient(face, colors, 0.5)}
      <mask id="${mask}">${use('fill="#fff"')}</mask>
      <filter id="${bevel}" color-interpolation-filters="sRGB">
        ${edge('shade', -7, 6, sideColor, 0.6)}${edge('sheen', 8, 7, '#fff', 0.4)}${edge('rim', 2, 1, '#fff', 0.75)}
        <feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="shade"/><feMergeNode in="sheen"/><feMergeNode in="rim"/></feMerge>
      </filter></defs>
      <g transform="scale(${side / 256}) translate(-4 -6)"><g fill="${sideColor}">${slices.join('')}</g>
        <g filter="url(#${bevel})"><rect width="256" height="256" fill="url(#${face})" mask="url(#${mask})"/></g></g>`;
  });
