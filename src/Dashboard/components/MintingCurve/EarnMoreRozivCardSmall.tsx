/*
 * Renders one row with a line of text and a button that opens the premium offer. The `style` prop
 * picks an entry from a lookup table, and that entry supplies the spacing, the colours and the
 * analytics location handed to `usePremiumUpsell`. The hook gives back the press handler and the
 * popup elements, which are rendered inside the card.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonColor, ButtonSize, Colors, TextStyles, rem } from 'src/shared/design';
import { SparklesIcon } from 'src/shared/ui/SparklesIcon';
import { usePremiumUpsell } from '../../hooks/usePremiumUpsell';

const messages = {
  earnMoreRoziv: {
    id: 'Dashboard.components.MintingCurve.EarnMoreRozivCardSmall.earnMoreRoziv',
    defaultMessage: 'Earn more ROZIV every day',
  },
  getPremium: {
    id: 'Dashboard.components.MintingCurve.EarnMoreRozivCardSmall.getPremium',
    defaultMessage: 'Get Premium',
  },
};

export enum CardStyle {
  white,
  pink,
}

/**
 * Keyed by `CardStyle` and destructured without a fallback, so a new style needs an entry here
 * with the same keys. An undefined `iconColor` leaves the fill to `SparklesIcon`.
 */
const looks = {
  [CardStyle.white]: {
    place: { marginHorizontal: rem(32), marginBottom: 0, minHeight: rem(56) },
    analyticsLocation: 'minting_curve',
    buttonColor: ButtonColor.WHITE,
    iconColor: undefined,
  },
  [CardStyle.pink]: {
    place: { marginHorizontal: rem(16), marginBottom: rem(12), minHeight: rem(62) },
    analyticsLocation: 'transactions',
    buttonColor: ButtonColor.COLOURED,
    iconColor: Colors.white,
  },
};

/** Promotes the companion app's Premium in one row. Its user asks `useShowEarnMoreRozivUpsell` first. @shared */
export function EarnMoreRozivCardSmall({ style = CardStyle.white }: { style?: CardStyle }) {
  const { place, analyticsLocation, buttonColor, iconColor } = looks[style];
  // The card must render `popups` itself; `open` alone puts nothing into this tree.
  const { open, popups } = usePremiumUpsell(analyticsLocation);
  return (
    <View style={[styles.card, place]}>
      <TextStyles.BodyM style={styles.text}>
        <FormattedMessage {...messages.earnMoreRoziv} />
      </TextStyles.BodyM>
      <Button
        size={ButtonSize.SMALL}
        color={buttonColor}
        icon={<SparklesIcon fill={iconColor} />}
        onPress={open}
        style={styles.button}
      >
        <FormattedMessage {...messages.getPremium} />
      </Button>
      {popups}
    </View>
  );
}

/**
 * Both looks share this top margin, since `place` sets just the side and bottom margins and the
 * least height.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: rem(20),
    rowGap: rem(12),
    marginTop: rem(20),
    paddingHorizontal: rem(16),
    paddingVertical: rem(12),
    borderRadius: rem(8),
    backgroundColor: Colors.white5,
  },
  // In a narrower column each word would take a line of its own; the button goes below instead.
  text: { flexGrow: 1, flexBasis: rem(72) },
  button: { maxWidth: '60%' },
});
