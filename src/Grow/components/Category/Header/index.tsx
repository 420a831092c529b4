/*
 * Draws the top of a category page: a background, a large picture and the widgets over them. The
 * category selects the pictures, the figures and the button type, while the promo is asked for
 * without regard to the category. An enabled promo puts PromoJar in the place of the usual
 * widgets.
 */
import { StyleSheet } from 'react-native';
import { useNavBarInset } from 'libs/design-kit/NavigationBar/navBarHeight';
import { HeaderGround, HeaderWidgets } from '../../shared/HeaderGround';
import { PromoJar } from '../../shared/PromoJar';
import { ScopedWidgets } from '../../shared/ScopedWidgets';
import { useCategoryPromoJar } from '../../../hooks/useCategoryPromoJar';
import {
  useActivePrincipalsPerCategory,
  useRunningJarsLengthPerCategory,
} from '../../../hooks/usePerCategory';
import { JarProductCategory } from '../../../model/records';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Config, pictureStyle } from './constants';

/**
 * Partial, as the flag's value may lack a category; buttonType is then undefined.
 */
const buttonTypes = featureFlag<Partial<Record<JarProductCategory, string>>>('feature_grow_l2_button_type', {
  steps: 'secondary',
  originals: 'secondary',
  promos: 'secondary',
  anniversaries: 'secondary',
});

export function Header({ category }: { category: JarProductCategory }) {
  const { bg, image } = Config[category];
  const promo = useCategoryPromoJar();
  const principals = useActivePrincipalsPerCategory(category);
  const runningJars = useRunningJarsLengthPerCategory(category);
  const buttonType = useFeatureFlag(buttonTypes)[category];

  // The padding moves the picture below the navigation bar, but not the background, which is
  // positioned absolutely and reaches up behind the bar. A promo's image replaces the category's
  // even when isEnabled is false, as that decides only about the widgets.
  return (
    <HeaderGround style={{ paddingTop: useNavBarInset() }}>
      <FastImage source={bg} style={StyleSheet.absoluteFill} />
      <FastImage
        source={promo.image ? { uri: promo.image } : image}
        resizeMode="contain"
        style={pictureStyle}
      />
      <HeaderWidgets>
        {promo.isEnabled ? (
          <PromoJar category={category} />
        ) : (
          <ScopedWidgets {...{ category, principals, runningJars, buttonType }} />
        )}
      </HeaderWidgets>
    </HeaderGround>
  );
}
