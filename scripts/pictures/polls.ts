/*
 * Composes the pictures for polls: backdrops, options, answers, outcomes and reminders. Small
 * layouts take an emoji, a light or both and return a recipe that is drawn when its entry is
 * called. Pictures that belong together get the same emoji and light, as with the motif and the
 * centrepiece for sports. Layouts without a ground stay see-through, so whatever lies behind them
 * shows.
 */
import { Lights, glow, ground, object, picture, rays, signs, sparkle, stars, type Pictures } from './kit';

/** Stands at the end of a card, on the card's own ground. It changes sides with the layout: no coins, no lettering. */
const motif = (emoji: string, light: string) =>
  picture(
    180,
    180,
    glow(light, { x: 112, size: 136, opacity: 0.55 }),
    object(emoji, { x: 120, y: 86, size: 88, shadow: true }),
    sparkle({ x: 160, y: 40 }),
    sparkle({ x: 80, y: 128, size: 10 }),
  );

/** Stands alone in the middle of the reminder. */
const centrepiece = (emoji: string, light: string) =>
  picture(
    250,
    250,
    rays({ size: 240 }, light),
    glow(light, { size: 240, opacity: 0.6 }),
    object(emoji, { size: 150, shadow: true }),
    sparkle({ x: 206, y: 56, size: 18 }),
    sparkle({ x: 42, y: 176 }),
  );

/**
 * The ground makes this one opaque. Its glow is centred at y 70, above the middle of the 200
 * points, and `shine` uses the same point.
 */
const option = (colors: string[], light: string) =>
  picture(170, 200, ground(colors), glow(light, { y: 70, size: 260 }), stars(14, 2));

/**
 * Same size as an option and the same centre for its light, but without a ground, so it can lie on
 * top of one and line up with it. A change of size or height in one has to be made in the other.
 */
const shine = (light: string) =>
  picture(170, 200, glow(light, { y: 70, size: 170, opacity: 0.4 }), rays({ y: 70, size: 240 }, light));

/** The picture of an option, on a card that has a ground of its own. */
const answer = (emoji: string) => picture(150, 150, object(emoji, { size: 112, shadow: true }));

/** Stands above the words that tell how a vote has gone. */
const outcome = (emoji: string, light: string) =>
  picture(
    200,
    160,
    glow(light, { size: 160, opacity: 0.6 }),
    rays({ size: 190 }, light),
    object(emoji, { size: 112, shadow: true }),
    sparkle({ x: 40, y: 36 }),
    sparkle({ x: 164, y: 120, size: 12 }),
  );

/**
 * The first two share size and stars and differ in their lights alone. In the reminder's
 * background, rays and glow both name y 400, since the default would put them at 320, half of its
 * height. Each option's shine takes the light of the option with the same number.
 */
export const pictures: Pictures = {
  'polls/background': picture(
    375,
    300,
    glow(Lights.violet, { x: 60, y: 20, size: 380, opacity: 0.5 }),
    glow(Lights.pink, { x: 330, y: 0, size: 300, opacity: 0.4 }),
    stars(24, 2),
  ),
  'polls/bg_topic': picture(
    375,
    300,
    glow(Lights.blue, { x: 60, y: 10, size: 360, opacity: 0.45 }),
    glow(Lights.violet, { x: 320, y: 30, size: 340, opacity: 0.5 }),
    stars(24, 2),
  ),
  'polls/choice': picture(
    343,
    72,
    ground(['#2A1146', '#1B0C34']),
    glow(Lights.violet, { x: 60, y: 36, size: 220, opacity: 0.35 }),
    glow(Lights.pink, { x: 320, y: 36, size: 160, opacity: 0.25 }),
  ),
  'polls/handshake': outcome('🤝', Lights.mint),
  'polls/hand_error': outcome('🖐️', Lights.pink),
  'polls/sheet_error': picture(
    188,
    200,
    ground(['#4A0B2C', '#1D0A2C', '#0A051C']),
    glow(Lights.pink, { y: 10, size: 240, opacity: 0.5 }),
  ),
  'polls/sheet_pattern': picture(
    375,
    220,
    signs(44, 0.08),
    glow(Lights.violet, { y: 220, size: 380, opacity: 0.35 }),
  ),
  '/sandbox/files/polls/burn': answer('🔥'),
  '/sandbox/files/polls/share': answer('🎁'),
  '/sandbox/files/polls/parks': motif('🌳', Lights.mint),
  'polls/option_1': option(['#6F4356', '#2A1236'], Lights.orchid),
  'polls/option_2': option(['#B80A5C', '#3A0A45'], Lights.pink),
  'polls/option_1_shine': shine(Lights.orchid),
  'polls/option_2_shine': shine(Lights.pink),
  'polls/reminder_background': picture(
    375,
    640,
    ground(['#4A1270', '#270A4D', '#0A051C']),
    rays({ y: 400, size: 760, opacity: 0.16 }),
    glow(Lights.pink, { y: 400, size: 460, opacity: 0.5 }),
    stars(40, 5),
  ),
  '/sandbox/files/polls/unclaimed': motif('🔥', Lights.pink),
  '/sandbox/files/polls/sports': motif('🚲', Lights.blue),
  '/sandbox/files/polls/unclaimed_drawer': centrepiece('🔥', Lights.pink),
  '/sandbox/files/polls/sports_drawer': centrepiece('🚲', Lights.blue),
  '/sandbox/files/polls/steps': motif('👟', Lights.mint),
};
