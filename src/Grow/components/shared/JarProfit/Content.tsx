/*
 * Lays out the main row of the profit card: the picture if there is one, the name over the yearly
 * rate, a divider, and the estimated rewards. The rate is worked out here from the product, while
 * the profit arrives as finished text and is set into its message unchanged. Each text is a fitted
 * line, and the two columns share whatever width the picture and divider leave.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, Text, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { useLimitedJar } from '../../../hooks/useLimitedJar';
import type { JarProduct } from '../../../model/records';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { useRateValues } from '../JarProductView/productLook';
import { looks } from '../looks';
import { boldLook } from '../textChunks';

/**
 * The apy and profit placeholders are plain ones, without a number format, because both values are
 * already formatted strings. A step product with an apy of '12' and the suffix '*' reads "12%*" in
 * bold, then "per year".
 */
const messages = {
  rewards: { id: 'Grow.components.shared.JarProfit.Content.rewards', defaultMessage: 'Est. Rewards' },
  profit: { id: 'Grow.components.shared.JarProfit.Content.profit', defaultMessage: '{roziv}{profit}' },
  apy: {
    id: 'Grow.components.shared.JarProfit.Content.apy',
    defaultMessage: '<Bold>{apy}%{suffix}</Bold> per year',
  },
};

/**
 * Made once at module level, so every render hands the message the same Bold renderer instead of a
 * new one.
 */
const Rate = chunk(Text, boldLook, jarCreation.contentAPYBold);

export function Content({ product, profit }: { product: JarProduct; profit: string }) {
  const rate = useRateValues(product);
  // The name takes this colour whenever available_till is set, even if score_cap is set too. That
  // differs from useProductColors, where score_cap comes first.
  const { titleColor } = useLimitedJar();
  return (
    <View style={styles.body}>
      {!!product.jar_full_image && (
        <FastImage
          source={{ uri: product.jar_full_image }}
          resizeMode="contain"
          aria-hidden
          style={styles.jar}
          testID={jarCreation.containerImage}
        />
      )}
      <View style={styles.column}>
        <FittedLine
          as={TextStyles.CalloutL}
          style={!!product.available_till && { color: titleColor }}
          testID={jarCreation.contentHeading}
        >
          {product.name}
        </FittedLine>
        <FittedLine as={TextStyles.Footnote} style={looks.dim} testID={jarCreation.contentAPY}>
          <FormattedMessage {...messages.apy} values={{ ...rate, Bold: Rate }} />
        </FittedLine>
      </View>
      <View style={styles.divider} testID={jarCreation.divider} />
      <View style={[styles.column, styles.rewards]}>
        <FittedLine as={TextStyles.Footnote} style={looks.dim} testID={jarCreation.profitPlaceholder}>
          <FormattedMessage {...messages.rewards} />
        </FittedLine>
        <FittedLine as={TextStyles.CalloutL} style={styles.profit} testID={jarCreation.profitValue}>
          <FormattedMessage {...messages.profit} values={{ profit }} />
        </FittedLine>
      </View>
    </View>
  );
}

/**
 * The rewards style follows the column style in its array, so its flex of 4 replaces the 5. With
 * 180 units left over, the name column gets 100 and the rewards column 80.
 */
const styles = StyleSheet.create({
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(10),
    minHeight: rem(72),
    paddingHorizontal: rem(10),
    backgroundColor: Colors.darkPurple60,
  },
  jar: { width: rem(48), height: rem(54), transform: [{ rotate: '15deg' }] },
  column: { flex: 5, gap: rem(2) },
  rewards: { flex: 4 },
  divider: { width: 1, height: rem(40), backgroundColor: Colors.white10 },
  profit: { color: Colors.tealGreen },
});
