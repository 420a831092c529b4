/*
 * Maps each amount style to the measures it is drawn with: the digits' text component, size and
 * line height, the icon's size and colour, and the gaps at both sides. Small builders make the
 * plain looks; entries that differ spread such a look and add or replace a field. All of it is
 * built once, when the module loads, and some entries share one digit object, so a change made to
 * a look at run time would show in others.
 */
import { Colors, TextStyles } from 'src/shared/design';
import type { TextStyleComponent } from 'libs/design-kit/createTextStyle';

export const AnimatedAmountStyle = {
  DEFAULT: 'default',
  CURRENCY_EXCHANGE: 'currency_exchange',
  CHALLENGE_STAKE: 'challenge_stake',
  DASHBOARD_BALANCE: 'dashboard_balance',
  JAR_BALANCE: 'jar_balance',
  JAR_BALANCE_WIDGET: 'jar_balance_widget',
  DAILY_CLAIM_POPUP: 'daily_claim_popup',
  DAILY_CLAIM_DASHBOARD: 'daily_claim_dashboard',
  JARS_CLAIMABLE_REWARDS: 'jars_claimable_rewards',
} as const;
export type AnimatedAmountStyle = (typeof AnimatedAmountStyle)[keyof typeof AnimatedAmountStyle];

export interface DigitLook {
  Text: TextStyleComponent;
  size: number;
  lineHeight: number;
  color?: string;
}

export interface Look {
  Digit: DigitLook;
  /** The decimal point and what follows it; the digit look when absent. */
  FractionDigit?: DigitLook;
  rozivIconWidth: number;
  rozivIconHeight: number;
  rozivIconColor?: string;
  leftViewGap: number;
  rightViewGap: number;
}

const digit = (Text: TextStyleComponent, size: number, lineHeight: number, color?: string): DigitLook => ({
  Text,
  size,
  lineHeight,
  color,
});

const look = (Digit: DigitLook, rozivIconWidth: number, rozivIconHeight: number, gap: number): Look => ({
  Digit,
  rozivIconWidth,
  rozivIconHeight,
  leftViewGap: gap,
  rightViewGap: gap,
});

/**
 * The line height is worked out by hand from the size: 48 × 1.3 = 62.4 and 28 × 1.3 = 36.4, but 20
 * × 1.4 = 28.
 */
const headline = digit(TextStyles.MainHeadline, 48, 62.4);
const title = digit(TextStyles.TitleL, 28, 36.4);
const smallTitle = digit(TextStyles.TitleS, 20, 28);
const green = { rozivIconColor: Colors.tealGreen };

/**
 * The Record type turns a style without a look into a compile error. Where an entry spreads a
 * digit, the colour must come after the spread: `title` has a `color` key that holds undefined,
 * which would wipe out a colour set before it.
 */
export const Styles: Record<AnimatedAmountStyle, Look> = {
  default: look(digit(TextStyles.CardL, 56, 67.2), 52, 48, 8),
  currency_exchange: look(title, 26, 18, 4),
  challenge_stake: look(headline, 44, 32, 8),
  dashboard_balance: {
    ...look(headline, 38, 28, 4),
    FractionDigit: { ...smallTitle, color: Colors.white60 },
  },
  jar_balance: look(title, 24, 18, 4),
  jar_balance_widget: { ...look({ ...title, color: Colors.tealGreen }, 24, 18, 4), ...green },
  daily_claim_popup: look(digit(TextStyles.SecondaryHeadline, 36, 46.8), 34, 26, 6),
  daily_claim_dashboard: look(smallTitle, 20, 16, 4),
  jars_claimable_rewards: {
    ...look(digit(TextStyles.CalloutL, 16, 22.4, Colors.tealGreen), 16, 12, 4),
    ...green,
  },
};
