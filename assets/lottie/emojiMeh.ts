/*
 * Shows a still face with a flat mouth that blinks once, early on, and then holds until the end.
 * Each eye is squeezed flat while a short line in front of it stands in as the closed lid.
 */
import { keys, outline, path, shapes, stroke, type Ease, type Point } from './builder';
import { createEmoji, eye, face } from './emoji';

const SNAP: Ease = [0.333, 0, 0.19, 1];

const blink = (side: 'left' | 'right', position: Point) => {
  // The sign goes into each scale key, so the right eye stays mirrored throughout: it goes from
  // [-122, 190] to [-154, 25] and back.
  const direction = side === 'left' ? 1 : -1;
  return eye(side, {
    position,
    scale: keys(
      [0, [122 * direction, 190], SNAP],
      [6, [154 * direction, 25], SNAP],
      [13, [117 * direction, 206], [0.167, 0, 0.833, 1]],
      [18, [122 * direction, 190]],
    ),
  });
};

/**
 * Shown just from frame 4 to 8, around frame 6 where the eye is flattest.
 */
const closedEye = (position: Point) =>
  shapes([path(outline('M-37.125 0L37.125 0')), stroke('#000000', 17)], { position, from: 4, to: 8 });

/** A flat mouth and one blink. */
export const emojiMeh = createEmoji({
  name: 'emoji_meh',
  length: 104,
  layers: [
    closedEye([660.375, 432.25]),
    blink('right', [661, 432]),
    closedEye([419.625, 432.25]),
    blink('left', [419, 432]),
    shapes([path(outline('M342 632L736 630')), stroke('#000000', 35, 'butt')]),
    face(),
  ],
});
