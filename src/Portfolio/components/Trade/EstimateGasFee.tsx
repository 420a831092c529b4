/*
 * Shows one row with the estimated network fee: a pressable title with an information icon, and
 * the amount in dollars and in the token. While the estimate is partial, a placeholder stands
 * where the amount will be. The component keeps no state and does no conversion; it formats the
 * two amounts it is given.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { touchReach } from 'libs/design-kit/touchReach';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { tradeScreen } from 'src/shared/testIds';
import { AmountPlaceholder } from 'src/shared/ui/AmountPlaceholder';
import { InformationIcon } from 'src/shared/ui/InformationIcon';

/**
 * In price the first dollar sign is plain text and the braces after it are a message placeholder,
 * so the string must not become a template literal. The formats fix the decimals at two and four:
 * 1.5 and 0.01234 with the symbol NEAR give "$1.50 (0.0123 NEAR)".
 */
const messages = {
  title: { id: 'Portfolio.components.Trade.EstimateGasFee.title', defaultMessage: 'Estimated network fee' },
  price: {
    id: 'Portfolio.components.Trade.EstimateGasFee.price',
    // eslint-disable-next-line no-template-curly-in-string
    defaultMessage: '${fiatValue, number, ::.00} ({tokenValue, number, ::.0000} {tokenSymbol})',
  },
};

interface Props {
  /**
   * Printed as it stands after the token amount, so it has to be a symbol fit for display.
   */
  selectedToken: string;
  tokenAmount: number;
  /**
   * Has to be in dollars already, because the message puts a dollar sign in front of it.
   */
  fiatAmount: number;
  /** It isn't known yet what the trade needs first. */
  isPartial: boolean;
  onPress: () => void;
}

/** What the network will take. */
export const EstimateGasFee = ({ selectedToken, tokenAmount, fiatAmount, isPartial, onPress }: Props) => (
  <View style={styles.row}>
    <TouchableOpacity
      role="button"
      onPress={onPress}
      style={[styles.title, touchReach(rem(12))]}
      testID={tradeScreen.gasFeesButton}
    >
      <TextStyles.Footnote style={styles.faint} testID={tradeScreen.gasFeesTitle}>
        <FormattedMessage {...messages.title} />
      </TextStyles.Footnote>
      <InformationIcon width={rem(14)} height={rem(14)} fillColor={Colors.white60} />
    </TouchableOpacity>
    {isPartial ? (
      <AmountPlaceholder style={styles.placeholder} />
    ) : (
      <TextStyles.Footnote style={styles.price} testID={tradeScreen.gasFeesPrice}>
        <FormattedMessage
          {...messages.price}
          values={{ fiatValue: fiatAmount, tokenValue: tokenAmount, tokenSymbol: selectedToken }}
        />
      </TextStyles.Footnote>
    )}
  </View>
);

/**
 * The title may shrink and the price may not, so a long title gives way first. The price is still
 * capped at 64% of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rem(6),
    padding: rem(12),
    borderRadius: rem(12),
    backgroundColor: Colors.white5,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: rem(4), flexShrink: 1 },
  faint: { color: Colors.white80, flexShrink: 1 },
  placeholder: { width: rem(110), height: rem(16), borderRadius: rem(6) },
  price: { flexShrink: 0, maxWidth: '64%', textAlign: 'right' },
});
