import { createPalette } from 'libs/design-kit/palette';

export const Colors = createPalette(
  {
    white: [255, 255, 255],
    black: [0, 0, 0],
    pink: [255, 13, 117],
    violet: [25, 3, 58],
    lightPurple: [123, 30, 92],
    mediumPurple: [70, 11, 76],
    darkPurple: [10, 5, 28],
    darkBlue: [0, 20, 48],
    red: [255, 38, 38],
    lightRed: [255, 179, 179],
    darkRed: [118, 13, 0],
    orange: [255, 120, 70],
    green: [76, 139, 108],
    tealGreen: [90, 234, 178],
    yellow: [255, 215, 12],
  },
  [80, 60, 30, 10, 5],
);

/** The fill of what leads on: primary buttons, badges, discs. From the light end to the full pink. */
export const pinkGradient = ['#FF57A0', '#FF0D75'] as const;
