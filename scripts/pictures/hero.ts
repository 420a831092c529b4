/*
 * Draws large images in pixel coordinates and divides them by PIXELS_PER_POINT, as picture takes
 * its size in points. pile converts and places the kit's coins one by one, while platform, wideJar
 * and road return raw SVG that drawn scales down as a whole. These three fetch fresh ids on each
 * call, which ties their fills and strokes to their own gradients.
 */
import { Lights, coin, glow, gradient, newId, picture, type Pictures } from './kit';
import { PIXELS_PER_POINT } from './kit/picture';

/** Battle coins as they pile up: the stage in which each one comes, its middle, and how far it is tipped. */
const PILE = [
  [1, 326, 1118, -0.9],
  [1, 466, 1122, -1.0],
  [1, 396, 1046, -0.7],
  [1, 330, 974, -1.0],
  [1, 448, 962, -0.5],
  [2, 604, 1122, -0.8],
  [2, 742, 1118, -1.0],
  [2, 536, 1040, -1.0],
  [3, 672, 1040, -0.6],
  [3, 756, 1028, -1.0],
  [4, 596, 960, -0.9],
  [4, 384, 892, -0.8],
  [5, 704, 950, -0.9],
  [5, 520, 880, -0.6],
  [6, 646, 872, -1.0],
  [6, 324, 862, -0.9],
  [6, 440, 812, -1.0],
  [7, 768, 900, -0.7],
  [7, 576, 804, -0.8],
  [8, 700, 800, -1.0],
  [8, 360, 768, -0.6],
  [9, 790, 792, -0.9],
  [9, 494, 730, -0.7],
  [9, 624, 716, -1.0],
  [10, 402, 690, -1.0],
  [10, 742, 690, -0.6],
  [10, 556, 630, -0.8],
  [10, 664, 616, -0.9],
] as const;
/**
 * In pixels, like the positions in PILE. pile subtracts the crop's middle and adds half its size:
 * in stage 1 the first coin's x is 326 - 392 + 157 = 91. A coin's turn depends on its index after
 * filtering, so PILE has to stay sorted by stage; that way earlier coins keep their index, and
 * with it their turn, as the pile grows.
 */
const COIN = 168;

/** The pile up to a stage, cut out around a middle. Later coins lie behind the earlier ones. */
const pile = (upTo: number, [width, height]: [number, number], [x, y]: [number, number]) =>
  picture(
    width / PIXELS_PER_POINT,
    height / PIXELS_PER_POINT,
    ...PILE.filter(([stage]) => stage <= upTo)
      .map(([, coinX, coinY, tip], index) =>
        coin({
          isBattleCoin: true,
          x: (coinX - x + width / 2) / PIXELS_PER_POINT,
          y: (coinY - y + height / 2) / PIXELS_PER_POINT,
          size: COIN / PIXELS_PER_POINT,
          shadow: true,
          turn: [tip, index % 2 ? 0.35 : -0.35, (index % 5) * 0.5 - 1],
        }),
      )
      .reverse(),
  );

/**
 * Painted from back to front: blurred light, side, lower rim, then the top. The side closes with a
 * straight line at y 88 from 23 to 1003, which the equally wide top ellipse covers.
 */
const platform = () => {
  const [top, side, rim, soft] = [newId(), newId(), newId(), newId()];
  // The filter's region is enlarged because SVG's default adds only 10% on each side: for this
  // ellipse, 148 high, that is about 15, and a blur with a deviation of 14 spreads further.
  return `${gradient(top, ['#5A1FB0', '#2B0E5E'])}
    <linearGradient id="${side}"><stop stop-color="#2A0B58"/><stop offset="0.3" stop-color="#7A2CFF"/>
      <stop offset="0.55" stop-color="#4A1590"/><stop offset="1" stop-color="#1A0640"/></linearGradient>
    <linearGradient id="${rim}"><stop stop-color="#A42CFF"/><stop offset="0.4" stop-color="#FFB8E4"/>
      <stop offset="1" stop-color="#FF0D75"/></linearGradient>
    <filter id="${soft}" x="-20%" y="-60%" width="140%" height="220%"><feGaussianBlur stdDeviation="14"/></filter>
    <ellipse cx="513" cy="176" rx="470" ry="74" fill="#FF0D75" opacity="0.4" filter="url(#${soft})"/>
    <path d="M23 88v56c0 54 219 98 490 98s490-44 490-98v-56z" fill="url(#${side})"/>
    <path d="M25 150c0 54 219 94 488 94s488-40 488-94" fill="none" stroke="url(#${rim})" stroke-width="7"/>
    <ellipse cx="513" cy="88" rx="490" ry="80" fill="url(#${top})" stroke="url(#${rim})" stroke-width="8"/>
    <ellipse cx="513" cy="90" rx="400" ry="58" fill="none" stroke="#E9B8FF" stroke-width="4" opacity="0.35"/>`;
};

/** A wide jar with a lid, through which the pile is seen. */
const wideJar = () => {
  const [glass, rim, lid, shine] = [newId(), newId(), newId(), newId()];
  // One outline for both fill and stroke, so that they match. Its flat top at 128 is painted over
  // by the lid, which reaches from 14 to 130.
  const body =
    'M150 128H746V150C746 190 868 200 868 310V730C868 806 800 836 700 836H196C96 836 28 806 28 730V310C28 200 150 190 150 150Z';
  // The sine crowds the ribs towards the ends, as on a round lid seen from the side: rib 10 stands
  // at 448, the middle, and rib 11 about 44 further, while ribs 19 and 20 are only some 9 apart.
  const ribs = Array.from(
    { length: 21 },
    (_, index) => `M${448 + 306 * Math.sin((index - 10) * 0.145)} 36v76`,
  );
  // The glass has an opacity of about 0.1 across the middle and up to 0.36 at the sides; a denser
  // middle would veil the pile. The lid's ribs and highlight have to follow the lid, or it would
  // cover them.
  return `<linearGradient id="${glass}"><stop stop-color="#E9B8FF" stop-opacity="0.34"/><stop offset="0.16" stop-color="#C08AFF" stop-opacity="0.1"/>
      <stop offset="0.8" stop-color="#C08AFF" stop-opacity="0.08"/><stop offset="1" stop-color="#FF8AD0" stop-opacity="0.36"/></linearGradient>
    ${gradient(rim, ['#FFFFFF', '#E9B8FF', '#FF5CA2'], 0.7)}
    <linearGradient id="${lid}"><stop stop-color="#C2085C"/><stop offset="0.25" stop-color="#FF9CCB"/>
      <stop offset="0.6" stop-color="#FF0D75"/><stop offset="1" stop-color="#6B0A5C"/></linearGradient>
    <linearGradient id="${shine}" x2="0" y2="1"><stop stop-color="#fff" stop-opacity="0.75"/><stop offset="1" stop-color="#fff" stop-opacity="0.08"/></linearGradient>
    <path d="${body}" fill="url(#${glass})"/>
    <path d="${body}" fill="none" stroke="url(#${rim})" stroke-width="11"/>
    <path d="M112 264C76 284 66 310 66 350V640" fill="none" stroke="url(#${shine})" stroke-width="30" stroke-linecap="round"/>
    <path d="M824 330V690C824 740 806 768 776 784" fill="none" stroke="#fff" stroke-width="13" stroke-linecap="round" opacity="0.35"/>
    <rect x="168" y="118" width="560" height="34" rx="15" fill="#fff" opacity="0.34"/>
    <rect x="128" y="14" width="640" height="116" rx="36" fill="url(#${lid})"/>
    <path d="${ribs.join('')}" stroke="#6B0A5C" stroke-width="6" stroke-linecap="round" opacity="0.4"/>
    <path d="M172 26H724" stroke="#fff" stroke-width="8" stroke-linecap="round" opacity="0.6"/>`;
};

/** A drawing in pixels. */
const drawn = (width: number, height: number, ...layers: string[]) =>
  picture(
    width / PIXELS_PER_POINT,
    height / PIXELS_PER_POINT,
    `<g transform="scale(${1 / PIXELS_PER_POINT})">${layers.join('')}</g>`,
  );

/** Three lanes that run towards the viewer, and the strip on which tiles are tapped. */
const road = () => {
  const [ground, lane, strip, soft] = [newId(), newId(), newId(), newId()];
  const line = (top: number, bottom: number, color: string, width: number) =>
    `<path d="M${top} 0L${bottom} 1050" stroke="${color}" stroke-width="${width}"/>`;
  // These run along the sides of the lane shape, 70 to -40 and 680 to 790, and must change with
  // it. They are painted twice: blurred as a light, then sharp on top.
  const edges = [line(70, -40, '#FF5CA2', 9), line(680, 790, '#FF5CA2', 9)].join('');
  // The dividers stand at the thirds of the lane: at the top, 70 + 610 / 3 is about 273.
  const lanes = [line(273, 236, '#E9B8FF', 3), line(477, 514, '#E9B8FF', 3)].join('');
  // The strip's corners lie on the lane's sides: at y 486 the left side has moved by 110 * 486 /
  // 1050, about 51, from 70 to 19. If the strip moves up or down, its x values have to be worked
  // out again.
  return `${gradient(ground, ['#6D1947', '#3A0F5E', '#1A0838'])}${gradient(lane, ['#4A1270', '#2B0E5E', '#180736'])}
    <linearGradient id="${strip}"><stop stop-color="#FF0D75" stop-opacity="0.15"/><stop offset="0.5" stop-color="#FF8AD0" stop-opacity="0.5"/>
      <stop offset="1" stop-color="#FF0D75" stop-opacity="0.15"/></linearGradient>
    <filter id="${soft}" x="-50%" width="200%"><feGaussianBlur stdDeviation="16"/></filter>
    <rect width="750" height="1050" fill="url(#${ground})"/>
    <path d="M70 0H680L790 1050H-40Z" fill="url(#${lane})"/>
    <g filter="url(#${soft})" opacity="0.9">${edges}</g>${edges}<g opacity="0.3">${lanes}</g>
    <path d="M19 486H731L751 676H-1Z" fill="url(#${strip})"/>
    <path d="M19 486H731M-1 676H751" stroke="#FFD9F0" stroke-width="4" opacity="0.75"/>`;
};

// Both halves of the jar's animation show the first and the fifth stage, and the platform: each is one file.
export const pictures: Pictures = {
  '/assets/lottie/hero_gameplay/road': drawn(750, 1050, road()),
  '/assets/lottie/bc_jar_part_1/im_00': pile(1, [314, 493], [392, 959]),
  '/assets/lottie/bc_jar_part_1/im_01': pile(2, [609, 493], [540, 960]),
  '/assets/lottie/bc_jar_part_1/im_02': pile(3, [609, 493], [540, 960]),
  '/assets/lottie/bc_jar_part_1/im_03': pile(4, [617, 493], [542, 960]),
  '/assets/lottie/bc_jar_part_1/im_04': pile(5, [617, 493], [542, 960]),
  '/assets/lottie/bc_jar_part_1/im_05': drawn(1027, 276, platform()),
  '/assets/lottie/bc_jar_part_2/im_00': drawn(896, 873, wideJar()),
  '/assets/lottie/bc_jar_part_2/im_02': pile(6, [617, 493], [543.5, 960]),
  '/assets/lottie/bc_jar_part_2/im_03': pile(7, [633, 493], [552, 960.5]),
  '/assets/lottie/bc_jar_part_2/im_04': pile(8, [633, 539], [549.5, 937.5]),
  '/assets/lottie/bc_jar_part_2/im_05': pile(9, [660, 613], [566, 900]),
  '/assets/lottie/bc_jar_part_2/im_06': pile(10, [660, 686], [565, 864]),
  '/assets/lottie/bc_jar_part_2/im_09': picture(
    1066 / PIXELS_PER_POINT,
    350,
    glow(Lights.gold, { size: 350, opacity: 0.9 }),
    glow('#FFF3C4', { size: 210, opacity: 0.8 }),
  ),
};
