import { LEGS } from './legsShader';
import { embed, placed, type Layer, type Place } from './picture';
import { shaded } from './shaded';
import { WALKER } from './walkerShader';

interface Look {
  cloth: string;
  seam: string;
  upper: string;
  accent: string;
  sole: string;
  /** Falls from behind, on both sides. */
  light: string;
  counterLight: string;
  sky: string;
  /** 0 runs, 1 strides, 2 stands. */
  stance: number;
  /** 0 is plain, 1 ribbed, 2 striped. */
  weave: number;
}

const neon: Look = {
  cloth: '#2A1B6E',
  seam: '#FF3D9A',
  upper: '#F4EFFF',
  accent: '#FF2D92',
  sole: '#FFFFFF',
  light: '#FF2D92',
  counterLight: '#35D6FF',
  sky: '#2A0E5E',
  stance: 0,
  weave: 2,
};
const gold: Look = {
  cloth: '#F4ECDD',
  seam: '#FFB629',
  upper: '#FFC02E',
  accent: '#6A1FD0',
  sole: '#FFF6DC',
  light: '#FFA91F',
  counterLight: '#D45CFF',
  sky: '#33105F',
  stance: 1,
  weave: 2,
};
const mint: Look = {
  cloth: '#3E6FD8',
  seam: '#CFE3FF',
  upper: '#E9FFF8',
  accent: '#19E3B1',
  sole: '#FFFFFF',
  light: '#19E3B1',
  counterLight: '#7A5CFF',
  sky: '#0B2A55',
  stance: 2,
  weave: 1,
};

/** Each design, and what it becomes with a new level. */
export const legsLooks = {
  neon,
  neon_up: { ...neon, cloth: '#120A2E', seam: '#35D6FF', upper: '#FF3D9A', accent: '#35E8FF', stance: 1 },
  gold,
  gold_up: { ...gold, cloth: '#2B1150', upper: '#FFF3C9', accent: '#FF8A1F', sole: '#FFC93C', stance: 0 },
  mint,
  mint_up: {
    ...mint,
    cloth: '#0F2F4A',
    seam: '#19E3B1',
    upper: '#B6FFEA',
    accent: '#7A5CFF',
    stance: 0,
    weave: 2,
  },
};

const toLight = (color: string) =>
  [1, 3, 5].map((start) => (parseInt(color.slice(start, start + 2), 16) / 255) ** 1.6);

function draw(shader: string, name: keyof typeof legsLooks, pixels: number, isAlone: boolean) {
  const { stance, weave, ...colors } = legsLooks[name];
  const lights = Object.fromEntries(Object.entries(colors).map(([part, color]) => [part, toLight(color)]));
  return shaded(shader, pixels, { ...lights, stance, weave, isAlone: Number(isAlone) });
}

/** The picture of a pair, with its ring of light. */
export const legsPicture = (name: keyof typeof legsLooks) => () => draw(LEGS, name, 1080, false);

/** The pair alone, to stand in other pictures. */
export const legs = (name: keyof typeof legsLooks, place: Place = {}): Layer => alone(LEGS, name, place);

/** Somebody who walks, in the first of these looks. */
export const walker = (place: Place = {}): Layer => alone(WALKER, 'neon', place);

const alone = (shader: string, name: keyof typeof legsLooks, place: Place) =>
  placed(place, async (side) =>
    embed((await draw(shader, name, 720, true)).resize(Math.ceil(side * 3)), side),
  );
