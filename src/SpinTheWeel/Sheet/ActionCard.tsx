/*
 * Gives both kinds of prize the same frame: the winnings and the claim button come in as children
 * and share a row, with a footer beneath. Band is the strip that the footers are built from.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';

export interface ActionProps {
  /** How much was won. */
  amount: number;
  /**
   * Also true once the reward is claimed, so that the button stays locked while the sheet closes.
   */
  isClaiming: boolean;
  onClaim: () => void;
}

/** A prize that waits, beside the button that claims it. */
export const ActionCard = ({ children, footer }: { children: ReactNode; footer: ReactNode }) => (
  <LinearGradient colors={['#3B1191', '#170838']} style={styles.card}>
    <View style={styles.row}>{children}</View>
    {footer}
  </LinearGradient>
);

/** The darker foot of a card. */
export const Band = ({ children }: { children: ReactNode }) => <View style={styles.band}>{children}</View>;

/**
 * The row wraps, so with large texts the button drops below the winnings instead of squeezing
 * them. Hiding the overflow cuts the band's square corners to the card's round ones.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: rem(16),
    borderRadius: rem(16),
    borderWidth: 1,
    borderColor: Colors.white10,
    overflow: 'hidden',
  },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rem(8),
    padding: rem(12),
  },
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: rem(12),
    paddingHorizontal: rem(12),
    paddingVertical: rem(8),
    backgroundColor: Colors.darkPurple30,
  },
});
