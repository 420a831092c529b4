import { StyleSheet, View } from 'react-native';
import type { JarProduct } from '../../../model/records';
import { rem, TextStyles } from 'src/shared/design';
import { JarImage } from './JarImage';
import { NameLines, RateLines } from './lines';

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
    <View style={styles.name}>
      <NameLines product={product} />
    </View>
    <View style={styles.rate}>
      <RateLines product={product} as={TextStyles.TitleS} messages={messages} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  body: { flexDirection: 'row', alignItems: 'center', gap: rem(8), paddingEnd: rem(12) },
  window: { width: rem(78), height: rem(78) },
  // Where both don't fit, the rate takes two lines.
  name: { flex: 1, minWidth: rem(92) },
  rate: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: rem(4),
  },
});
