import { StyleSheet } from 'react-native';
import { useNavBarInset } from 'libs/design-kit/NavigationBar/navBarHeight';
import { useActivePrincipalsPerProduct, useRunningJarsLengthPerProduct } from '../../hooks/usePerProduct';
import { useTotalRestakable } from '../../hooks/useTotalRestakable';
import type { JarProduct } from '../../model/records';
import { rem } from 'src/shared/design';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { HeaderGround, HeaderWidgets } from '../shared/HeaderGround';
import { ScopedWidgets } from '../shared/ScopedWidgets';

const buttonTypeFlag = featureFlag('feature_grow_l3_button_type', 'secondary');

export function Header({ product }: { product: JarProduct }) {
  const { canRestake } = useTotalRestakable();
  const principals = useActivePrincipalsPerProduct(product.product_id);
  const runningJars = useRunningJarsLengthPerProduct(product.product_id);
  const buttonType = useFeatureFlag(buttonTypeFlag);
  return (
    <HeaderGround style={{ paddingTop: useNavBarInset() }}>
      <FastImage
        source={{ uri: product.jar_full_image }}
        resizeMode="contain"
        style={[styles.picture, { width: rem(canRestake ? 160 : 240) }]}
      />
      <HeaderWidgets>
        <ScopedWidgets {...{ product, principals, runningJars, buttonType }} />
      </HeaderWidgets>
    </HeaderGround>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', aspectRatio: 10 / 11, marginVertical: rem(24), pointerEvents: 'none' },
});
