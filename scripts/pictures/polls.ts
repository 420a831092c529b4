import { Lights, glow, ground, object, picture, rays, sparkle, stars, type Pictures } from './kit';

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

const option = (colors: string[], light: string) =>
  picture(170, 200, ground(colors), glow(light, { y: 70, size: 260 }), stars(14, 2));

const shine = (light: string) =>
  picture(170, 200, glow(light, { y: 70, size: 170, opacity: 0.4 }), rays({ y: 70, size: 240 }, light));

export const pictures: Pictures = {
  'polls/option_1': option(['#6F4356', '#2A1236'], Lights.orchid),
  'polls/option_2': option(['#B80A5C', '#3A0A45'], Lights.pink),
  'polls/option_1_shine': shine(Lights.orchid),
  'polls/option_2_shine': shine(Lights.pink),
  '/sandbox/files/polls/unclaimed': motif('🔥', Lights.pink),
  '/sandbox/files/polls/sports': motif('🚲', Lights.blue),
  '/sandbox/files/polls/steps': motif('👟', Lights.mint),
};
