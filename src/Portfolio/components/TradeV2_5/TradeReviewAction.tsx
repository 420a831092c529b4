/*
 * Shows the gas fee as an amount of the gas token with its worth in dollars below, and under that
 * the control that confirms the trade. The parent works out the figures and the loading state;
 * this part only formats them and passes the swipe on.
 */
import { loader18Light } from 'assets/lottie/loader18Light';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Animation } from 'platform/animation';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { InformationIcon } from 'src/shared/ui/InformationIcon';
import { SwipeLabel } from 'src/shared/ui/Swipeable/SwipeLabel';
import { SwipeableButton } from 'src/shared/ui/Swipeable/SwipeableButton';

/**
 * `amount` serves both lines of the fee, with the gas token or USD as its currency. It rounds to
 * six decimals at most, so 0.0012345678 shows as 0.001235.
 */
const messages = {
  fee: { id: 'Portfolio.components.TradeV2_5.TradeReviewAction.fee', defaultMessage: 'Gas fee' },
  amount: {
    id: 'Portfolio.components.TradeV2_5.TradeReviewAction.amount',
    defaultMessage: '{amount, number, ::.######} {currency}',
  },
  action: { id: 'Portfolio.components.TradeV2_5.TradeReviewAction.action', defaultMessage: 'Swipe to trade' },
};

interface Props {
  gasToken: string;
  gasAmount: number;
  /** In dollars. */
  gasPrice: number;
  /**
   * Replaces the swipe button with an animation rather than disabling it, so no second swipe can
   * be made while this is true. When it turns false again, a newly mounted button takes the place,
   * with nothing left over from the earlier swipe.
   */
  loading: boolean;
  onSwipe: () => void;
}

/** What the network would take, and the swipe that ends the review. */
export const TradeReviewAction = ({ gasToken, gasAmount, gasPrice, loading, onSwipe }: Props) => (
  <View style={styles.column}>
    <View style={styles.gas}>
      <View style={styles.fee}>
        <TextStyles.CalloutM>
          <FormattedMessage {...messages.fee} />
        </TextStyles.CalloutM>
        <InformationIcon width={rem(14)} height={rem(14)} fillColor={Colors.white60} />
      </View>
      <View style={styles.amounts}>
        <TextStyles.CalloutM>
          <FormattedMessage {...messages.amount} values={{ amount: gasAmount, currency: gasToken }} />
        </TextStyles.CalloutM>
        <TextStyles.Footnote style={styles.price}>
          <FormattedMessage {...messages.amount} values={{ amount: gasPrice, currency: 'USD' }} />
        </TextStyles.Footnote>
      </View>
    </View>
    {loading ? (
      <View style={styles.loader}>
        <Animation source={loader18Light} autoPlay loop style={styles.dots} />
      </View>
    ) : (
      <SwipeableButton onSwipe={onSwipe}>
        <SwipeLabel>
          <FormattedMessage {...messages.action} />
        </SwipeLabel>
      </SwipeableButton>
    )}
  </View>
);

/**
 * The loader has a minimum height and centres its animation in it, so the shorter dots don't make
 * the bar collapse to their own height.
 */
const styles = StyleSheet.create({
  column: { gap: rem(12) },
  gas: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rem(12),
    padding: rem(12),
    borderRadius: rem(16),
    backgroundColor: Colors.white10,
  },
  fee: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: rem(4) },
  amounts: { alignItems: 'flex-end' },
  price: { color: Colors.white80 },
  loader: {
    minHeight: rem(60),
    justifyContent: 'center',
    borderRadius: rem(12),
    backgroundColor: Colors.pink30,
  },
  dots: { width: '100%', height: rem(26) },
});
