import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useDurationOfProduct } from 'src/Grow/hooks/useDurationOfProduct';
import type { JarProduct } from 'src/Grow/model/records';
import { rem, TextStyles } from 'src/shared/design';
import { FittedLine } from 'src/shared/ui/FittedLine';
import { looks } from '../looks';
import { JarImage } from './JarImage';
import { getRateValues, useProductColors } from './productLook';

const messages = {
  value: {
    id: 'Grow.components.shared.JarProductView.CompactContent.value',
    defaultMessage: '{apy}%{suffix}',
  },
  apy: { id: 'Grow.components.shared.JarProductView.CompactContent.apy', defaultMessage: 'per year' },
};

export const CompactContent = ({ product }: { product: JarProduct }) => (
  <View style={styles.body}>
    <JarImage uri={product.jar_promo_image} scale={0.65} top={-15} left={-48} style={styles.window} />
    <View style={looks.fill}>
      <TextStyles.Footnote style={looks.dim}>{useDurationOfProduct(product)}</TextStyles.Footnote>
      <FittedLine as={TextStyles.CalloutL} style={{ color: useProductColors(product).name }}>
        {product.name}
      </FittedLine>
    </View>
    <View style={styles.rate}>
      <TextStyles.TitleS style={TextStyles.BlackFont}>
        <FormattedMessage {...messages.value} values={getRateValues(product)} />
      </TextStyles.TitleS>
      <TextStyles.Footnote style={looks.dim}>
        <FormattedMessage {...messages.apy} />
      </TextStyles.Footnote>
    </View>
  </View>
);

const styles = StyleSheet.create({
  body: { flexDirection: 'row', alignItems: 'center', gap: rem(8), paddingEnd: rem(12) },
  window: { width: rem(78), height: rem(78) },
  rate: { flexDirection: 'row', alignItems: 'baseline', gap: rem(4) },
});
