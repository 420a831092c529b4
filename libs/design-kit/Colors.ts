/*
 * Builds the kit's palette from RGB values and percentages of opacity, then replaces one entry
 * according to the phone's colour scheme.
 */
import { Appearance } from 'react-native';
import { createPalette } from './palette';

const palette = createPalette(
  {
    white: [255, 255, 255],
    classicBlue: [3, 37, 85],
    darkBlue: [25, 24, 65],
    lightBlue: [60, 214, 238],
    red: [255, 38, 38],
    lightGreen: [68, 219, 94],
    darkGreen: [0, 112, 19],
    darkRed: [118, 13, 0],
    golden: [248, 167, 70],
    teal: [90, 234, 178],
    orange: [255, 120, 70],
  },
  [80, 60, 30, 20, 10, 5],
);

/**
 * The spread must come first, or it would overwrite the `darkBlue60` chosen for a dark scheme.
 */
export const Colors = {
  ...palette,
  // The phone's scheme counts as it is when the app starts.
  darkBlue60: Appearance.getColorScheme() === 'dark' ? palette.white10 : palette.darkBlue60,
  darkBlue60Fixed: palette.darkBlue60,
} as const;
