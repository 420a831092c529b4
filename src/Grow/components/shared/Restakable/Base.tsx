/*
 * Draws the card that invites the user to refill idle jars, with their number, the possible profit
 * and two ways on. One button opens the creation of a new jar, the other starts a refill, whose
 * route depends on the jars' config. The figures arrive as props, while the product for the refill
 * is looked up here. The caller supplies the last line as children, so the card needn't know on
 * which page it stands.
 */
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { useDeFiJarsConfig } from '../../../hooks/useDeFiJarsConfig';
import { useMaxAPYProduct } from '../../../hooks/useMaxAPYProduct';
import { analytics } from 'src/shared/analytics/analytics';
import { event, restakeAllEvent } from 'src/shared/analytics/growEvents';
import {
  Button,
  ButtonBorderRadius,
  ButtonColor,
  ButtonHPaddingSize,
  Colors,
  rem,
  TextStyles,
} from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { jarCreation } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';
import { JarIcon } from 'src/shared/ui/jarIcons';
import { ButtonHPaddingSize as TastyPadding, TastyButton } from 'src/shared/ui/TastyButton';
import { BN, cut, type Tokens } from 'src/utils/decimal';
import { GrowInIcon } from '../growIcons';
import { IDLE_BORDER, idleGradient } from '../looks';
import { amountChunk } from '../textChunks';

/**
 * The profit is shown with at most two decimals: 12.347 reads 12.35, and 12 stays 12.
 */
const messages = {
  heading: {
    id: 'Grow.components.shared.Restakable.Base.heading',
    defaultMessage: '{count} {count, plural, one {Jar} other {Jars}} are now idle',
  },
  title: {
    id: 'Grow.components.shared.Restakable.Base.title',
    defaultMessage: 'Refill <Accent>now</Accent> and earn <Amount>{roziv} {amount, number, ::.##}</Amount>',
  },
  grow: { id: 'Grow.components.shared.Restakable.Base.grow', defaultMessage: 'Grow' },
  refill: { id: 'Grow.components.shared.Restakable.Base.refill', defaultMessage: 'Refill your jars' },
};

const Accent = chunk(TextStyles.CalloutL);
/**
 * `amountChunk` turns the plain spaces between the tags into non-breaking ones, so that the sign
 * and the figure don't part at a line's end.
 */
const Amount = amountChunk(TextStyles.TitleS, { color: Colors.tealGreen });

interface Props {
  /**
   * Selects the singular or the plural in the heading: 1 gives "Jar", and 2 gives "Jars" in
   * English.
   */
  restakableJarsLength: number;
  /**
   * For display only; the amount to refill is worked out from `payout`.
   */
  profit: Tokens;
  /** What the jars bring when they are emptied. */
  payout: BN;
  /** The last line. */
  children: ReactNode;
}

export function Base({ restakableJarsLength, profit, payout, children }: Props) {
  const { navigate } = useAppNavigation();
  const { createJar } = useDestinations();
  // The key names the operation to which the quote id belongs. `refill` renews the id under this
  // key.
  const { regenerateId } = useQuoteId('jars_restake_all');
  const { isImprovedRestaking } = useDeFiJarsConfig();
  // May be undefined, for which `refill` has to provide.
  const best = useMaxAPYProduct();

  // Leaves the idle jars as they are: it goes to the creation of a jar without passing an amount
  // or a product.
  const grow = () => {
    analytics.trackEvent(event.RESTAKE_WIDGET_GROW);
    createJar();
  };
  // Runs in a fixed order: a new quote id, the analytics event, then one of two routes. The first
  // two come before the branch, so both routes get them.
  const refill = () => {
    // Renewed on each press, before navigating, so that a second attempt doesn't go on under the
    // id of the first.
    regenerateId();
    analytics.trackEvent(restakeAllEvent.WIDGET_CTA_CLICKED);
    // Without improved restaking, the regrow route opens with no params, and the product and
    // amount below aren't used.
    if (!isImprovedRestaking) return navigate('JarsRegrow');
    // Caps the amount at what the product accepts: a payout of 500 with a maximum of 300 gives
    // 300, while a payout of 200 stays 200. Without a product there is no cap. The limit is read
    // in its `human` form, which has to be in the same unit as `payout`.
    const most = best ? BN.min(payout, best.requirements.max_amount.human) : payout;
    // `withdrawAll` is sent along even when the amount was capped, so `preAmount` can be less than
    // what the idle jars pay out. The amount travels as text, since route params should be plain
    // serialisable values and not `BN` objects.
    navigate('JarSelectAmount', {
      productId: best?.product_id ?? '',
      withdrawAll: true,
      preAmount: cut(most).toString(),
    });
  };

  return (
    <LinearGradient {...idleGradient} style={styles.card}>
      <TextStyles.CalloutM style={styles.heading} testID={jarCreation.restakableHeading}>
        <FormattedMessage {...messages.heading} values={{ count: restakableJarsLength }} />
      </TextStyles.CalloutM>
      <View style={styles.panel}>
        <TextStyles.BodyM style={styles.title} testID={jarCreation.restakableTitle}>
          <FormattedMessage {...messages.title} values={{ amount: profit, Accent, Amount }} />
        </TextStyles.BodyM>
        <View style={styles.buttons}>
          <Button
            color={ButtonColor.SEMIWHITE}
            borderRadius={ButtonBorderRadius.ROUNDED_16}
            hPaddingSize={ButtonHPaddingSize.SMALL}
            icon={<GrowInIcon color={Colors.white} />}
            onPress={grow}
            style={styles.grow}
          >
            <FormattedMessage {...messages.grow} />
          </Button>
          <View style={styles.rest}>
            <TastyButton
              icon={<JarIcon />}
              hPaddingSize={TastyPadding.SMALL}
              onPress={refill}
              style={styles.refill}
              testID={jarCreation.regrowButton}
            >
              <FormattedMessage {...messages.refill} />
            </TastyButton>
          </View>
        </View>
        {children}
      </View>
    </LinearGradient>
  );
}

/**
 * `grow` and `rest` share the spare width of their row 1 to 4: of 50 left over, the first gets 10
 * and the second 40. `maxWidth` keeps the wider one within the panel when it has a line to itself.
 * The panel's radius is 1 less than the card's, to fit inside the border.
 */
const styles = StyleSheet.create({
  card: { borderRadius: rem(16), borderWidth: 1, borderColor: IDLE_BORDER, overflow: 'hidden' },
  heading: { textAlign: 'center', paddingVertical: rem(7), paddingHorizontal: rem(16) },
  panel: { paddingTop: rem(14), borderRadius: rem(15), backgroundColor: 'rgba(10, 5, 28, 0.9)' },
  title: { textAlign: 'center', color: Colors.white80, lineHeight: rem(28), paddingHorizontal: rem(12) },
  // Where the two don't fit side by side, each gets a line.
  buttons: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: rem(8), padding: rem(12) },
  grow: { flexGrow: 1 },
  rest: { flexGrow: 4, maxWidth: '100%' },
  refill: { minHeight: rem(48) },
});
