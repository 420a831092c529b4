/*
 * Draws the pictures that explain the game step by step: joining signs, full onboarding pages and
 * flatter visuals for cards, exported by name. Three builders fix the size and backdrop of each
 * kind, and callers add only the subject's layers. The arena page has the most parts, with stands,
 * floodlights and a stage drawn from raw SVG beneath the legs. Stands and stage are layers given
 * as functions, passed on without being called here.
 */
import {
  GOLD,
  Lights,
  coin,
  glow,
  gradient,
  group,
  newId,
  object,
  picture,
  rays,
  solid,
  sparkle,
  type Layer,
  type Pictures,
} from './kit';
import { versus } from './kit/hero';
import { legs } from './kit/legs';

const { pink, violet, orchid, blue, mint, gold } = Lights;

const PLUS = 'M92 20H164V92H236V164H164V236H92V164H20V92H92Z';
const EQUAL = 'M20 52H236V112H20ZM20 144H236V204H20Z';

/** Joins two steps. */
const sign = (path: string, colors: string[], sideColor: string) =>
  picture(34, 30, solid(path, { x: 17, y: 15, size: 28, colors, sideColor }));

/** The picture of a page that explains one thing. */
const page = (light: string, counterLight: string, ...subject: Layer[]) =>
  picture(
    343,
    380,
    glow(light, { y: 190, size: 343, height: 380, opacity: 0.75 }),
    glow(counterLight, { x: 250, y: 120, size: 186, height: 240, opacity: 0.5 }),
    rays({ y: 180, size: 380, opacity: 0.26 }),
    ...subject,
  );

/** The picture within a step's card. */
const visual = (light: string, counterLight: string, ...subject: Layer[]) =>
  picture(
    343,
    156,
    glow(light, { x: 171, y: 80, size: 330, height: 150, opacity: 0.6 }),
    glow(counterLight, { x: 242, y: 60, size: 200, height: 100, opacity: 0.4 }),
    ...subject,
  );

/** Rows of an audience in the dark, on the far side of an arena. */
const stands: Layer = () => {
  const seats = Array.from({ length: 5 }, (_, row) =>
    Array.from({ length: 46 }, (__, seat) => {
      // Angles run from 1.04 to at most 1.95 times pi, where the sine is negative, so seats form
      // the upper arc above y 196. Odd rows shift by half a seat to stagger them. Rows widen and
      // rise: at the top of the arc, the front row lies near 134 and the last near 82.
      const angle = Math.PI * (1.04 + (0.92 * (seat + (row % 2) / 2)) / 46);
      const x = 171 + (128 + row * 9) * Math.cos(angle);
      const y = 196 + (62 + row * 13) * Math.sin(angle);
      // A fixed pattern instead of chance, so each run gives the same picture. From seat to seat
      // the index moves by 7, or 2 modulo 5, so neighbours differ and five seats in a row show all
      // five colours.
      const color = [orchid, violet, pink, '#FFD9F0', blue][(seat * 7 + row * 3) % 5];
      const side = Math.abs(Math.cos(angle));
      // Brightness falls from 0.85 in the front row to 0.37 in the last. The sixth power leaves
      // the middle almost untouched and fades the ends: at the first seat the cosine is about
      // 0.99, which leaves roughly 5 percent.
      return `<circle cx="${x}" cy="${y}" r="2.6" fill="${color}" opacity="${(0.85 - 0.12 * row) * (1 - side ** 6)}"/>`;
    }).join(''),
  );
  return seats.join('');
};

/** A lamp and its beam, which leans to the given side. */
const floodlight = (x: number, side: 1 | -1): Layer => {
  const [beam, blur] = [newId(), newId()];
  const bulbs = [-9, 0, 9].flatMap((left) =>
    [-5, 5].map((top) => `<circle cx="${left}" cy="${top}" r="3.4" fill="#fff"/>`),
  );
  // Beam and bulbs are drawn around the lamp's own origin and then moved to x and 44. A side of -1
  // mirrors the beam and turns the tilt, so lamps at 52 and 291 match about the middle of a
  // 343-wide page. The enlarged filter region gives the blur room to spread.
  return group([
    `${gradient(beam, ['#FFE6FB', '#D45CFF66', '#D45CFF00'])}
    <filter id="${blur}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="5"/></filter>
    <path transform="translate(${x} 44) scale(${side} 1)" d="M-12 0H14L190 250H30Z" fill="url(#${beam})" opacity="0.32" filter="url(#${blur})"/>`,
    glow('#FFD9F0', { x, y: 44, size: 84, opacity: 0.7 }),
    `<g transform="translate(${x} 44) rotate(${-14 * side})"><rect x="-16" y="-11" width="32" height="22" rx="6" fill="#4A2A8E"/>${bulbs.join('')}</g>`,
  ]);
};

/** The round floor on which rivals meet. */
const stage: Layer = () => {
  const [top, side, rim] = [newId(), newId(), newId()];
  // The wall comes first, so that the top ellipse covers its straight upper edge. Its ends, 17 and
  // 325, are the ellipse's centre of 171 less and plus the radius of 154, and must change with
  // them. The arc repeats the ellipse 18 points lower, which is the floor's thickness.
  return `${gradient(top, ['#5A2BB8', '#2A1163'])}${gradient(side, ['#2A1163', '#12062E'])}
    <linearGradient id="${rim}"><stop stop-color="${pink}"/><stop offset="0.5" stop-color="#FFD9F0"/>
      <stop offset="1" stop-color="${gold}"/></linearGradient>
    <path d="M17 292V310A154 46 0 0 0 325 310V292Z" fill="url(#${side})"/>
    <ellipse cx="171" cy="292" rx="154" ry="46" fill="url(#${top})" stroke="url(#${rim})" stroke-width="3"/>
    <ellipse cx="171" cy="292" rx="118" ry="34" fill="none" stroke="url(#${rim})" stroke-width="1.5" opacity="0.5"/>`;
};

const battleCoin = (x: number, y: number, size: number, rotate = 0) =>
  coin({ isBattleCoin: true, x, y, size, rotate, shadow: true });

/**
 * In the arena page the second pair has the same position as the first, but its group mirrors it
 * across the 343-wide page, so x 94 lands at 249. The versus mark follows both pairs to lie over
 * them.
 */
export const pictures: Pictures = {
  'hero/plus': sign(PLUS, ['#FF8AC2', pink, '#8A1FE0'], '#4A0A78'),
  'hero/equal': sign(EQUAL, ['#FFF0A8', gold, '#E0701F'], '#7A3A0A'),
  'hero/plus_bw': sign(PLUS, ['#8E8A97', '#5B5766', '#34313D'], '#17151D'),
  'hero/onboarding_arena': page(
    violet,
    pink,
    stands,
    floodlight(52, 1),
    floodlight(291, -1),
    stage,
    legs('neon', { x: 94, y: 222, size: 232, shadow: true }),
    group(
      [legs('gold_up', { x: 94, y: 222, size: 232, shadow: true })],
      'transform="translate(343 0) scale(-1 1)"',
    ),
    versus(172, 172, 62),
    sparkle({ x: 128, y: 62, size: 16 }),
    sparkle({ x: 222, y: 84, size: 12 }),
  ),
  'hero/onboarding_leagues': page(
    gold,
    violet,
    solid('trophy', { x: 172, y: 168, size: 250, shadow: true, ...GOLD }),
    battleCoin(66, 292, 84, -12),
    battleCoin(282, 300, 72, 14),
    solid('crown', { x: 274, y: 68, size: 72, rotate: 14, shadow: true }),
    sparkle({ x: 64, y: 72, size: 18 }),
    sparkle({ x: 236, y: 250, size: 14 }),
  ),
  'hero/friends_play': visual(
    violet,
    pink,
    legs('neon', { x: 128, y: 78, size: 166, shadow: true }),
    solid('lightning', { x: 236, y: 80, size: 96, rotate: 8, shadow: true, ...GOLD }),
    sparkle({ x: 196, y: 28, size: 13 }),
    sparkle({ x: 62, y: 46, size: 10 }),
  ),
  'hero/friends_wager': visual(
    pink,
    gold,
    battleCoin(118, 92, 78, -10),
    battleCoin(226, 94, 74, 12),
    battleCoin(172, 72, 104),
    sparkle({ x: 240, y: 32, size: 13 }),
    sparkle({ x: 92, y: 36, size: 10 }),
  ),
  'hero/friends_send': visual(
    blue,
    orchid,
    solid('paper-plane-tilt', { x: 140, y: 78, size: 122, shadow: true }),
    object('⏳', { x: 248, y: 88, size: 78, rotate: 10, shadow: true }),
    sparkle({ x: 206, y: 30, size: 13 }),
  ),
  'hero/friends_win': visual(
    gold,
    mint,
    solid('trophy', { x: 172, y: 76, size: 132, shadow: true, ...GOLD }),
    battleCoin(84, 104, 56, -14),
    battleCoin(260, 104, 56, 14),
    sparkle({ x: 240, y: 32, size: 14 }),
    sparkle({ x: 108, y: 34, size: 11 }),
  ),
};
