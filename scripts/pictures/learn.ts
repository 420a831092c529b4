import { Lights, coin, glow, ground, object, picture, sparkle, stars, type Pictures } from './kit';

const cover = (emoji: string, light: string) =>
  picture(
    165,
    165,
    ground(),
    stars(16),
    glow(light, { size: 190 }),
    object(emoji, { size: 88, shadow: true }),
    coin({ x: 126, y: 122, size: 34 }),
    sparkle({ x: 34, y: 36 }),
  );

export const pictures: Pictures = {
  '/sandbox/files/learn/lesson_41': cover('👟', Lights.pink),
  '/sandbox/files/learn/lesson_42': cover('🔐', Lights.violet),
  '/sandbox/files/learn/lesson_43': cover('🌱', Lights.mint),
  '/sandbox/files/learn/lesson_45': cover('📈', Lights.blue),
  '/sandbox/files/learn/quest_7': cover('🧭', Lights.orchid),
};
