/*
 * Defines the looks a rolling number can take: a text component for each part, the gradient's
 * colours and the pace of the roll. The ticker looks them up by the enum's value, and the record's
 * type demands an entry for every member.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';

export enum StepsTickerStyle {
  MINTING = 'minting',
  CLAIMABLE_INTEREST = 'claimable_interest',
}

interface Look {
  IntegerText: ComponentType<TextProps>;
  FractionText: ComponentType<TextProps>;
  /** From the top right corner to the bottom left one. */
  colors: readonly [string, string, ...string[]];
  /**
   * True rolls at an even speed; false eases in and out.
   */
  isLinearAnimation: boolean;
}

/**
 * Tabular figures are equally wide, so a column keeps its width whichever digit it shows.
 */
const styles = StyleSheet.create({
  integer: { ...TextStyles.MonoBoldFont, color: Colors.white, fontSize: rem(40), lineHeight: rem(52) },
  fraction: { fontSize: rem(24), lineHeight: rem(32), marginBottom: rem(4) },
  interest: { color: Colors.tealGreen, fontVariant: ['tabular-nums'] },
});

const MintingInteger = ({ style, ...props }: TextProps) => (
  <Text maxFontSizeMultiplier={1.1} {...props} style={[styles.integer, style]} />
);

/**
 * Its style comes after the integer's and wins: size 24 replaces 40, while the font and the white
 * stay.
 */
const MintingFraction = ({ style, ...props }: TextProps) => (
  <MintingInteger {...props} style={[styles.fraction, style]} />
);

const Interest = ({ style, ...props }: TextProps) => (
  <TextStyles.TitleL {...props} style={[styles.interest, style]} />
);

export const Styles: Record<StepsTickerStyle, Look> = {
  [StepsTickerStyle.MINTING]: {
    IntegerText: MintingInteger,
    FractionText: MintingFraction,
    colors: ['#978fff', '#ffa5cb', '#ffffff'],
    isLinearAnimation: false,
  },
  [StepsTickerStyle.CLAIMABLE_INTEREST]: {
    IntegerText: Interest,
    FractionText: Interest,
    colors: [Colors.tealGreen, Colors.tealGreen],
    isLinearAnimation: true,
  },
};
