import sharp, { type Sharp } from 'sharp';

export const PIXELS_PER_POINT = 3;

/** In points, as are all places and sizes of layers. */
export interface Size {
  width: number;
  height: number;
  /** The picture as a whole will be mirrored. */
  isMirrored?: boolean;
}

/** SVG elements, or what makes them for a picture of that size. */
export type Layer = string | ((size: Size) => string | Promise<string>);

/** A feature's pictures by their path below assets/images, without the ending. */
export type Pictures = Record<string, () => Sharp | Promise<Sharp>>;

/** Where a thing stands. By default in the middle, filling two thirds of the shorter side. */
export interface Place {
  /** Where its middle lies. */
  x?: number;
  y?: number;
  size?: number;
  /** Degrees, clockwise. */
  rotate?: number;
  opacity?: number;
  /** Suits what lies far behind or in front. */
  blur?: number;
  /** A soft shadow below it. */
  shadow?: boolean;
}

/** Layers from back to front, at the size at which the picture shows. See-through where nothing is drawn. */
export const picture =
  (width: number, height: number, ...layers: Layer[]) =>
  async (isMirrored = false) => {
    const turn = isMirrored ? `transform="translate(${width} 0) scale(-1 1)"` : '';
    const body = await group(layers, turn)({ width, height, isMirrored });
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"
      width="${Math.round(width * PIXELS_PER_POINT)}" height="${Math.round(height * PIXELS_PER_POINT)}">${body}</svg>`;
    return sharp(Buffer.from(svg), { unlimited: true });
  };

/** The twin for right-to-left layouts: all changes sides, but no placed thing shows backwards, as a coin's mark would. */
export const rightToLeft = (draw: ReturnType<typeof picture>) => () => draw(true);

/** Several layers as one, with SVG attributes for all: `group([...], 'opacity="0.5"')`. */
export const group =
  (layers: Layer[], attributes = '') =>
  async (size: Size) => {
    let body = '';
    for (const layer of layers) body += typeof layer === 'string' ? layer : await layer(size);
    return `<g ${attributes}>${body}</g>`;
  };

let ids = 0;
/** A name for a gradient, mask or filter. */
export const newId = () => `id${ids++}`;

/** Puts at a place what `draw` draws into a square of the given side whose corner is at 0, 0. */
export const placed =
  (place: Place, draw: (side: number) => string | Promise<string>): Layer =>
  async ({ width, height, isMirrored }) => {
    const { x = width / 2, y = height / 2, size = (Math.min(width, height) * 2) / 3 } = place;
    const { rotate = 0, opacity = 1, blur, shadow } = place;
    const id = newId();
    const effects = [
      shadow &&
        `<feDropShadow dx="0" dy="${size * 0.05}" stdDeviation="${size * 0.05}" flood-color="#05010F" flood-opacity="0.55"/>`,
      blur && `<feGaussianBlur stdDeviation="${blur}"/>`,
    ].filter(Boolean);
    const filter = `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"
      color-interpolation-filters="sRGB">${effects.join('')}</filter>`;
    return `${filter}<g opacity="${opacity}" ${effects.length > 0 ? `filter="url(#${id})"` : ''}>
      <g transform="translate(${x} ${y}) rotate(${rotate}) scale(${isMirrored ? -1 : 1} 1) translate(${-size / 2} ${-size / 2})">${await draw(size)}</g></g>`;
  };

/** Pixels as an SVG element that fills a square. */
export async function embed(pixels: Sharp, side: number) {
  const png = await pixels.png().toBuffer();
  return `<image width="${side}" height="${side}" href="data:image/png;base64,${png.toString('base64')}"/>`;
}
