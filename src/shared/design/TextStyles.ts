import { createTextStyle } from 'libs/design-kit/createTextStyle';
import { createTextStyles } from 'libs/design-kit/createTextStyles';
import * as fonts from 'libs/design-kit/fonts';
import { Colors } from './Colors';

export const TextStyles = {
  ...createTextStyles(Colors.white),
  LabelAPY: createTextStyle('LabelAPY', Colors.white, fonts.BlackFont, { size: 70, lineHeight: 84 }),
  // The small callout stands in rows of large ones and keeps their line height.
  CalloutS: createTextStyle('CalloutS', Colors.white, fonts.BoldFont, { size: 12, lineHeight: 22.4 }),
  ...fonts,
};

export const TextType = {
  LabelAPY: 'LabelAPY',
  CardM: 'CardM',
  CardL: 'CardL',
  Steps: 'Steps',
  MainHeadline: 'MainHeadline',
  SecondaryHeadline: 'SecondaryHeadline',
  Title1: 'Title1',
  Title2: 'Title2',
  Title3: 'Title3',
  BodyL: 'BodyL',
  BodyM: 'BodyM',
  BodyS: 'BodyS',
  CalloutL: 'CalloutL',
  CalloutM: 'CalloutM',
  CalloutS: 'CalloutS',
  Footnote: 'Footnote',
  FootnoteCaps: 'FootnoteCaps',
} as const;
export type TextType = (typeof TextType)[keyof typeof TextType];
