/*
 * Shows a card with the number of unlocked jars, what they could earn and a button towards
 * refilling them. useRestakable decides whether there is a card at all and supplies both figures.
 * A press restakes nothing by itself: it renews the quote id, records the tap and opens the regrow
 * screen, where the flow goes on.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import jars from 'assets/images/grow/jars_restakable.webp';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { useRestakable } from '../../hooks/useRestakable';
import { analytics } from 'src/shared/analytics/analytics';
import { restakeAllEvent } from 'src/shared/analytics/growEvents';
import {
  Button,
  ButtonBorderRadius,
  ButtonColor,
  ButtonSize,
  Colors,
  rem,
  TextStyles,
} from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { jarCreation } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Painted } from 'src/shared/ui/Painted';
import { looks } from '../shared/looks';
import { Amount } from './cardParts';

/**
 * The amount keeps at most four decimals, so 12.34567 reads as 12.3457. While the profit is
 * undefined, Amount puts a dash in place of this whole message, currency sign included.
 */
const messages = {
  heading: { id: 'Grow.components.Grow.Restakable.heading', defaultMessage: '{count} of your Jars unlocked' },
  title: { id: 'Grow.components.Grow.Restakable.title', defaultMessage: 'Earn up to' },
  amount: {
    id: 'Grow.components.Grow.Restakable.amount',
    defaultMessage: '{roziv} {amount, number, ::.####}',
  },
  cta: { id: 'Grow.components.Grow.Restakable.cta', defaultMessage: 'Refill now' },
};

/** Offers to refill all idle jars at once. */
export function Restakable() {
  const { navigate } = useAppNavigation();
  const { regenerateId } = useQuoteId('jars_restake_all');
  const { canRestake, restakableJars, potentialProfit } = useRestakable();
  // Must stay below the hooks. React needs the same hooks in the same order on each render, and
  // canRestake can change while the component is mounted.
  if (!canRestake) return null;

  // The quote id is renewed on the press and not on mount, so each tap asks for its own, and this
  // comes before the navigation so that the request is made by the time the next screen opens.
  const refill = () => {
    regenerateId();
    analytics.trackEvent(restakeAllEvent.WIDGET_CTA_CLICKED);
    navigate('JarsRegrow');
  };
  return (
    <View style={styles.card}>
      <Painted paint={[Colors.pink, '#A3108F']} style={styles.strip}>
        <TextStyles.CalloutM style={looks.centred} testID={jarCreation.restakableHeading}>
          <FormattedMessage {...messages.heading} values={{ count: restakableJars.length }} />
        </TextStyles.CalloutM>
      </Painted>
      <View style={[looks.row, styles.row]}>
        <FastImage source={jars} style={styles.jars} testID={jarCreation.restakableImageJar} />
        <View style={styles.texts}>
          <TextStyles.Footnote style={looks.dim} testID={jarCreation.restakableTitle}>
            <FormattedMessage {...messages.title} />
          </TextStyles.Footnote>
          <FittedLine as={TextStyles.TitleS} testID={jarCreation.restakableAmountLabel}>
            <Amount message={messages.amount} value={potentialProfit.human} />
          </FittedLine>
        </View>
        <Button
          size={ButtonSize.SMALL}
          color={ButtonColor.WHITE}
          borderRadius={ButtonBorderRadius.ROUNDED_12}
          onPress={refill}
          testID={jarCreation.regrowButton}
        >
          <FormattedMessage {...messages.cta} />
        </Button>
      </View>
    </View>
  );
}

/**
 * The coloured strip has no rounding of its own; the card's clipping gives it the upper corners.
 * The picture is tilted by a transform, which changes how it is drawn but not the room it takes,
 * so the texts beside it don't move.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: rem(16),
    marginBottom: rem(8),
    borderWidth: 1,
    borderColor: Colors.pink60,
    borderRadius: rem(16),
    backgroundColor: Colors.pink5,
    overflow: 'hidden',
  },
  strip: { paddingHorizontal: rem(12), paddingVertical: rem(4) },
  row: { paddingStart: rem(10), paddingEnd: rem(15), paddingVertical: rem(6) },
  jars: { width: rem(56), height: rem(52), transform: [{ rotate: '-10deg' }] },
  texts: { flex: 1, alignItems: 'flex-start' },
});
