import { Colors } from './Colors';
import { createTextStyles } from './createTextStyles';
import * as fonts from './fonts';

export const TextStyles = { ...createTextStyles(Colors.white), ...fonts };

export const TextType = {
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
  Footnote: 'Footnote',
  FootnoteCaps: 'FootnoteCaps',
} as const;
export type TextType = (typeof TextType)[keyof typeof TextType];
