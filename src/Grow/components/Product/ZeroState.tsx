import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFrameSize } from 'platform/frame';
import { LinearGradient } from 'platform/gradient';
import type { JarProduct } from '../../model/records';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { BlurView } from 'src/shared/ui/BlurView';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { StartEarning } from '../GrowV2/Header/StartEarning';
import { PAGE_GRADIENT } from '../shared/looks';

/** The page of a product of which the user has never had a jar. */
export function ZeroState({ product }: { product: JarProduct }) {
  const { top, bottom } = useSafeAreaInsets();
  const side = 1.2 * useFrameSize().width;
  return (
    <LinearGradient
      colors={PAGE_GRADIENT}
      style={[styles.page, { paddingTop: top, paddingBottom: bottom + rem(24) }]}
    >
      <View style={styles.stage}>
        <View style={[styles.picture, { width: side, height: side }]}>
          <FastImage
            source={{ uri: product.jar_promo_image }}
            resizeMode="contain"
            style={StyleSheet.absoluteFill}
          />
          <Promo product={product} bottom={0.3 * side} />
        </View>
      </View>
      <View style={styles.offer}>
        <StartEarning product={product} />
      </View>
    </LinearGradient>
  );
}

const Promo = ({ product: { highlight_caption }, bottom }: { product: JarProduct; bottom: number }) =>
  highlight_caption ? (
    <BlurView
      blurType="light"
      blurAmount={16}
      reducedTransparencyFallbackColor={Colors.pink80}
      style={[styles.badge, { bottom }]}
    >
      <TextStyles.CalloutL>{highlight_caption}</TextStyles.CalloutL>
    </BlurView>
  ) : null;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  picture: { position: 'absolute', alignItems: 'center' },
  badge: {
    position: 'absolute',
    paddingHorizontal: rem(18),
    paddingVertical: rem(9),
    borderRadius: rem(40),
    borderWidth: 1,
    borderColor: Colors.white60,
    boxShadow: '0 6px 20px rgba(5, 1, 15, 0.6)',
    overflow: 'hidden',
    transform: [{ rotate: '-15deg' }],
  },
  offer: { marginHorizontal: rem(16) },
});
