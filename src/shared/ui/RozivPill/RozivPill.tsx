/*
 * Shows a label and, beside it, a number formatted for the user's locale with an optional
 * currency. The message pattern decides the order of number and currency, so a translation can
 * swap them.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, FormattedNumber } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import type { Tokens } from 'src/utils/decimal';

const messages = {
  amount: { id: 'shared.ui.RozivPill.RozivPill.amount', defaultMessage: '{amount} {currency}' },
};

/**
 * The object and the type share a name, so callers may write `RozivPillType.DARK` or plain
 * `'dark'`. The values are also keys of `styles`, and a new one needs a style there.
 */
export const RozivPillType = { LIGHT: 'light', DARK: 'dark' } as const;
export type RozivPillType = (typeof RozivPillType)[keyof typeof RozivPillType];

interface Props {
  text: ReactNode;
  /**
   * Becomes a plain number for display, so very long amounts lose digits. By default at most three
   * decimals show: 1.23456 reads 1.235 in English.
   */
  amount: Tokens | number;
  currency?: string;
  type?: RozivPillType;
  style?: StyleProp<ViewStyle>;
}

/** An amount with what it stands for. */
export const RozivPill = ({ text, amount, currency, type = RozivPillType.LIGHT, style }: Props) => (
  <View style={[styles.pill, styles[type], style]}>
    <TextStyles.Footnote style={styles.text}>{text}</TextStyles.Footnote>
    <TextStyles.CalloutL>
      <FormattedMessage
        {...messages.amount}
        values={{ amount: <FormattedNumber value={Number(amount)} />, currency }}
      />
    </TextStyles.CalloutL>
  </View>
);

/**
 * The caller's style comes last in the list and can override both the pill and its light or dark
 * variant.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    paddingVertical: rem(8),
    paddingHorizontal: rem(16),
    borderRadius: rem(20),
  },
  light: { backgroundColor: Colors.white5 },
  dark: { borderWidth: 1, borderColor: Colors.white30, backgroundColor: Colors.darkPurple30 },
  text: { flexShrink: 1, color: Colors.white80 },
});
