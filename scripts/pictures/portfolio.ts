/*
 * Draws the artwork for cards, wallets and coins as stacks of SVG layers, and hands it out as a
 * table from picture names to drawing functions. Each picture gets a width, a height and then its
 * layers, where a later layer covers an earlier one. The wallet comes in two layers for that
 * reason, so a caller can slip others between them. A picture that is needed in two forms, or that
 * needs local values first, is built apart from the table.
 */
import {
  Lights,
  coin,
  glow,
  gradient,
  ground,
  icon,
  newId,
  picture,
  placed,
  rays,
  rightToLeft,
  signs,
  solid,
  sparkle,
  stars,
  type Layer,
  type Pictures,
  type Place,
} from './kit';

/** Rings that spread from a point, as on a bank card. */
const ripples = (x: number, y: number) =>
  [60, 100, 145, 195, 250]
    .map((r) => `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="#fff" stroke-opacity="${5 / r}"/>`)
    .join('');

/**
 * Kept in a constant because the table uses it twice, once as it is and once through rightToLeft.
 * The rings spread from nearly the same point as the large coin, so move both together. Their
 * opacity is 5 / r, which fades them outwards: about 0.083 at radius 60, 0.02 at 250.
 */
const rozivCard = picture(
  343,
  190,
  ground(['#7A14A8', '#2F0A6B']),
  glow(Lights.pink, { x: 290, y: 20, size: 440, opacity: 0.9 }),
  glow(Lights.violet, { x: 20, y: 190, size: 320 }),
  ripples(270, 54),
  stars(10, 4, { left: 210 }),
  coin({ x: 270, y: 56, size: 80, shadow: true }),
  coin({ x: 210, y: 32, size: 26, blur: 0.7, turn: [0.3, 0.6, 0.3] }),
  sparkle({ x: 308, y: 102 }),
);

/** An open wallet in two halves, so that coins can stand between them. */
function wallet(place: Place): [back: Layer, front: Layer] {
  // Both halves go through the same place, so position, size and tilt agree and the halves line
  // up. The draw callback receives a ready paint reference, not a bare id.
  const half = (draw: (face: string) => string, colors: string[]) =>
    placed(place, (side) => {
      // Ids are shared across an SVG document, so each half needs its own; with one fixed id, both
      // would take the colours of the first gradient.
      const face = newId();
      // The shapes are drawn on a square of 200 units, so a side of 176 scales them by 0.88.
      return `${gradient(face, colors, 0.6)}<g transform="scale(${side / 200})">${draw(`url(#${face})`)}</g>`;
    });
  // Callers unpack this pair by position, so the back must stay first. In the front half the dark
  // rectangle sits 5 units right of and 8 below the face, which gives the leather its thickness.
  return [
    half(
      (face) => `<rect x="22" y="46" width="160" height="122" rx="24" fill="${face}"/>`,
      ['#6B1FC9', '#2A0760'],
    ),
    half(
      (face) => `<rect x="17" y="72" width="166" height="108" rx="24" fill="#4A0A78"/>
        <rect x="12" y="64" width="166" height="110" rx="24" fill="${face}"/>
        <rect x="13" y="65" width="164" height="108" rx="23" fill="none" stroke="#fff" stroke-opacity="0.35" stroke-width="1.5"/>
        <rect x="22" y="74" width="146" height="90" rx="16" fill="none" stroke="#fff" stroke-opacity="0.4" stroke-width="1.2" stroke-dasharray="4 4"/>
        <path d="M190 104H148A19 19 0 0 0 148 142H190Z" fill="#4A0A78" opacity="0.45"/>
        <path d="M184 99H145A19 19 0 0 0 145 137H184Q191 137 191 130V106Q191 99 184 99Z" fill="#8A3BFF" stroke="#fff" stroke-opacity="0.4"/>
        <circle cx="146" cy="118" r="8" fill="${Lights.gold}"/><circle cx="144" cy="116" r="3.5" fill="#FFF1C2"/>`,
      ['#FF8AC2', '#FF0D75', '#8A1FE0'],
    ),
  ];
}

/**
 * The order of the layers makes the coins look tucked in: back, two coins, front. The front's
 * upper edge falls near y = 90, while the first coin reaches from about 53 to 115, so its lower
 * part is hidden. The icon repeats the wallet's turn of -7 to lie flat on it; change both
 * together.
 */
function fullWallet() {
  const [back, front] = wallet({ x: 158, y: 122, size: 176, rotate: -7, shadow: true });
  return picture(
    316,
    220,
    glow(Lights.violet, { size: 220, opacity: 0.8 }),
    rays({ size: 220 }),
    back,
    coin({ x: 128, y: 84, size: 62 }),
    coin({ x: 180, y: 70, size: 54, turn: [0.25, 0.55, 0.3] }),
    front,
    icon('roziv', { x: 130, y: 144, size: 46, rotate: -7 }),
    coin({ x: 226, y: 30, size: 30, blur: 0.5, turn: [0.4, -0.7, 0.2] }),
    coin({ x: 44, y: 150, size: 34, shadow: true, turn: [0.3, 0.6, -0.3] }),
    coin({ x: 280, y: 168, size: 24, blur: 1 }),
    sparkle({ x: 70, y: 62, size: 16 }),
    sparkle({ x: 266, y: 90 }),
  );
}

/** It flies towards the viewer's left, so its far wings look shorter. */
const butterfly = (place: Place) =>
  placed(place, (side) => {
    // One gradient serves both wings, the other the body.
    const [wing, body] = [newId(), newId()];
    // One wing, drawn to the right of x = 0 on a scale of 100 units, serves for both sides.
    const wings = `<g stroke="#FFE3F1" stroke-width="1.6" fill="url(#${wing})">
      <path d="M3 60C16 56 36 60 38 74C39 89 14 92 2 66Z"/><path d="M3 56C6 26 28 4 42 9C56 16 42 54 4 60Z"/></g>
      <path d="M10 50C14 34 26 20 35 19C41 24 32 44 10 52ZM11 65C20 63 30 67 31 74C29 82 17 78 11 65Z" fill="#fff" opacity="0.32"/>
      <circle cx="40" cy="17" r="2.4" fill="#fff"/><circle cx="33" cy="80" r="2" fill="#fff"/>`;
    // The wing's gradient uses the drawing's own units, so its upper and lower parts share one
    // burst of colour from the root at 2, 58. The far wing is flipped and narrowed by -0.72: a tip
    // at x = 42 lands near 18, the near one at 92. The body comes last to cover the roots.
    return `<radialGradient id="${wing}" gradientUnits="userSpaceOnUse" cx="2" cy="58" r="58"><stop stop-color="#5A12B8"/>
        <stop offset="0.45" stop-color="${Lights.pink}"/><stop offset="1" stop-color="#FFB3DC"/></radialGradient>
      ${gradient(body, ['#C9A2FF', '#3A0D80'])}
      <g transform="scale(${side / 100})"><g transform="translate(48 0) scale(-0.72 1) skewY(-8)">${wings}</g>
      <g transform="translate(50 0)">${wings}</g>
      <path d="M48 42C46 32 40 24 33 23M51 42C53 32 57 25 63 23" fill="none" stroke="#E9D2FF" stroke-width="1.8" stroke-linecap="round"/>
      <rect x="45.5" y="40" width="8" height="40" rx="4" fill="url(#${body})"/></g>`;
  });

function emptyWallet() {
  const [back, front] = wallet({ x: 90, y: 76, size: 116, rotate: -7, shadow: true });
  return picture(
    180,
    140,
    glow(Lights.violet),
    back,
    front,
    butterfly({ x: 132, y: 29, size: 46, rotate: 18, shadow: true }),
    sparkle({ x: 30, y: 36 }),
    sparkle({ x: 162, y: 104, size: 8 }),
  );
}

/**
 * The calls to emptyWallet and fullWallet run while this module loads; what they return is stored
 * like the other entries.
 */
export const pictures: Pictures = {
  'portfolio/roziv_card_small': picture(
    343,
    90,
    ground(['#7A14A8', '#43108C']),
    glow(Lights.pink, { x: 20, y: 10, size: 380, opacity: 0.85 }),
    glow(Lights.violet, { x: 330, y: 100, size: 280 }),
    signs(34, 0.05),
    ripples(40, 45),
  ),
  'portfolio/roziv_card_big': rozivCard,
  'portfolio/roziv_card_big_rtl': rightToLeft(rozivCard),
  'portfolio/card_big': picture(
    343,
    190,
    ground(['#33167A', '#190C40']),
    glow(Lights.blue, { x: 310, y: 10, size: 400, opacity: 0.6 }),
    glow(Lights.violet, { x: 20, y: 190, size: 340, opacity: 0.55 }),
    ripples(300, 30),
    stars(10, 7, { left: 220, bottom: 90 }),
  ),
  'portfolio/near_logo': picture(
    20,
    20,
    `<rect width="20" height="20" fill="#fff"/>
    <path d="M6.5 14V6L13.5 14V6" fill="none" stroke="#000" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
  'portfolio/locked_coins': picture(
    228,
    222,
    glow(Lights.pink, { size: 222 }),
    rays({ size: 222 }),
    coin({ x: 62, y: 112, size: 74, turn: [0.2, 0.55, 0.2] }),
    coin({ x: 170, y: 96, size: 62 }),
    solid('lock-key', { x: 114, y: 114, size: 144, rotate: -6, shadow: true }),
    coin({ x: 172, y: 172, size: 50, shadow: true }),
    sparkle({ x: 52, y: 48, size: 16 }),
    sparkle({ x: 188, y: 40 }),
  ),
  'portfolio/locked_background': picture(
    356,
    700,
    ground(['#3A0D6B', '#1A0A38', '#0A051C']),
    glow(Lights.violet, { y: 110, size: 520, opacity: 0.55 }),
    stars(32, 2, { bottom: 240 }),
  ),
  'portfolio/empty_feed': emptyWallet(),
  'portfolio/claimed_coin': picture(
    160,
    160,
    glow(Lights.pink),
    coin({ size: 124, shadow: true }),
    sparkle({ x: 22, y: 36, size: 16 }),
    sparkle({ x: 144, y: 118 }),
  ),
  'request/wallet': fullWallet(),
};
