/*
 * Shows a product in a carousel of its category, under a bar with its title and a close button.
 * The route's productId decides everything: it selects the wanted product, whose category gives
 * the list in which its position is found. A swipe writes the new id to the route, and the next
 * render derives the rest from it.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NAV_BAR_HEIGHT } from 'libs/design-kit/NavigationBar/navBarHeight';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { IconType, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppSelector } from 'src/shared/store/hooks';
import { growScreen } from 'src/shared/testIds';
import { NavBarGradient } from 'src/shared/ui/NavBarGradient';
import { BarButton } from 'src/shared/ui/NavigationBar/BarButton';
import { Carousel } from '../components/Product/Carousel';
import { Title } from '../components/Product/Title';
import { KnownJars } from '../components/shared/KnownJars';
import { looks } from '../components/shared/looks';
import { useProductsPerCategory } from '../hooks/usePerCategory';
import { JarProductCategory, type JarProduct } from '../model/records';
import { getJarProductById } from '../store/productSelectors';

const messages = {
  close: { id: 'Grow.screens.Product.close', defaultMessage: 'Close' },
};

export function Product({ route, navigation }: ScreenProps<'Product'>) {
  const { goBack } = useAppNavigation();
  const { top } = useSafeAreaInsets();
  const wanted = useAppSelector(getJarProductById(route.params.productId));
  // Hooks can't be skipped, so an unknown product still needs a category here. The list of
  // ORIGINALS is then not shown, as product stays undefined.
  const products = useProductsPerCategory(wanted?.category ?? JarProductCategory.ORIGINALS);
  // findIndex gives -1 if the list lacks the wanted product, and Math.max makes that 0, so the
  // first one is shown. An empty list leaves product undefined.
  const index = Math.max(
    0,
    products.findIndex(({ id }) => id === wanted?.id),
  );
  const product = wanted && products[index];
  const backdropOffset = useSharedValue(0);

  // Navigating during a render is not allowed, so leaving waits for this effect. The early return
  // must stay below the hooks, which have to run in the same number on each render.
  useEffect(() => {
    if (!product) goBack();
  }, [goBack, product]);
  if (!product) return null;

  // setParams changes this screen's params in place, so one goBack still leaves it after many
  // swipes.
  const onSwiped = ({ product_id }: JarProduct) => {
    analytics.trackEvent(event.PRODUCT_SWIPED, { id: product_id });
    navigation.setParams({ productId: product_id });
  };

  return (
    <View style={looks.fill}>
      <KnownJars>
        <Carousel products={products} index={index} backdropOffset={backdropOffset} onSwiped={onSwiped} />
      </KnownJars>
      <NavBarGradient offset={backdropOffset} canIgnoreOffset style={styles.bar}>
        <View style={[looks.row, styles.row, { marginTop: top }]}>
          <Title product={product} index={index} total={products.length} />
          <BarButton
            icon={IconType.CHEVERON_DOWN}
            label={messages.close}
            onPress={goBack}
            testID={growScreen.closeButton}
          />
        </View>
      </NavBarGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingBottom: rem(6) },
  row: { minHeight: NAV_BAR_HEIGHT, paddingHorizontal: rem(16) },
});
