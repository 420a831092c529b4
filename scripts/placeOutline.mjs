import opentype from 'opentype.js';

/** An outline, scaled and moved. Fonts count heights upwards: "flip" turns it over. */
export function placeOutline(path, { x, y, scale, flip = false }) {
  const outline = opentype.Path.fromSVG(path, { flipY: false });
  for (const command of outline.commands) {
    for (const key of ['x', 'x1', 'x2']) if (key in command) command[key] = x + command[key] * scale;
    for (const key of ['y', 'y1', 'y2']) {
      if (key in command) command[key] = y + command[key] * scale * (flip ? -1 : 1);
    }
  }
  return outline;
}
