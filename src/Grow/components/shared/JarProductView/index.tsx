/*
 * Renders a product as one pressable card: a gradient frame around a dark body, with the footer
 * lying directly on the gradient. The compact flag swaps the body alone, so the frame, the footer
 * and the press work alike in both forms.
 */
import { StyleSheet, View } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import type { JarProduct } from '../../../model/records';
import { Colors, rem } from 'src/shared/design';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { CompactContent } from './CompactContent';
import { Content } from './Content';
import { Footer } from './Footer';
import { useProductColors } from './productLook';

interface Props {
  product: JarProduct;
  compact?: boolean;
  onPress: () => void;
}

/** A product on offer. Its frame shows as a fine border, and as the ground of its footer. */
export const JarProductView = ({ product, compact = false, onPress }: Props) => (
  <PressableScale role="button" delayAnimation onPress={onPress} testID={`product-${product.name}`}>
    <LinearGradient
      colors={useProductColors(product).frame}
      start={leftMiddle}
      end={rightMiddle}
      style={styles.frame}
    >
      <View style={styles.body}>
        {compact ? <CompactContent product={product} /> : <Content product={product} />}
      </View>
      <Footer product={product} />
    </LinearGradient>
  </PressableScale>
);

/**
 * The frame's padding of 1 insets the body, so the body's radius is 1 less. The two curves then
 * share a centre, and the border stays equally thin round the corners.
 */
const styles = StyleSheet.create({
  frame: { padding: 1, borderRadius: rem(16) },
  body: { borderRadius: rem(16) - 1, overflow: 'hidden', backgroundColor: Colors.darkPurple },
});
