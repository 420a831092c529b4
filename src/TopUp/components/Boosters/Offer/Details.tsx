/*
 * Shows what a pending booster purchase is expected to bring: the token amount, a pending tag, the
 * price with its extra share, and a note that the amount may change. Everything comes from the
 * card passed in, apart from the extra percentage, which is fixed here. The card's state is not
 * checked, so the caller must show this only while the purchase is pending.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, IconType, rem, TextStyles } from 'src/shared/design';
import { chunk } from 'src/shared/ui/chunk';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';
import type { BoostersCard } from '../../../store/boostersApi';
import { Tag } from './Tag';

/**
 * `::.00` always prints two decimals, so 1234.5 reads 1,234.50 in English, followed by the
 * asterisk. The price uses the short compact form, where 1500 becomes 1.5K.
 */
const messages = {
  pendingAmount: {
    id: 'TopUp.components.Boosters.Offer.Details.pendingAmount',
    defaultMessage: '{roziv}{value, number, ::.00}*',
  },
  statusPending: { id: 'TopUp.components.Boosters.Offer.Details.statusPending', defaultMessage: 'Pending' },
  price: {
    id: 'TopUp.components.Boosters.Offer.Details.price',
    defaultMessage: '{value, number, ::compact-short} <Currency>USD</Currency>',
  },
  extraAmount: {
    id: 'TopUp.components.Boosters.Offer.Details.extraAmount',
    defaultMessage: '+{value, number}% extra',
  },
  pendingAmountDescription: {
    id: 'TopUp.components.Boosters.Offer.Details.pendingAmountDescription',
    defaultMessage:
      'This value is an approximation based on the current price of $ROZIV and may fluctuate. The final value will be determined at the moment the transaction is completed.',
  },
};

/**
 * A whole number of percent: the message adds the sign itself, so 20 reads "+20% extra". A percent
 * number format would multiply it by 100.
 */
const EXTRA_PERCENT = 20;
/**
 * Runs from the top left to the bottom right, and is shared by the border and the fill so that
 * their light falls the same way.
 */
const DIAGONAL = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };
/**
 * The name must match the `<Currency>` tag in the price message, because it is passed as the value
 * of that tag.
 */
const Currency = chunk(TextStyles.CalloutM, { color: Colors.white80 });

/**
 * The amount and the price are each left out when missing or 0, and the extra share goes with the
 * price because it is embedded in the same tag. The pending tag and the note always stand. `!!`
 * turns a 0 into false; a bare 0 would be rendered, and React Native does not allow that outside a
 * text element.
 */
export const Details = ({ card }: { card: BoostersCard }) => (
  <GradientBorderedView
    colors={['rgba(255, 255, 255, 0.15)', 'rgba(255, 255, 255, 0.25)']}
    startPoint={DIAGONAL.start}
    endPoint={DIAGONAL.end}
    borderRadius={16}
    style={styles.frame}
  >
    <LinearGradient colors={[Colors.white5, 'rgba(255, 255, 255, 0.15)']} {...DIAGONAL} style={styles.box}>
      {!!card.roziv_amount && (
        <TextStyles.SecondaryHeadline style={styles.amount}>
          <FormattedMessage {...messages.pendingAmount} values={{ value: card.roziv_amount }} />
        </TextStyles.SecondaryHeadline>
      )}
      <View style={styles.tags}>
        <Tag iconType={IconType.CLOCK} color={Colors.yellow}>
          <FormattedMessage {...messages.statusPending} />
        </Tag>
        {!!card.fiat_amount && (
          <Tag embedTag={<FormattedMessage {...messages.extraAmount} values={{ value: EXTRA_PERCENT }} />}>
            <FormattedMessage {...messages.price} values={{ value: card.fiat_amount, Currency }} />
          </Tag>
        )}
      </View>
      <TextStyles.Footnote style={styles.footnote}>
        <FormattedMessage {...messages.pendingAmountDescription} />
      </TextStyles.Footnote>
    </LinearGradient>
  </GradientBorderedView>
);

/**
 * `flexWrap` moves the price tag to a second line on narrow screens or with long translations.
 */
const styles = StyleSheet.create({
  frame: { borderWidth: 0.5 },
  box: { gap: rem(14), padding: rem(20), borderRadius: rem(16) },
  amount: { textAlign: 'center' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: rem(8) },
  footnote: { textAlign: 'center', color: Colors.white80 },
});
