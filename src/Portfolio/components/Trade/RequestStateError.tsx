/*
 * Shows how a trade ended when it was not completed, and what that means for the payment. The kind
 * of end picks the text, the extra note and the button together: a plain failure leads to a retry,
 * every other end to a pending refund and a way to close. The notes about stuck or leftover money
 * are borrowed from the notice hook's messages, so both places use the same words.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { ErrorIcon } from 'src/shared/ui/ErrorIcon';
import { messages as noticeMessages } from '../../hooks/Trade/useTradeNotice';
import type { TradeEnd } from '../../store/trade/tradeRunState';

/**
 * A failure shows "description" with "action"; the other ends show "refund" with "close". Keep the
 * pairs together, as offering a retry beside a pending refund would mislead.
 */
const messages = {
  heading: { id: 'Portfolio.components.Trade.RequestStateError.heading', defaultMessage: 'Trade failed' },
  description: {
    id: 'Portfolio.components.Trade.RequestStateError.description',
    defaultMessage: 'Something happened{br}while submitting your trade',
  },
  action: {
    id: 'Portfolio.components.Trade.RequestStateError.action',
    defaultMessage: 'Go back and try again',
  },
  refund: {
    id: 'Portfolio.components.Trade.RequestStateError.refund',
    defaultMessage: 'Refund pending',
  },
  close: { id: 'Portfolio.components.Trade.RequestStateError.close', defaultMessage: 'Close' },
};

interface Props {
  /** "failed" means that nothing was sold. Otherwise the payment is to come back, and there is nothing to try again. */
  end: Exclude<TradeEnd, 'completed'>;
  /**
   * Used as the symbol after the amount in the leftover note, so it is a token's symbol and not a
   * sum.
   */
  payment: string;
  /** How much of the payment lies on the exchange, moved for nothing. */
  lying?: string;
  /**
   * Reached for "failed" alone. The other ends have no retry.
   */
  onRetry: () => void;
  /**
   * Reached for every end but "failed", where the single button retries instead.
   */
  onClose: () => void;
}

/** A trade that did not come about, and where its money is. */
export const RequestStateError = ({ end, payment, lying, onRetry, onClose }: Props) => (
  <View style={styles.column}>
    <View style={styles.middle}>
      <ErrorIcon />
    </View>
    <TextStyles.TitleM role="heading" style={styles.text}>
      <FormattedMessage {...messages.heading} />
    </TextStyles.TitleM>
    <View style={styles.panel}>
      <TextStyles.BodyS style={styles.text}>
        <FormattedMessage {...(end === 'failed' ? messages.description : messages.refund)} />
      </TextStyles.BodyS>
      {end === 'stuck' && (
        <TextStyles.BodyS style={styles.text}>
          <FormattedMessage {...noticeMessages.stuck} />
        </TextStyles.BodyS>
      )}
      {end === 'failed' && lying && (
        <TextStyles.BodyS style={styles.text}>
          <FormattedMessage {...noticeMessages.left} values={{ amount: Number(lying), symbol: payment }} />
        </TextStyles.BodyS>
      )}
      <Button color={ButtonColor.SEMIWHITE} onPress={end === 'failed' ? onRetry : onClose}>
        <FormattedMessage {...(end === 'failed' ? messages.action : messages.close)} />
      </Button>
    </View>
  </View>
);

/**
 * The middle part takes the free height, which pushes the heading and the panel to the bottom.
 */
const styles = StyleSheet.create({
  column: { flex: 1, gap: rem(16) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
  panel: {
    gap: rem(16),
    padding: rem(16),
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: Colors.red80,
    backgroundColor: 'rgba(120, 10, 30, 0.35)',
  },
});
