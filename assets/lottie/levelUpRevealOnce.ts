/*
 * Plays one burst of light, starting from the legs as levelUpReveal shows them. Until frame 46 the
 * legs and the glow shrink while they brighten; then sparks, two waves and rays break out
 * together. The clouds and the ground lie behind it all.
 */
import { light, rays, raysPicture, sparks } from './burst';
import { createDocument, ellipse, gradientFill, keys, shapes, type Ease, type Point } from './builder';
import { dustClouds } from './dustClouds';
import { SCREEN, ground, legs, revealPictures } from './levelUpReveal';

const LENGTH = 150;
/** When the legs have gathered their light. */
const BURSTS = 46;
/**
 * The same point as the position of the legs, so the light spreads from their centre. Move both
 * together.
 */
const MIDDLE: Point = [373, 844];

/**
 * Gathering ends at speed and LEAP starts fast, so the turn at the burst is sudden.
 */
const GATHER: Ease = [0.5, 0, 0.9, 0.6];
const LEAP: Ease = [0.1, 0.7, 0.4, 1];

/** A wave of light. */
const wave = (start: number) =>
  shapes(
    [
      ellipse([600, 600]),
      gradientFill({
        type: 'radial',
        from: [0, 0],
        to: [300, 0],
        stops: [
          [0.55, '#FF4FB0', 0],
          [0.85, '#FF8AD0', 0.4],
          [0.94, '#FFE6F6', 0.9],
          [1, '#FFD9F0', 0],
        ],
      }),
    ],
    {
      from: start,
      to: start + 60,
      position: MIDDLE,
      scale: keys([start, 10, LEAP], [start + 60, 330]),
      opacity: keys([start, 0], [start + 8, 90], [start + 60, 0]),
    },
  );

/**
 * The clouds get this document's own rate, 60, where levelUpReveal passes its slower one.
 */
const clouds = dustClouds('image_0', 'image_1', 60);

/** The legs draw the light around them in, and shine out with it. */
export const levelUpRevealOnce = createDocument({
  name: 'level_up_reveal_once',
  size: SCREEN,
  rate: 60,
  frames: [0, LENGTH],
  assets: [...revealPictures, raysPicture('level_up_reveal')],
  layers: [
    ...sparks({ count: 40, middle: MIDDLE, start: BURSTS, end: LENGTH + 20, reach: [480, 820] }),
    wave(BURSTS),
    wave(BURSTS + 12),
    {
      ...legs,
      scale: keys([0, 75.166, GATHER], [BURSTS, 66, LEAP], [BURSTS + 26, 104], [LENGTH, 110]),
      opacity: keys([0, 50, GATHER], [BURSTS, 100]),
    },
    ...rays(
      {
        position: MIDDLE,
        scale: keys([BURSTS, 30, LEAP], [BURSTS + 40, 300], [LENGTH, 330]),
        opacity: keys([BURSTS, 0], [BURSTS + 8, 100]),
      },
      [BURSTS, LENGTH],
    ),
    light(700, ['#FFFFFF', '#FF4FB0', '#7A2CFF'], {
      position: MIDDLE,
      scale: keys([0, 90, GATHER], [BURSTS, 22, LEAP], [BURSTS + 24, 150], [LENGTH, 165]),
      opacity: keys([0, 0, GATHER], [BURSTS, 95], [BURSTS + 30, 80]),
    }),
    clouds.turning,
    clouds.drifting,
    clouds.swaying,
    clouds.still,
    ground,
  ],
});
