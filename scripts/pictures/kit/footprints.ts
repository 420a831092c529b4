import { newId, type Layer } from './picture';

/** The print of a right shoe that points up, 100 long and around 0, 0. */
const SOLE =
  'M-2-50C11-50 20-39 20-25C20-12 15-5 14 9H-11C-12-3-20-11-20-25C-20-40-13-50-2-50Z' +
  'M-11 17H14C16 24 17 30 17 35C17 45 11 50 3 50C-6 50-12 44-12 34C-12 29-12 24-11 17Z';
const GROOVES = 'M-24-34Q0-42 24-34M-24-20Q0-28 24-20M-24-6Q0-14 24-6M-24 33Q0 26 24 33';

/** The prints of somebody who walks from place to place, one foot at each. They grow clearer on the way. */
export function footprints(places: [x: number, y: number, length: number][], color = '#fff'): Layer {
  const grooves = newId();
  const prints = places.map(([x, y, length], index) => {
    const [from, to] = [places[index - 1] ?? places[index]!, places[index + 1] ?? places[index]!];
    const heading = (Math.atan2(to[1] - from[1], to[0] - from[0]) * 180) / Math.PI + 90;
    const side = index % 2 ? 1 : -1;
    return `<g transform="translate(${x} ${y}) rotate(${heading}) scale(${length / 100}) translate(${side * 27} 0) rotate(${side * 7}) scale(${side} 1)"
      opacity="${(0.8 * (index + 1)) / places.length}"><path d="${SOLE}" mask="url(#${grooves})"/></g>`;
  });
  return `<mask id="${grooves}" maskUnits="userSpaceOnUse" x="-30" y="-60" width="60" height="120">
      <rect x="-30" y="-60" width="60" height="120" fill="#fff"/><path d="${GROOVES}" fill="none" stroke="#000" stroke-width="5"/></mask>
    <g fill="${color}">${prints.join('')}</g>`;
}
