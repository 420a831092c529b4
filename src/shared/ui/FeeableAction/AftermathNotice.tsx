import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import type { Aftermath } from 'src/shared/relayer/metaSlice';
import { getHumanAmount, ROZIV_DECIMALS } from 'src/utils/amounts';
import { unknownOutcomeMessage } from 'src/utils/nearErrorHelpers';

const messages = {
  caption: { id: 'shared.ui.FeeableAction.AftermathNotice.caption', defaultMessage: 'Your last payment' },
  none: {
    id: 'shared.ui.FeeableAction.AftermathNotice.none',
    defaultMessage: 'This payment didn’t go through',
  },
  part: {
    id: 'shared.ui.FeeableAction.AftermathNotice.part',
    defaultMessage: 'A part of this payment went through',
  },
  all: {
    id: 'shared.ui.FeeableAction.AftermathNotice.all',
    defaultMessage: 'All of this payment went through',
  },
  amount: {
    id: 'shared.ui.FeeableAction.AftermathNotice.amount',
    defaultMessage: 'Paid: {roziv}{amount, number, ::.####}. Check your balance before you swipe again.',
  },
};

type Props = Pick<Aftermath, 'amount'> & Required<Pick<Aftermath, 'paid'>>;

/** Says what became of a payment that was not seen to its end. It stays, so that nobody pays twice. */
export function AftermathNotice({ paid, amount = '0' }: Props) {
  const moved = getHumanAmount(amount, ROZIV_DECIMALS);
  return (
    <View style={styles.notice} role="alert">
      <TextStyles.FootnoteCaps style={styles.caption}>
        <FormattedMessage {...messages.caption} />
      </TextStyles.FootnoteCaps>
      <TextStyles.CalloutL>
        <FormattedMessage {...(paid === 'unknown' ? unknownOutcomeMessage : messages[paid])} />
      </TextStyles.CalloutL>
      {moved.gt(0) && (
        <TextStyles.Footnote>
          <FormattedMessage {...messages.amount} values={{ amount: moved.toString() }} />
        </TextStyles.Footnote>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    gap: rem(4),
    marginBottom: rem(12),
    paddingHorizontal: rem(16),
    paddingVertical: rem(12),
    borderWidth: 1,
    borderRadius: rem(12),
    borderColor: Colors.yellow30,
    // The widget's passing notices slide out from behind it.
    backgroundColor: '#2E2024',
  },
  caption: { color: 'rgb(247, 207, 81)' },
});
