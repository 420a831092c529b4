/*
 * Tells when a term would end if it began now, and the amount put in. The end is worked out from
 * the product and the clock during render, and both texts leave their bold part to the shared Bold
 * renderer. The row wraps, so a long translation moves the second text to a new line.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { productLockupDuration } from '../../../model/maths';
import type { JarProduct } from '../../../model/records';
import { rem, TextStyles } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';
import { looks } from '../looks';
import { Bold } from '../textChunks';

/**
 * The principal is formatted by its message, to at most two decimals: '12.346' reads 12.35 and '5'
 * stays 5.
 */
const messages = {
  ending: {
    id: 'Grow.components.shared.JarProfit.Footer.ending',
    defaultMessage: 'Ending on <Bold>{date, date, medium}</Bold>',
  },
  principal: {
    id: 'Grow.components.shared.JarProfit.Footer.principal',
    defaultMessage: 'Amount <Bold>{roziv}{principal, number, ::.##}</Bold>',
  },
};

/**
 * The duration must be in milliseconds, as Date.now() is. A term of 86,400,000 gives the same time
 * tomorrow. A later render gives a later end.
 */
const endOfTermFromNow = (product: JarProduct) => Date.now() + productLockupDuration(product);

export const Footer = ({ product, principal }: { product: JarProduct; principal: string }) => (
  <View style={styles.row}>
    <TextStyles.Footnote style={looks.dim} testID={jarCreation.endingTitle}>
      <FormattedMessage {...messages.ending} values={{ date: endOfTermFromNow(product), Bold }} />
    </TextStyles.Footnote>
    <TextStyles.Footnote style={looks.dim} testID={jarCreation.principalTitle}>
      <FormattedMessage {...messages.principal} values={{ principal, Bold }} />
    </TextStyles.Footnote>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: rem(12),
    paddingHorizontal: rem(16),
    paddingVertical: rem(10),
  },
});
