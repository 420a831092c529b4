/*
 * Puts a blurred strip along the bottom of a category card when the user can act there. A possible
 * refill takes precedence over products open for a new jar, and with neither the strip is left
 * out. One boolean, canRestake, picks both the icon and the text, so the two stay in agreement.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { looks } from '../../../shared/looks';
import { GREEN_DOT, PulsingDot } from '../../../shared/PulsingDot';
import { useCategoryRestakable, useProductsPerCategory } from '../../../../hooks/usePerCategory';
import { JarProductCategory } from '../../../../model/records';
import { isProductAvailableForCreation } from '../../../../store/productSelectors';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { BlurView } from 'src/shared/ui/BlurView';
import { JarIcon } from 'src/shared/ui/jarIcons';

const messages = {
  refillAvailable: {
    id: 'Grow.components.GrowV2.JarsCategories.Normal.Footer.refillAvailable',
    defaultMessage: 'Refill available',
  },
  offersAvailable: {
    id: 'Grow.components.GrowV2.JarsCategories.Normal.Footer.offersAvailable',
    defaultMessage: 'Offers available',
  },
};

/** Tells what can be done in the category, if anything. */
export function Footer({ category }: { category: JarProductCategory }) {
  const { canRestake } = useCategoryRestakable(category);
  const products = useProductsPerCategory(category);
  // The selector boils the products down to a boolean, so a store change rerenders the strip
  // through it only when the answer flips. The search stops at the first available product, and an
  // empty list gives false.
  const hasOffers = useAppSelector((state) =>
    products.some((product) => isProductAvailableForCreation(product)(state)),
  );
  if (!canRestake && !hasOffers) return null;

  return (
    <BlurView blurAmount={16} reducedTransparencyFallbackColor={Colors.darkPurple80} style={styles.strip}>
      {canRestake ? <JarIcon /> : <PulsingDot {...GREEN_DOT} />}
      <TextStyles.CalloutM style={looks.shrink}>
        <FormattedMessage {...(canRestake ? messages.refillAvailable : messages.offersAvailable)} />
      </TextStyles.CalloutM>
    </BlurView>
  );
}

/**
 * Absolute position keeps the strip out of the card's layout, so Category reserves the space for
 * it with its bottom padding. The lower corners repeat the radius of 15 of the card's body and
 * should change along with it.
 */
const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    minHeight: rem(34),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(6),
    paddingHorizontal: rem(6),
    borderBottomLeftRadius: rem(15),
    borderBottomRightRadius: rem(15),
  },
});
