import { glow, ground, rays, stars } from './grounds';
import { lettering, wordMark } from './lettering';
import { GOLD } from './objects';
import { picture, type Layer } from './picture';

/** Stands between two rivals. */
export const versus = (x: number, y: number, size: number) =>
  wordMark(lettering('VS', { x, y, size, face: 'Hero' }), size / 11, GOLD.colors, '#8A1F6E');

/** The picture of a tooltip: a subject on a lit ground. */
export const tip = (light: string, counterLight: string, ...subject: Layer[]) =>
  picture(
    313,
    181,
    ground(['#2A0F5C', '#160A36', '#0D0724']),
    glow(counterLight, { x: 40, y: 10, size: 320, opacity: 0.4 }),
    glow(light, { y: 100, size: 300, opacity: 0.75 }),
    rays({ y: 95, size: 330, opacity: 0.24 }, light),
    stars(18, counterLight.charCodeAt(3)),
    ...subject,
  );
