import { createTextStyle } from './createTextStyle';
import { BlackFont, BoldFont, ExtraBoldFont, MediumFont, RegularFont } from './fonts';

/** The text styles that the kit and the app's own design layer have in common. */
export function createTextStyles(color: string) {
  const style = createTextStyle;
  const Title1 = style('Title1', color, BoldFont, { size: 28, lineHeight: 36.4, letterSpacing: -0.2 });
  const Title2 = style('Title2', color, BoldFont, { size: 24, lineHeight: 31.2, letterSpacing: -0.2 });
  const Title3 = style('Title3', color, BoldFont, { size: 20, lineHeight: 28, letterSpacing: -0.2 });
  return {
    Steps: style('Steps', color, MediumFont, { size: 60, lineHeight: 72, letterSpacing: -0.8 }),
    CardL: style('CardL', color, BlackFont, { size: 56, lineHeight: 67.2 }),
    CardM: style('CardM', color, ExtraBoldFont, { size: 48, lineHeight: 52.8 }),
    MainHeadline: style('MainHeadline', color, BoldFont, { size: 48, lineHeight: 62.4, letterSpacing: -0.6 }),
    SecondaryHeadline: style('SecondaryHeadline', color, BoldFont, {
      size: 36,
      lineHeight: 46.8,
      letterSpacing: -0.4,
    }),
    Title1,
    TitleL: Title1,
    Title2,
    TitleM: Title2,
    Title3,
    TitleS: Title3,
    BodyL: style('BodyL', color, RegularFont, { size: 20, lineHeight: 28, letterSpacing: -0.2 }),
    BodyM: style('BodyM', color, RegularFont, { size: 16, lineHeight: 22.4, letterSpacing: -0.2 }),
    BodyS: style('BodyS', color, RegularFont, { size: 14, lineHeight: 19.6, letterSpacing: -0.2 }),
    CalloutL: style('CalloutL', color, BoldFont, { size: 16, lineHeight: 22.4, letterSpacing: -0.2 }),
    CalloutM: style('CalloutM', color, BoldFont, { size: 12, lineHeight: 16.8 }),
    Footnote: style('Footnote', color, RegularFont, { size: 12, lineHeight: 16.8 }),
    FootnoteCaps: style(
      'FootnoteCaps',
      color,
      MediumFont,
      { size: 12, lineHeight: 16.8 },
      { textTransform: 'uppercase' },
    ),
  };
}
