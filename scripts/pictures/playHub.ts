/*
 * Composes the pictures of the play hub's cards: backgrounds of one common size, and separate
 * see-through pieces such as coins, emoji groups and the road. Most entries are plain lists of
 * layers from back to front. The road alone is worked out by hand, as its lines have to meet in
 * perspective.
 */
import {
  GOLD,
  Lights,
  PEARL,
  coin,
  glow,
  gradient,
  ground,
  newId,
  object,
  picture,
  rays,
  signs,
  solid,
  sparkle,
  stars,
  type Layer,
  type Pictures,
} from './kit';
import { wheelWithSigns } from './wheel';

const { pink, orchid, gold, mint, blue } = Lights;
/**
 * Lets places say `shadow` in short form.
 */
const shadow = true;

/**
 * The size shared by all card backgrounds; pieces that lie upon them bring their own.
 */
const card = (...layers: Layer[]) => picture(226, 340, ...layers);

/** A road of light that runs away from the player, with a lane for each finger. */
const road = () => {
  const [surface, line, mask, fade] = [newId(), newId(), newId(), newId()];
  // Five lines run from the far edge at y 40, where they are 9 apart between 95 and 131, to the
  // near edge at y 278, where they are 76.5 apart between -40 and 266. These are the corners of
  // the road's surface below, so they must change together.
  const lanes = [0, 1, 2, 3, 4].map((lane) => `M${95 + lane * 9} 40L${-40 + lane * 76.5} 278`).join('');
  // The gaps grow from 22 to 62 towards the player, which makes the bars seem evenly spaced in
  // depth.
  const bars = [62, 84, 116, 160, 222].map((y) => {
    // The share of the way from far to near edge, by which the bar widens 135 on either side. At y
    // 160 it is about 0.504, so the bar runs from about 27 to 199 and ends on the outer lanes.
    const grown = (y - 40) / 238;
    const [left, right] = [95 - grown * 135, 131 + grown * 135];
    return `M${left} ${y}H${right}`;
  });
  return picture(
    226,
    278,
    `${gradient(surface, ['#FF0D75', '#8A1FE0', '#2A0B66'])}${gradient(line, ['#FFD9EC', '#FF8AC2'])}
    ${gradient(fade, ['#000', '#fff', '#fff', '#fff'])}<mask id="${mask}"><rect width="226" height="278" fill="url(#${fade})"/></mask>
    <g mask="url(#${mask})"><path d="M95 40H131L266 278H-40Z" fill="url(#${surface})" opacity="0.75"/>
    <path d="${lanes}${bars.join('')}" stroke="url(#${line})" stroke-width="1.5" fill="none" opacity="0.7"/></g>`,
    glow(gold, { x: 113, y: 44, size: 150, opacity: 0.5 }),
    solid('lightning', { x: 113, y: 150, size: 84, rotate: 8, shadow, ...GOLD }),
  );
};

export const pictures: Pictures = {
  'playHub/wheel': card(
    ground(['#3B1191', '#240A55', '#130830']),
    glow(pink, { x: 140, y: 250, size: 330, opacity: 0.55 }),
    rays({ x: 124, y: 232, size: 460, opacity: 0.2 }),
    stars(16, 4, { top: 120 }),
    wheelWithSigns(132, 236, 88),
  ),
  // Most of it lies beyond the card's corner.
  'playHub/wheel_coin': picture(
    250,
    250,
    coin({ x: 110, y: 200, size: 84, rotate: -14, shadow }),
    coin({ x: 80, y: 128, size: 34, rotate: -30, blur: 0.6 }),
    sparkle({ x: 146, y: 144, size: 14 }),
  ),
  'playHub/wheel_button': picture(
    90,
    90,
    object('🎁', { size: 66, rotate: 12, shadow }),
    sparkle({ x: 14, y: 20, size: 12 }),
  ),
  'playHub/hero_background': card(
    ground(['#230C3D', '#5A0C63', '#9B0D4D']),
    glow(orchid, { x: 113, y: 96, size: 300, opacity: 0.5 }),
    stars(26, 7, { top: 80, bottom: 220 }),
  ),
  'playHub/hero_road': road(),
  'playHub/hero_coin': picture(260, 260, coin({ size: 128, shadow })),
  'playHub/trivia_background': card(
    ground(['#5A12B8', '#3A0F78', '#1D0A45']),
    glow(pink, { x: 190, y: 250, size: 280, opacity: 0.5 }),
    glow(blue, { x: 20, y: 190, size: 260, opacity: 0.4 }),
    signs(38, 0.05),
  ),
  'playHub/trivia_group1': picture(
    190,
    150,
    object('📚', { x: 120, y: 86, size: 92, rotate: -8, shadow }),
    object('💡', { x: 148, y: 30, size: 46, rotate: 12, shadow }),
  ),
  'playHub/trivia_group2': picture(
    116,
    164,
    solid('question', { x: 50, y: 62, size: 66, rotate: 12, shadow, ...PEARL }),
    object('🏆', { x: 44, y: 122, size: 62, rotate: -6, shadow }),
  ),
  'playHub/rozu_background': card(
    ground(['#0F3A6B', '#143A8A', '#1D0A45']),
    glow(mint, { x: 113, y: 190, size: 320, opacity: 0.5 }),
    stars(18, 3, { top: 100 }),
    object('🐍', { x: 113, y: 186, size: 128, shadow }),
  ),
};
