/**
 * Angles are degrees along the upper half ring: 0 at its left end, 90 at the top, 180 at its right end. The ring's middle
 * lies at (radius, radius).
 */
export interface Slice {
  /** Names it for whoever hears of taps. */
  id?: string;
  fromAngle: number;
  /** How far it reaches from there. */
  toAngle: number;
  colors: readonly [string, string];
  iconUrl?: string;
}

const toRadians = (degrees: number) => {
  'worklet';
  return (degrees * Math.PI) / 180;
};

/** Where a point lies, as the chart sees it. One below the ring belongs to the nearer end. */
export function getAngleOfPoint(x: number, y: number, radius: number): number {
  'worklet';
  if (y >= radius) return x < radius ? 0 : 180;
  return (Math.atan2(radius - y, radius - x) * 180) / Math.PI;
}

/** Borders lie in the middle of the gaps, five degrees before a slice. Before the first slice there is none. */
export function findSlice(angle: number, starts: readonly number[]): number {
  'worklet';
  const next = starts.findIndex((start) => start - 5 > angle);
  return (next < 0 ? starts.length : next) - 1;
}

/** The outline of a piece of the ring, with rounded corners. One that is very short is a little less round. */
export function getSlicePath(
  radius: number,
  strokeWidth: number,
  borderRadius: number,
  fromAngle: number,
  sweep: number,
): string {
  'worklet';
  const inner = radius - strokeWidth;
  const [from, to] = [toRadians(fromAngle), toRadians(fromAngle + Math.max(0, sweep))];
  const corner = Math.min(borderRadius, ((to - from) * inner) / 2.5);
  const outerTurn = Math.asin(corner / (radius - corner));
  const innerTurn = Math.asin(corner / (inner + corner));
  const outerEdge = Math.sqrt((radius - corner) ** 2 - corner ** 2);
  const innerEdge = Math.sqrt((inner + corner) ** 2 - corner ** 2);
  const at = (distance: number, angle: number) =>
    `${(radius - distance * Math.cos(angle)).toFixed(2)} ${(radius - distance * Math.sin(angle)).toFixed(2)}`;
  const round = `A${corner} ${corner} 0 0 1 `;
  return [
    `M${at(innerEdge, from)}L${at(outerEdge, from)}${round}${at(radius, from + outerTurn)}`,
    `A${radius} ${radius} 0 0 1 ${at(radius, to - outerTurn)}${round}${at(outerEdge, to)}`,
    `L${at(innerEdge, to)}${round}${at(inner, to - innerTurn)}`,
    `A${inner} ${inner} 0 0 0 ${at(inner, from + innerTurn)}${round}${at(innerEdge, from)}Z`,
  ].join('');
}
