import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { useDurationOfProduct } from 'src/Grow/hooks/useDurationOfProduct';
import type { JarProduct } from 'src/Grow/model/records';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { FittedLine } from 'src/shared/ui/FittedLine';
import { falling, looks } from '../looks';
import { JarImage } from './JarImage';
import { getRateValues, useProductColors } from './productLook';

const messages = {
  value: { id: 'Grow.components.shared.JarProductView.Content.value', defaultMessage: '{apy}%{suffix}' },
  apy: { id: 'Grow.components.shared.JarProductView.Content.apy', defaultMessage: 'per year' },
};

export const Content = ({ product }: { product: JarProduct }) => (
  <LinearGradient colors={[Colors.white5, Colors.white10]} {...falling} style={styles.body}>
    <JarImage uri={product.jar_promo_image} top={-30} bottom={-50} left={-40} style={styles.window} />
    <View style={styles.texts}>
      <View>
        <TextStyles.Footnote style={looks.dim}>{useDurationOfProduct(product)}</TextStyles.Footnote>
        <FittedLine as={TextStyles.CalloutL} style={{ color: useProductColors(product).name }}>
          {product.name}
        </FittedLine>
      </View>
      <View style={styles.rate}>
        <TextStyles.TitleL style={TextStyles.BlackFont}>
          <FormattedMessage {...messages.value} values={getRateValues(product)} />
        </TextStyles.TitleL>
        <TextStyles.Footnote style={looks.dim}>
          <FormattedMessage {...messages.apy} />
        </TextStyles.Footnote>
      </View>
    </View>
  </LinearGradient>
);

const styles = StyleSheet.create({
  body: { flexDirection: 'row' },
  window: { flexShrink: 1, width: rem(171), maxWidth: '50%', minHeight: rem(114) },
  texts: {
    flex: 1,
    justifyContent: 'space-between',
    gap: rem(4),
    paddingVertical: rem(12),
    paddingHorizontal: rem(12),
  },
  rate: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: rem(6) },
});
