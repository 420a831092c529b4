/*
 * Shows the entry fee above an orange band with a warning and the available balance. The fee comes
 * from the pool and the balance from the store. Nothing here compares the two: whoever draws this
 * box has already decided that the balance falls short.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { getFormattedAvailableRozivBalance } from 'src/shared/chain/balances/balancesSelectors';
import { TextStyles, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';
import { chunk } from 'src/shared/ui/chunk';
import { cut } from 'src/utils/decimal';
import { useTrivia } from '../../hooks/useTrivia';

/**
 * Both amounts are formatted with at most two decimals and no padding, so 2 reads 2 and 2.5 reads
 * 2.5. The Bold tag is matched by name with the Bold value given to the message, so the two names
 * must stay the same.
 */
const messages = {
  heading: {
    id: 'Trivia.components.shared.InsufficientBalance.messages.heading',
    defaultMessage: '{roziv}{fee, number, ::.##} required to enter',
  },
  warning: {
    id: 'Trivia.components.shared.InsufficientBalance.messages.warning',
    defaultMessage: 'Insufficient balance',
  },
  available: {
    id: 'Trivia.components.shared.InsufficientBalance.messages.available',
    defaultMessage: 'Available <Bold>{roziv}{balance, number, ::.##}</Bold>',
  },
};

/** What the entry costs, and what the user has. */
export function InsufficientBalance() {
  // A missing pool gives a fee of 0.
  const { pool } = useTrivia();
  // An empty or missing balance also counts as 0. The value passes through cut with two places
  // before it becomes a number, while the fee is left to the message's own rounding.
  const balance = useAppSelector(getFormattedAvailableRozivBalance);
  return (
    <GradientBorderedView
      colors={['rgba(183, 51, 2, 0.3)', 'rgba(255, 120, 70, 0.3)']}
      startPoint={leftMiddle}
      endPoint={rightMiddle}
      borderRadius={12}
      style={styles.box}
    >
      <TextStyles.CalloutL style={styles.heading}>
        <FormattedMessage {...messages.heading} values={{ fee: Number(pool?.join_fee.human ?? 0) }} />
      </TextStyles.CalloutL>
      <LinearGradient
        colors={['rgba(183, 51, 2, 0.8)', 'rgba(255, 120, 70, 0.8)']}
        start={leftMiddle}
        end={rightMiddle}
        style={styles.band}
      >
        <TextStyles.Footnote style={styles.text}>
          <FormattedMessage {...messages.warning} />
        </TextStyles.Footnote>
        <TextStyles.Footnote>
          <FormattedMessage
            {...messages.available}
            values={{ balance: cut(balance || 0, 2).toNumber(), Bold: chunk(TextStyles.CalloutM) }}
          />
        </TextStyles.Footnote>
      </LinearGradient>
    </GradientBorderedView>
  );
}

/**
 * The band has square corners, so the box clips it to its rounded border. On a narrow line the
 * warning shrinks and wraps, and the balance keeps its width.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1, overflow: 'hidden' },
  heading: { textAlign: 'center', padding: rem(10) },
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: rem(8),
    paddingVertical: rem(6),
    paddingHorizontal: rem(12),
  },
  text: { flexShrink: 1 },
});
