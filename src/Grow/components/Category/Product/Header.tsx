/*
 * Draws the top row of a product's card: its picture, duration, name and yearly rate. The caller
 * decides with hasJars between the full and the empty jar, and closed jars count there too.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { looks } from '../../shared/looks';
import { useDurationOfProduct } from '../../../hooks/useDurationOfProduct';
import { getProductApy } from '../../../model/maths';
import type { JarProduct } from '../../../model/records';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { chunk } from 'src/shared/ui/chunk';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

/**
 * The percent sign is plain text and nothing is multiplied, so apy has to be in percent already:
 * 12.5 is shown as 12.5%.
 */
const messages = {
  apy: {
    id: 'Grow.components.Category.Product.Header.apy',
    defaultMessage: '<Value>{apy, number, ::.##}%</Value> per year',
  },
};

/**
 * Made once, outside the component, so that its identity stays the same between renders.
 */
const Value = chunk(TextStyles.TitleM);

export const Header = memo(function Header({ product, hasJars }: { product: JarProduct; hasJars: boolean }) {
  return (
    <View style={styles.row}>
      <FastImage
        source={{ uri: hasJars ? product.jar_full_image : product.jar_empty_image }}
        resizeMode="contain"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <View style={looks.shrink}>
          <TextStyles.Footnote style={looks.dim}>{useDurationOfProduct(product)}</TextStyles.Footnote>
          <TextStyles.CalloutL role="heading">{product.name}</TextStyles.CalloutL>
        </View>
        <TextStyles.Footnote style={styles.rate}>
          <FormattedMessage {...messages.apy} values={{ apy: getProductApy(product), Value }} />
        </TextStyles.Footnote>
      </View>
    </View>
  );
});

/**
 * The picture is rem(110) high by its ratio, and the negative margin lifts it rem(44) out of the
 * row, which leaves rem(72) with the margin below. The card's own top margin makes room for it. If
 * name and rate don't fit side by side, the rate wraps below.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingEnd: rem(14),
    borderRadius: rem(16),
    backgroundColor: Colors.darkPurple80,
  },
  picture: { width: rem(100), aspectRatio: 10 / 11, marginTop: -rem(44), marginBottom: rem(6) },
  texts: {
    flex: 1,
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: rem(6),
    paddingVertical: rem(10),
  },
  rate: { color: Colors.white80, lineHeight: rem(31) },
});
