/*
 * Builds whole SVG documents as strings, without the kit's layers. rays and ground share the svg
 * wrapper and the fading glow gradient. Their ids are fixed texts, so two results of the same
 * function put inline into one document would clash. draw.mts also loads this module when no
 * feature is named, but finds no `pictures` export and draws nothing.
 */
import { stepsSign, tokenSign } from '../../libs/design-kit/icons/signs';

const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${body}</svg>`;

/**
 * At 45% of the radius the opacity is down to 38% of its start, so 0.5 becomes 0.19, and at the
 * rim it is 0.
 */
const glow = (id: string, color: string, opacity: number) =>
  `<radialGradient id="${id}"><stop stop-color="${color}" stop-opacity="${opacity}"/>
    <stop offset="0.45" stop-color="${color}" stop-opacity="${opacity * 0.38}"/>
    <stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>`;

/** Rays behind an object at "x, y" and the wallet's signs around it, both fading outwards. See-through. */
export function rays(width: number, height: number, x: number, y: number) {
  const reach = Math.hypot(width, height);
  const spread = Math.PI / 15;
  const ray = (_: unknown, index: number) => {
    // A ray starts every 24 degrees and is 10.8 wide, so 15 of them go round once. Ray 1 spans 24
    // to 34.8 degrees.
    const ends = [index * 2 * spread, (index * 2 + 0.9) * spread];
    const corners = ends.map((angle) => `${x + reach * Math.cos(angle)} ${y + reach * Math.sin(angle)}`);
    return `M${x} ${y}L${corners.join('L')}Z`;
  };
  const step = width / 7;
  const signs = Array.from({ length: 56 }, (_, index) => {
    const row = Math.floor(index / 8);
    // Even rows start at 0 and odd ones half a step further left, which staggers the signs.
    const left = ((index % 8) + (row % 2 ? 0 : 0.5) - 0.5) * step;
    const { path, width: signWidth } = index % 2 ? tokenSign : stepsSign;
    const place = `translate(${left} ${row * step}) rotate(${index % 3 ? -14 : 12}) scale(${step / 330})`;
    return `<path transform="${place} translate(${-signWidth / 2} -50)" d="${path}"/>`;
  });
  // Brightness in a mask decides what shows: the stops without a colour are black and hide the top
  // and bottom ends.
  return svg(
    width,
    height,
    `<defs>${glow('light', '#fff', 1)}
      <mask id="fade"><circle cx="${x}" cy="${y}" r="${width * 0.72}" fill="url(#light)"/></mask>
      <linearGradient id="ends" x2="0" y2="1"><stop/><stop offset="0.2" stop-color="#fff"/>
        <stop offset="0.62" stop-color="#fff"/><stop offset="1"/></linearGradient>
      <mask id="middle"><rect width="${width}" height="${height}" fill="url(#ends)"/></mask></defs>
    <g mask="url(#middle)">
      <path mask="url(#fade)" fill="#D45CFF" opacity="0.34" d="${Array.from({ length: 15 }, ray).join('')}"/>
      <g fill="#E9C7FF" opacity="0.07">${signs.join('')}</g>
    </g>`,
  );
}

interface Light {
  color: string;
  opacity: number;
  /** In widths of the picture. */
  x: number;
  /**
   * Also multiplied by the width, not the height: in a picture of 300 by 600, a y of 1 is halfway
   * down.
   */
  y: number;
  radius: number;
}

/** A violet-black ground with soft lights in it. */
export function ground(width: number, height: number, lights: Light[]) {
  const gradients = lights.map(({ color, opacity }, index) => glow(`light${index}`, color, opacity));
  const circles = lights.map(
    ({ x, y, radius }, index) =>
      `<circle cx="${x * width}" cy="${y * width}" r="${radius * width}" fill="url(#light${index})"/>`,
  );
  return svg(
    width,
    height,
    `<defs><linearGradient id="ground" x2="0" y2="1"><stop stop-color="#270A4D"/><stop offset="0.55" stop-color="#140A2C"/>
      <stop offset="1" stop-color="#0A051C"/></linearGradient>${gradients.join('')}</defs>
    <rect width="${width}" height="${height}" fill="url(#ground)"/>${circles.join('')}`,
  );
}
