import { gradient } from './grounds';
import { coin } from './objects';
import { group, newId, placed, type Layer, type Place } from './picture';

// In a square of 100.
const GLASS =
  'M31 15H69V20C69 25 84 26 84 42V81C84 92 77 97 66 97H34C23 97 16 92 16 81V42C16 26 31 25 31 20Z';

/** From the bottom of the jar up: middle, size and tilt. */
const HEAP: [x: number, y: number, size: number, rotate: number][] = [
  [31, 82, 25, -24],
  [69, 82, 25, 28],
  [50, 83, 26, 4],
  [33, 64, 26, 18],
  [68, 63, 25, -16],
  [50, 67, 29, -8],
  [38, 46, 25, -30],
  [61, 45, 27, 14],
];

interface Jar extends Place {
  /** From 0, empty, to 1, full of coins. */
  fill?: number;
  /** Of the lid, from top to bottom. */
  lid?: string[];
  /** Turns the coins around the colour wheel. */
  hue?: number;
}

/** A glass jar with a lid. Sharp at any size. */
export const jar = ({ fill = 1, lid = ['#FF8AC2', '#FF0D75', '#9A0F8E'], hue, ...place }: Jar = {}): Layer =>
  placed(place, async (side) => {
    const unit = side / 100;
    const [glass, edge, cap, soft, inside] = [newId(), newId(), newId(), newId(), newId()];
    const coins = HEAP.slice(0, Math.round(fill * HEAP.length)).map(([x, y, size, rotate]) =>
      coin({ x: x * unit, y: y * unit, size: size * unit, rotate, hue, shadow: true }),
    );
    const ribs = Array.from({ length: 11 }, (_, index) => `M${30 + index * 4} 6.5V13.5`);
    return `<defs>${gradient(glass, ['#8F5BFF', '#5A12B8', '#B327B9'], 0.4)}${gradient(cap, lid, 0.15)}
        ${gradient(edge, ['#FFFFFF', '#C79BFF', '#FF9BD0'], 0.8)}
        <filter id="${soft}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="2.2"/></filter>
        <clipPath id="${inside}"><path d="${GLASS}"/></clipPath></defs>
      <path transform="scale(${unit})" d="${GLASS}" fill="url(#${glass})" opacity="0.5"/>
      ${await group(coins)({ width: side, height: side })}
      <g transform="scale(${unit})" fill="none" stroke-linecap="round">
        <g clip-path="url(#${inside})">
          <path d="${GLASS}" stroke="#E2C4FF" stroke-width="6" opacity="0.55" filter="url(#${soft})"/>
          <path d="M12 20H46L26 100H12Z" fill="#fff" opacity="0.07"/>
        </g>
        <path d="${GLASS}" stroke="url(#${edge})" stroke-width="1.1" opacity="0.85"/>
        <path d="M30 30.5C24.5 33 22 37 22 43V58M22 65V68" stroke="#fff" stroke-width="2.6" opacity="0.7"/>
        <path d="M79 70V80C79 88 75 91.5 68 92.3" stroke="#fff" stroke-width="1.4" opacity="0.4"/>
        <rect x="25" y="3" width="50" height="14" rx="4.5" fill="url(#${cap})"/>
        <path d="${ribs.join('')}" stroke="#3A0650" stroke-width="0.8" opacity="0.22"/>
        <path d="M29.5 4.3H70.5" stroke="#fff" stroke-width="1" opacity="0.65"/>
      </g>`;
  });
