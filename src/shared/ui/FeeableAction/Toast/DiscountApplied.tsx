/*
 * Sets a title on a green band and, at the other end, the percentage. A discount of 0 is left out
 * like an absent one, so the title then stands alone.
 */
import { StyleSheet } from 'react-native';
import { FormattedMessage } from 'react-intl';
import { TextStyles } from 'src/shared/design';
import { Band } from './Band';

/**
 * The percent sign is plain text and the value isn't multiplied: 50 reads "50%", not 0.5. The
 * `::.` skeleton drops the fraction, so 33.3 reads "33%".
 */
const messages = {
  title: { id: 'shared.ui.FeeableAction.Toast.DiscountApplied.title', defaultMessage: 'Discount Applied' },
  discount: {
    id: 'shared.ui.FeeableAction.Toast.DiscountApplied.discount',
    defaultMessage: '{discount, number, ::.}%',
  },
};

/** `discount` is in percent. */
export const DiscountApplied = ({ discount }: { discount?: number }) => (
  <Band colors={['rgb(0, 112, 19)', 'rgb(10, 161, 36)']} start={topRight} end={bottomLeft} style={styles.row}>
    <TextStyles.FootnoteCaps>
      <FormattedMessage {...messages.title} />
    </TextStyles.FootnoteCaps>
    {discount ? (
      <TextStyles.CalloutL>
        <FormattedMessage {...messages.discount} values={{ discount }} />
      </TextStyles.CalloutL>
    ) : null}
  </Band>
);

const topRight = { x: 1, y: 0 };
const bottomLeft = { x: 0, y: 1 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
