/*
 * Joins the kit's text styles, made in white, with the app's own styles and the kit's fonts in one
 * object, and lists the style names as a type.
 */
import { createTextStyle } from 'libs/design-kit/createTextStyle';
import { createTextStyles } from 'libs/design-kit/createTextStyles';
import * as fonts from 'libs/design-kit/fonts';
import { TextType as KitTextType } from 'libs/design-kit/TextStyles';
import { Colors } from './Colors';

export const TextStyles = {
  ...createTextStyles(Colors.white),
  LabelAPY: createTextStyle('LabelAPY', Colors.white, fonts.BlackFont, { size: 70, lineHeight: 84 }),
  // The small callout stands in rows of large ones and keeps their line height.
  CalloutS: createTextStyle('CalloutS', Colors.white, fonts.BoldFont, { size: 12, lineHeight: 22.4 }),
  ...fonts,
};

/**
 * Not derived from `TextStyles`: a style added there needs its name here as well.
 */
export const TextType = { ...KitTextType, LabelAPY: 'LabelAPY', CalloutS: 'CalloutS' } as const;
export type TextType = (typeof TextType)[keyof typeof TextType];
