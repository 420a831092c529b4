/*
 * Shows a banner for a promotional jar with its name, its yearly rate and a button that starts
 * creating it. The product comes from one hook, and the count of the category's running jars from
 * another, which feeds the footer below the offer. Without a product the banner renders nothing. A
 * press is reported to analytics before the creation starts.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useCategoryPromoJar } from '../../hooks/useCategoryPromoJar';
import { useRunningJarsLengthPerCategory } from '../../hooks/usePerCategory';
import { useStartJar } from '../../hooks/useStartJar';
import { getProductApy } from '../../model/maths';
import { JarProductCategory } from '../../model/records';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { Button, ButtonBorderRadius, Colors, rem, TextStyles } from 'src/shared/design';
import { chunk } from 'src/shared/ui/chunk';
import { JarIcon } from 'src/shared/ui/jarIcons';
import { Painted } from 'src/shared/ui/Painted';
import { ActiveJars } from './ActiveJars';
import { looks, YELLOW } from './looks';

const messages = {
  header: { id: 'Grow.components.shared.PromoJar.header', defaultMessage: 'Limited-time Jar available' },
  title: {
    id: 'Grow.components.shared.PromoJar.title',
    defaultMessage: '<Bold>{name} {apy}%</Bold> per year',
  },
  cta: { id: 'Grow.components.shared.PromoJar.cta', defaultMessage: 'Create your Jar' },
};

/**
 * Made once, outside the component, so that renders share the same function. It draws what stands
 * between the `Bold` tags of the title.
 */
const Bold = chunk(TextStyles.TitleS);

/**
 * `category` affects only the count in the footer; the hook that finds the product isn't given it.
 */
export function PromoJar({ category }: { category: JarProductCategory }) {
  // The rate is formatted for the user's locale before it goes into the message, which adds the
  // percent sign itself: 12.5 reads "12.5%" in English, so the value has to be in percent and not
  // a fraction.
  const { formatNumber } = useIntl();
  const startJar = useStartJar();
  const { product } = useCategoryPromoJar();
  const runningJars = useRunningJarsLengthPerCategory(category);
  // Has to stay below the hooks: React needs the same hooks in the same order on each render, and
  // the product may appear or vanish between two of them.
  if (!product) return null;

  // Defined after the check above, so `product` is certain to exist here.
  const create = () => {
    analytics.trackEvent(event.PROMO_JAR_CLICKED, { id: product.product_id });
    startJar(product);
  };
  return (
    <Painted paint={YELLOW} style={styles.card}>
      <TextStyles.CalloutM style={styles.header}>
        <FormattedMessage {...messages.header} />
      </TextStyles.CalloutM>
      <View style={styles.box}>
        <View style={[styles.offer, runningJars > 0 && styles.aboveFooter]}>
          <TextStyles.BodyS style={[looks.centredDim, styles.title]}>
            <FormattedMessage
              {...messages.title}
              values={{ name: product.name, apy: formatNumber(getProductApy(product)), Bold }}
            />
          </TextStyles.BodyS>
          <Button icon={<JarIcon />} borderRadius={ButtonBorderRadius.ROUNDED_16} onPress={create}>
            <FormattedMessage {...messages.cta} />
          </Button>
        </View>
        <ActiveJars count={runningJars} />
      </View>
    </Painted>
  );
}

/**
 * The yellow paint shows as a frame: the padding of 1 leaves a thin edge around the dark box, and
 * the box's radius of 15 within the card's 16 keeps the corners even. `aboveFooter` drops the
 * offer's lower padding while jars are running.
 */
const styles = StyleSheet.create({
  card: { padding: 1, borderRadius: rem(16) },
  header: {
    textAlign: 'center',
    color: Colors.darkPurple,
    paddingVertical: rem(7),
    paddingHorizontal: rem(16),
  },
  box: { borderRadius: rem(15), backgroundColor: Colors.darkPurple },
  offer: { gap: rem(12), padding: rem(16) },
  aboveFooter: { paddingBottom: 0 },
  title: { lineHeight: rem(28) },
});
