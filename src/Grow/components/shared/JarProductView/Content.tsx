import { StyleSheet, View } from 'react-native';
import { useFrameSize } from 'platform/frame';
import { LinearGradient } from 'platform/gradient';
import type { JarProduct } from '../../../model/records';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { falling } from '../looks';
import { JarImage } from './JarImage';
import { NameLines, RateLines } from './lines';

const messages = {
  value: { id: 'Grow.components.shared.JarProductView.Content.value', defaultMessage: '{apy}%{suffix}' },
  apy: { id: 'Grow.components.shared.JarProductView.Content.apy', defaultMessage: 'per year' },
};

export function Content({ product }: { product: JarProduct }) {
  // A narrow phone shows the picture smaller, on the same line, or its light would end at the window's edge.
  const scale = Math.min(1, useFrameSize().width / 375);
  return (
    <LinearGradient colors={[Colors.white5, Colors.white10]} {...falling} style={styles.body}>
      <JarImage
        uri={product.jar_promo_image}
        scale={scale}
        top={54 - 84 * scale}
        bottom={-50}
        left={-40 * scale}
        style={styles.window}
      />
      <View style={styles.texts}>
        <View>
          <NameLines product={product} />
        </View>
        <View style={styles.rate}>
          <RateLines product={product} as={TextStyles.TitleL} messages={messages} />
        </View>
      </View>
    </LinearGradient>
  );
}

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
