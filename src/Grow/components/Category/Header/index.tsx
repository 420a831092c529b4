import { StyleSheet } from 'react-native';
import { useNavBarInset } from 'libs/design-kit/NavigationBar/navBarHeight';
import { HeaderGround, HeaderWidgets } from 'src/Grow/components/shared/HeaderGround';
import { PromoJar } from 'src/Grow/components/shared/PromoJar';
import { ScopedWidgets } from 'src/Grow/components/shared/ScopedWidgets';
import { useCategoryPromoJar } from 'src/Grow/hooks/useCategoryPromoJar';
import {
  useActivePrincipalsPerCategory,
  useRunningJarsLengthPerCategory,
} from 'src/Grow/hooks/usePerCategory';
import { JarProductCategory } from 'src/Grow/model/records';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Config, pictureStyle } from './constants';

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
