/*
 * Composes an introduction background, an assistant with a speech bubble and a soft glow, and
 * offers the first two mirrored as well. Flat ellipses serve as rings of light: a radius of 70
 * gives a height radius of 22.4. In the assistant's picture the ring precedes the robot, which
 * covers the part that crosses it.
 */
import {
  Lights,
  coin,
  glow,
  group,
  icon,
  object,
  picture,
  rays,
  rightToLeft,
  solid,
  sparkle,
  stars,
  type Layer,
  type Pictures,
} from './kit';

const { pink, violet, orchid, blue } = Lights;
/**
 * Lets the places below switch their shadow on with the shorthand property.
 */
const shadow = true;

/** A ring of light, seen from the side. */
const orbit = (x: number, y: number, radius: number, rotate: number): Layer =>
  `<ellipse cx="${x}" cy="${y}" rx="${radius}" ry="${radius * 0.32}" transform="rotate(${rotate} ${x} ${y})"
    fill="none" stroke="#E9C7FF" stroke-opacity="0.4" stroke-width="1.5"/>`;

// Behind the introduction's words.
const introduction = picture(
  300,
  400,
  glow(violet, { x: 210, y: 150, size: 400, opacity: 0.55 }),
  glow(pink, { x: 270, y: 60, size: 260, opacity: 0.4 }),
  group([icon('roziv', { x: 214, y: 150, size: 240, color: '#F1DDFF' })], 'opacity="0.09"'),
  orbit(214, 150, 150, -24),
  orbit(214, 150, 116, 18),
  stars(24, 11, { left: 80, bottom: 300 }),
);

// Its glow reaches beyond the card's edge.
const assistant = picture(
  220,
  190,
  glow(violet, { x: 112, y: 96, size: 184, opacity: 0.95 }),
  glow(blue, { x: 118, y: 130, size: 110, opacity: 0.5 }),
  rays({ x: 110, y: 96, size: 150, opacity: 0.25 }),
  orbit(110, 96, 70, -20),
  object('🤖', { x: 110, y: 92, size: 86, rotate: 6, shadow }),
  solid('chat-teardrop-dots', {
    x: 140,
    y: 34,
    size: 42,
    rotate: 8,
    shadow,
    colors: ['#FFFFFF', '#F1DDFF', '#B98CFF'],
    sideColor: '#5A12B8',
  }),
  coin({ x: 68, y: 150, size: 28, rotate: -18, shadow }),
  sparkle({ x: 58, y: 52, size: 14 }),
  sparkle({ x: 152, y: 138, size: 10 }),
);

/**
 * Each mirrored entry is made from the same constant as its plain twin, so an edit to the layers
 * reaches both. The plain glow has no mirrored entry.
 */
export const pictures: Pictures = {
  'rozivAi/roziv-logo-bg': introduction,
  'rozivAi/roziv-logo-bg_rtl': rightToLeft(introduction),
  'rozivAi/glow': picture(
    208,
    196,
    glow(pink, { x: 120, y: 84, size: 190, opacity: 0.75 }),
    glow(orchid, { x: 84, y: 116, size: 160, opacity: 0.55 }),
    glow('#FFFFFF', { x: 122, y: 84, size: 54, opacity: 0.5 }),
  ),
  'rozivAi/roziv_ai_image': assistant,
  'rozivAi/roziv_ai_image_rtl': rightToLeft(assistant),
};
