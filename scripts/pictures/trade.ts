/*
 * Draws the trade screens' pictures and a round badge for each currency code, and exports both in
 * one map. The scenes in "artwork" layer glows, rays, objects and coins from the kit with the
 * local candles; the tall digits picture comes from digitStreams(), whose fixed seed gives the
 * same digits on each run. The badges are made by passing every code and its index through disc(),
 * so the order of the imported list decides their colours.
 */
import { currencyCodes } from '../../sandbox/features/trade/currencyCodes';
import {
  Lights,
  coin,
  glow,
  gradient,
  newId,
  object,
  picture,
  rays,
  sparkle,
  stars,
  type Layer,
  type Pictures,
} from './kit';
import { lettering } from './kit/lettering';

/**
 * Taken in turn by the currency's index, so the seventh starts over with the first pair. A code
 * put in the middle of the list shifts the colours of all after it.
 */
const COLORS = [
  ['#6FE3B4', '#1C8F6B'],
  ['#7FB2FF', '#2F56C8'],
  ['#FFC476', '#D5742A'],
  ['#F59AC0', '#B93A79'],
  ['#B9A2FF', '#6A3FD1'],
  ['#7BDCEB', '#1F86A8'],
];

/** Signs that the text font has; other currencies go by their code. */
const signs: Record<string, string> = {
  USD: '$',
  EUR: '€',
  GBP: '£',
  JPY: '¥',
  INR: '₹',
  KRW: '₩',
  ILS: '₪',
  VND: '₫',
  PHP: '₱',
  TRY: '₺',
  UAH: '₴',
  NGN: '₦',
  KZT: '₸',
};

/**
 * Made for a canvas of 32: the circle of radius 16 touches its edges.
 */
function disc(code: string, index: number): Layer {
  // Each disc needs its own id, since its circle finds the gradient by that name.
  const id = newId();
  // Undefined for a code that is not in the table; the next line then letters the code itself.
  const sign = signs[code];
  // Three letters need a smaller size than one sign. The baseline moves with it, about 0.35 of the
  // size below the centre at 16: 6.6 for size 19 and 3.8 for size 11. Change both together, or the
  // text sits off the middle.
  const text = lettering(sign ?? code, sign ? { x: 16, y: 22.6, size: 19 } : { x: 16, y: 19.8, size: 11 });
  return `${gradient(id, COLORS[index % COLORS.length]!)}<circle cx="16" cy="16" r="16" fill="url(#${id})"/>
    <circle cx="16" cy="16" r="14.4" fill="none" stroke="#fff" stroke-opacity=".28" stroke-width=".8"/>
    <path d="${text}" fill="#fff"/>`;
}

/** Candles of a rising price. */
function candles(x: number, y: number, scale: number): Layer {
  // Left, top, height and colour of each body. Heights count downwards, so a smaller top is a
  // higher price, and the last one rises above the given y. With the wicks, the whole takes x from
  // 0 to 74 and y from -16 to 72.
  const bodies = [
    [0, 34, 30, '#FF4F86'],
    [16, 22, 34, '#6FE3B4'],
    [32, 28, 18, '#FF4F86'],
    [48, 8, 30, '#6FE3B4'],
    [64, -8, 26, '#6FE3B4'],
  ] as const;
  // The wick sticks out 8 above and below and is drawn first, so that the body covers its middle.
  const drawn = bodies.map(
    ([left, top, height, color]) =>
      `<path d="M${left + 5} ${top - 8}V${top + height + 8}" stroke="${color}" stroke-width="2" stroke-linecap="round"/>
      <rect x="${left}" y="${top}" width="10" height="${height}" rx="3" fill="${color}"/>`,
  );
  // The scale applies to the candles alone and not to x and y. At 14, 38 and 0.8 they span 14 to
  // 73.2 across and 25.2 to 95.6 down, within the chart's canvas of 100.
  return `<g transform="translate(${x} ${y}) scale(${scale})">${drawn.join('')}</g>`;
}

/** Prices that run down the picture, fainter towards its sides. */
function digitStreams(): Layer[] {
  // One state for all the columns: each goes on where the last one stopped, so they differ. It
  // must not start at 0, which would give nothing but zeros.
  let seed = 7;
  // Whole numbers from 0 up to limit - 1. The state itself keeps its full value; only the result
  // is cut down to the limit.
  const next = (limit: number) => (seed = (seed * 48271) % 2147483647) % limit;
  // Nine columns 41 apart end at x 350, and 40 rows 30 apart end at y 1194, which fits the canvas
  // of 375 by 1212. A change of step or count needs a new canvas size.
  return Array.from({ length: 9 }, (_, column) => {
    const rows = Array.from({ length: 40 }, (__, row) => {
      // The draws for a digit come in the order opacity, figure, colour, and another order gives
      // another picture. The first state is 7 * 48271 = 337897, whose rest is 7, so the opacity is
      // 0.04 + 7 / 110, or 0.104. The range is 0.040 to 0.122.
      const opacity = (0.04 + next(10) / 110).toFixed(3);
      const text = lettering(String(next(10)), {
        x: 22 + column * 41,
        y: 24 + row * 30,
        size: 17,
        face: 'Bold',
      });
      // One result in four is 0, so about a quarter of the digits are pink.
      return `<path d="${text}" fill="${next(4) === 0 ? Lights.pink : '#B9A2FF'}" opacity="${opacity}"/>`;
    });
    // Joined, a column is one string and so a single layer.
    return rows.join('');
  });
}

/**
 * Later layers cover earlier ones, so light comes first, then the main object, then coins and
 * sparkles. Places are in units of each picture's own canvas and do not follow when its width or
 * height changes.
 */
const artwork: Pictures = {
  'trade/empty_history': picture(
    343,
    200,
    glow(Lights.violet, { size: 340, height: 200, opacity: 0.8 }),
    rays({ size: 200 }),
    candles(34, 78, 1.15),
    object('📒', { x: 178, y: 104, size: 104, rotate: -8, shadow: true }),
    coin({ x: 258, y: 76, size: 52, turn: [0.2, 0.5, 0.2], shadow: true }),
    coin({ x: 236, y: 146, size: 38, turn: [0.4, -0.5, 0.1], shadow: true }),
    sparkle({ x: 118, y: 40, size: 14 }),
    sparkle({ x: 296, y: 40 }),
  ),
  'trade/maintenance': picture(
    300,
    258,
    glow(Lights.violet, { size: 280 }),
    rays({ size: 240 }),
    coin({ x: 118, y: 128, size: 118, turn: [0.15, 0.4, 0.1], shadow: true }),
    object('🔧', { x: 204, y: 146, size: 96, rotate: 12, shadow: true }),
    object('⚙️', { x: 214, y: 66, size: 56, shadow: true }),
    sparkle({ x: 60, y: 60, size: 14 }),
    sparkle({ x: 250, y: 210 }),
  ),
  'trade/trade_pause': picture(
    375,
    233,
    glow(Lights.pink, { x: 300, y: 20, size: 320, opacity: 0.5 }),
    glow(Lights.violet, { x: 90, y: 60, size: 340, opacity: 0.8 }),
    stars(16, 5, { bottom: 20 }),
    candles(44, 92, 1.1),
    candles(262, 84, 1.1),
    coin({ x: 188, y: 100, size: 104, shadow: true }),
    object('⏸️', { x: 232, y: 138, size: 52, shadow: true }),
    sparkle({ x: 130, y: 40, size: 14 }),
  ),
  'trade/notebook': picture(
    260,
    256,
    glow(Lights.violet, { size: 256 }),
    rays({ size: 220 }),
    object('📓', { x: 124, y: 136, size: 150, rotate: -8, shadow: true }),
    object('⏱️', { x: 190, y: 78, size: 76, rotate: 10, shadow: true }),
    sparkle({ x: 48, y: 60, size: 16 }),
    sparkle({ x: 214, y: 206 }),
  ),
  'trade/notify': picture(
    220,
    200,
    glow(Lights.violet, { size: 200 }),
    rays({ size: 190 }),
    object('🔔', { x: 106, y: 104, size: 112, rotate: -10, shadow: true }),
    coin({ x: 166, y: 148, size: 52, turn: [0.2, 0.5, 0.2], shadow: true }),
    sparkle({ x: 44, y: 48, size: 14 }),
    sparkle({ x: 178, y: 44 }),
  ),
  'trade/library': picture(
    112,
    100,
    glow(Lights.violet, { size: 112 }),
    object('🏛️', { x: 52, y: 52, size: 78, shadow: true }),
    coin({ x: 90, y: 76, size: 32, turn: [0.2, 0.5, 0.2], shadow: true }),
  ),
  'trade/chart': picture(
    100,
    100,
    glow(Lights.pink, { size: 100, opacity: 0.7 }),
    candles(14, 38, 0.8),
    sparkle({ x: 22, y: 20 }),
  ),
  'trade/circle': picture(
    227,
    227,
    glow(Lights.violet, { size: 227 }),
    rays({ size: 220 }),
    `<circle cx="113.5" cy="113.5" r="74" fill="none" stroke="#fff" stroke-opacity=".16" stroke-width="1.5"/>
    <circle cx="113.5" cy="113.5" r="60" fill="none" stroke="${Lights.pink}" stroke-opacity=".6" stroke-width="2.5"/>`,
    sparkle({ x: 46, y: 70, size: 14 }),
    sparkle({ x: 184, y: 158 }),
  ),
  'trade/asset': picture(
    300,
    304,
    glow(Lights.violet, { size: 300 }),
    rays({ size: 280 }),
    candles(34, 150, 1.5),
    candles(186, 96, 1.3),
    coin({ x: 128, y: 142, size: 132, turn: [0.2, 0.45, 0.1], shadow: true }),
    coin({ x: 214, y: 204, size: 76, turn: [0.3, -0.5, 0.2], shadow: true }),
    object('🔁', { x: 202, y: 84, size: 64, shadow: true }),
    sparkle({ x: 44, y: 70, size: 16 }),
    sparkle({ x: 262, y: 50 }),
    sparkle({ x: 86, y: 262, size: 14 }),
  ),
  'trade/digits': picture(375, 1212, ...digitStreams()),
  'trade/low_near_balance': picture(
    100,
    100,
    glow(Lights.violet),
    object('🪫', { x: 50, y: 52, size: 70, rotate: -8, shadow: true }),
    sparkle({ x: 82, y: 20 }),
  ),
};

/**
 * Keys are in lower case, so USD would be found under /sandbox/files/currencies/usd. If a code
 * came twice, the later disc would replace the earlier one.
 */
const currencies: Pictures = Object.fromEntries(
  currencyCodes.map((code, index) => [
    `/sandbox/files/currencies/${code.toLowerCase()}`,
    picture(32, 32, disc(code, index)),
  ]),
);

/**
 * The two sets can't overwrite each other, as their keys begin with different paths.
 */
export const pictures: Pictures = { ...artwork, ...currencies };
