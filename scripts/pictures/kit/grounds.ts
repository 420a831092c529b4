import { stepsSign, tokenSign } from '../../../libs/design-kit/icons/signs';
import { newId, placed, type Layer, type Place } from './picture';

/** The lights of the family. */
export const Lights = {
  pink: '#FF0D75',
  violet: '#7A2CFF',
  purple: '#5A12B8',
  orchid: '#D45CFF',
  blue: '#2C6BFF',
  mint: '#19E3B1',
  gold: '#FFB629',
};

const fadingLight = (id: string, color: string) =>
  `<radialGradient id="${id}"><stop stop-color="${color}"/>
    <stop offset="0.45" stop-color="${color}" stop-opacity="0.38"/>
    <stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>`;

/** Fills the picture: violet-black, or the given colours from top to bottom. */
export const ground =
  (colors = ['#270A4D', '#140A2C', '#0A051C']): Layer =>
  ({ width, height }) => {
    const id = newId();
    return `${gradient(id, colors)}<rect width="${width}" height="${height}" fill="url(#${id})"/>`;
  };

/** An SVG gradient from top to bottom, or slanting by `across` widths. */
export function gradient(id: string, colors: string[], across = 0) {
  const stops = colors.map(
    (color, index) => `<stop offset="${index / Math.max(colors.length - 1, 1)}" stop-color="${color}"/>`,
  );
  return `<linearGradient id="${id}" x2="${across}" y2="1">${stops.join('')}</linearGradient>`;
}

/**
 * A soft light, gone at the edge of its size. By default it fits into the picture. A wide picture takes a light
 * of less height: one that reaches beyond ends in a hard line.
 */
export const glow =
  (color: string, place: Place & { height?: number } = {}): Layer =>
  ({ width, height }) => {
    const { x = width / 2, y = height / 2, size = Math.min(width, height), opacity = 0.6 } = place;
    const id = newId();
    return `${fadingLight(id, color)}<ellipse cx="${x}" cy="${y}" rx="${size / 2}" ry="${(place.height ?? size) / 2}"
      fill="url(#${id})" opacity="${opacity}"/>`;
  };

/** Shafts of light from behind an object, fading outwards. */
export const rays = (place: Place = {}, color = Lights.orchid): Layer =>
  placed({ opacity: 0.34, ...place }, (side) => {
    const middle = side / 2;
    const spread = Math.PI / 15;
    const shafts = Array.from({ length: 15 }, (_, index) => {
      const ends = [index * 2 * spread, (index * 2 + 0.9) * spread];
      const corners = ends.map(
        (angle) => `${middle + side * Math.cos(angle)} ${middle + side * Math.sin(angle)}`,
      );
      return `M${middle} ${middle}L${corners.join('L')}Z`;
    });
    const [light, mask] = [newId(), newId()];
    return `${fadingLight(light, '#fff')}
      <mask id="${mask}"><circle cx="${middle}" cy="${middle}" r="${middle}" fill="url(#${light})"/></mask>
      <path mask="url(#${mask})" fill="${color}" d="${shafts.join('')}"/>`;
  });

/** The wallet's two signs as a faint wallpaper, `step` points apart. */
export const signs =
  (step = 34, opacity = 0.07): Layer =>
  ({ width, height }) => {
    const columns = Math.ceil(width / step) + 1;
    const paths = Array.from({ length: columns * Math.ceil(height / step) }, (_, index) => {
      const row = Math.floor(index / columns);
      const left = ((index % columns) - (row % 2 ? 0.5 : 0)) * step;
      const { path, width: signWidth } = index % 2 ? tokenSign : stepsSign;
      const place = `translate(${left} ${row * step}) rotate(${index % 3 ? -14 : 12}) scale(${step / 330})`;
      return `<path transform="${place} translate(${-signWidth / 2} -50)" d="${path}"/>`;
    });
    return `<g fill="#E9C7FF" opacity="${opacity}">${paths.join('')}</g>`;
  };

/** A four-pointed glint. */
export const sparkle = (place: Place, color = '#FFE9FB'): Layer =>
  placed(
    { size: 12, ...place },
    (side) =>
      `<path transform="scale(${side / 2}) translate(1 1)" fill="${color}"
        d="M0-1Q.12-.12 1 0Q.12.12 0 1Q-.12.12-1 0Q-.12-.12 0-1Z"/>`,
  );

interface Area {
  left?: number;
  top?: number;
  right?: number;
  bottom?: number;
}

/** Small stars all over the picture, or in an area of it; the same ones for the same seed. Behind text they look like dirt. */
export const stars =
  (count = 30, seed = 1, area: Area = {}): Layer =>
  ({ width, height }) => {
    const { left = 0, top = 0, right = width, bottom = height } = area;
    let state = seed * 7919;
    const next = () => (state = (state * 48271) % 2147483647) / 2147483647;
    const star = () =>
      `<circle cx="${left + next() * (right - left)}" cy="${top + next() * (bottom - top)}" r="${0.3 + next() * 0.8}" opacity="${0.15 + next() * 0.55}"/>`;
    return `<g fill="#F3DEFF">${Array.from({ length: count }, star).join('')}</g>`;
  };
