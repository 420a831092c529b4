/*
 * Draws a card that says what the idle balance could earn and opens the way to a new jar. The same
 * card serves three places, and the props decide which: the resulting level picks the colours, the
 * type sent with the analytics event and whether lifetime earnings follow below. The amount
 * depends on the balance, so until that is known UnreadAmount takes the place of the headline.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, Text, View } from 'react-native';
import { LifetimeEarnings } from '../../shared/LifetimeEarnings';
import { IDLE_BORDER, looks } from '../../shared/looks';
import { amountChunk } from '../../shared/textChunks';
import { useJarProductAvailability } from '../../../hooks/useJarProductAvailability';
import { usePotentialProfitOfAvailableBalance } from '../../../hooks/useMaxAPYProduct';
import { useStartJar } from '../../../hooks/useStartJar';
import { JarProductCategory, type JarProduct } from '../../../model/records';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { useAvailableReading } from 'src/shared/chain/balances/balanceReadings';
import { Button, ButtonBorderRadius, Colors, rem, TextStyles } from 'src/shared/design';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { JarIcon } from 'src/shared/ui/jarIcons';
import { UnreadAmount } from 'src/shared/ui/Unread';

const messages = {
  title: {
    id: 'Grow.components.GrowV2.Header.StartEarning.title',
    defaultMessage: 'Earn up to <Amount>{roziv} {amount, number, ::.##}</Amount>',
  },
  caption: {
    id: 'Grow.components.GrowV2.Header.StartEarning.caption',
    defaultMessage: 'by growing your idle $ROZIV',
  },
  cta: { id: 'Grow.components.GrowV2.Header.StartEarning.cta', defaultMessage: 'Start earning' },
};

/**
 * Built once outside the component, so each render reuses the same functions. The plain one is for
 * a product's own card, the green one for the other two levels.
 */
const greenAmount = amountChunk(Text, { color: Colors.tealGreen });
const plainAmount = amountChunk(Text);

interface Props {
  product?: JarProduct;
  category?: JarProductCategory;
}

/** Tells what the available balance could earn: on the home (level 1), in a category (2) or in a product (3). */
export function StartEarning({ product, category }: Props) {
  const { createJar } = useDestinations();
  const startJar = useStartJar();
  // Runs even without a product, because hooks can't be called conditionally; the press handler
  // looks at the product first.
  const isAvailable = useJarProductAvailability(product);
  const amount = usePotentialProfitOfAvailableBalance(product).toString();
  const balance = useAvailableReading();
  // A product wins over a category if both are given. The value is also a key into the styles, so
  // a further level needs an entry there, even an empty one like l2.
  const level = product ? 'l3' : category ? 'l2' : 'l1';

  // The tap is recorded before either path is taken, so both are counted alike. A product that
  // isn't available falls back to the general way of creating a jar, so the button still leads
  // somewhere.
  const start = () => {
    analytics.trackEvent(event.START_GROWING, { type: level });
    if (product && isAvailable) startJar(product);
    else createJar();
  };

  // The profit is computed in any case, but shown once the balance is known, so a figure based on
  // an unread balance never appears.
  return (
    <View style={[styles.card, styles[level]]}>
      <View style={[styles.offer, level === 'l1' && styles.aboveFooter]}>
        {balance.isKnown ? (
          <TextStyles.TitleS style={looks.centred}>
            <FormattedMessage
              {...messages.title}
              values={{ amount, Amount: product ? plainAmount : greenAmount }}
            />
          </TextStyles.TitleS>
        ) : (
          <View style={styles.unread}>
            <UnreadAmount reading={balance} />
          </View>
        )}
        <TextStyles.BodyS style={looks.centredDim}>
          <FormattedMessage {...messages.caption} />
        </TextStyles.BodyS>
        <Button
          icon={<JarIcon />}
          borderRadius={ButtonBorderRadius.ROUNDED_16}
          onPress={start}
          style={styles.button}
        >
          <FormattedMessage {...messages.cta} />
        </Button>
      </View>
      {level === 'l1' && <LifetimeEarnings />}
    </View>
  );
}

/**
 * The level's style follows the card's in the array and overrides it: l1 changes the border, l3
 * the background, and l2 keeps both. On l1 the offer gives up its bottom padding, because the
 * lifetime earnings come right after it.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: rem(16),
    borderWidth: 1,
    borderColor: Colors.darkPurple,
    backgroundColor: Colors.darkPurple,
  },
  l1: { borderColor: IDLE_BORDER },
  l2: {},
  l3: { backgroundColor: Colors.darkPurple60 },
  offer: { padding: rem(16), gap: rem(2) },
  aboveFooter: { paddingBottom: 0 },
  unread: { alignSelf: 'center' },
  button: { marginTop: rem(12) },
});
