/*
 * Shows the service fee above a swipe that names the entry fee. It keeps no state and checks
 * nothing: the caller supplies both fees and does the joining.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { Accessory } from 'src/shared/ui/Accessory';
import type { Tokens } from 'src/utils/decimal';
import { CARD_INSET } from '../CardFrame';

const messages = {
  serviceFee: { id: 'Trivia.components.Trivia.Card.Footer.Join.serviceFee', defaultMessage: 'Service fee' },
  feeAmount: {
    id: 'Trivia.components.Trivia.Card.Footer.Join.feeAmount',
    defaultMessage: '{value, number, ::.##}{roziv}',
  },
  join: {
    id: 'Trivia.components.Trivia.Card.Footer.Join.join',
    defaultMessage: 'Participate for {roziv}{fee, number, ::.##}',
  },
};

interface Props {
  /**
   * Both fees become plain numbers just for display, with at most two decimals: 1.234 reads 1.23.
   */
  serviceFee: Tokens;
  joinFee: Tokens;
  /**
   * Its result isn't used here, so an asynchronous handler must deal with its own failures.
   */
  onJoin: () => void;
}

/**
 * The swipe's `inset` comes from CardFrame, so a change to the card's margin or padding reaches it
 * without an edit here.
 */
export const Join = ({ serviceFee, joinFee, onJoin }: Props) => (
  <View style={styles.panel}>
    <View style={styles.row}>
      <TextStyles.Footnote style={styles.label}>
        <FormattedMessage {...messages.serviceFee} />
      </TextStyles.Footnote>
      <TextStyles.CalloutM>
        <FormattedMessage {...messages.feeAmount} values={{ value: Number(serviceFee) }} />
      </TextStyles.CalloutM>
    </View>
    <Accessory.Swipeable inset={CARD_INSET} onSwipe={onJoin}>
      <FormattedMessage {...messages.join} values={{ fee: Number(joinFee) }} />
    </Accessory.Swipeable>
  </View>
);

const styles = StyleSheet.create({
  panel: { gap: rem(8) },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: rem(4) },
  label: { color: Colors.white80 },
});
