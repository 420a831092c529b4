/*
 * Draws the call to action on the boosters offer: a "Claim offer" pill with an arrow, or a
 * "Pending" pill once a payment is under way. It combines the card's state from the caller with
 * the local payment flag from the store. It handles no presses itself, so the surrounding element
 * has to.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { Colors, Icon, IconType, rem, TextStyles } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { ChevronRight } from 'src/shared/ui/ChevronRight';
import { Shine } from 'src/shared/ui/Recommended/Shine';
import { isPastPayment, type BalanceBoostersOfferState } from '../../store/boostersApi';
import { getBoosterPaymentInitiated } from '../../store/topUpSlice';

const messages = {
  caption: { id: 'TopUp.components.Boosters.BoostersCTA.caption', defaultMessage: 'Claim offer' },
  pendingCaption: { id: 'TopUp.components.Boosters.BoostersCTA.pendingCaption', defaultMessage: 'Pending' },
};

interface Props {
  /**
   * The state of the card as the server reports it, which may lag behind a payment just made.
   */
  state: BalanceBoostersOfferState;
  style?: StyleProp<ViewStyle>;
}

export function BoostersCTA({ state, style }: Props) {
  // Uses the same two signs as the navigator's choice of start screen, so the label and the screen
  // it leads to agree. If the card still says "pending" but the flag is set, the user sees
  // "Pending" and is not offered the purchase again. Changing the rule in one place only would
  // make them differ.
  const isPending = useAppSelector(getBoosterPaymentInitiated) || isPastPayment(state);
  if (isPending) {
    return (
      <View style={[styles.pill, styles.pending, style]}>
        <Icon type={IconType.CLOCK} color={Colors.yellow} />
        <TextStyles.CalloutS style={styles.caption}>
          <FormattedMessage {...messages.pendingCaption} />
        </TextStyles.CalloutS>
      </View>
    );
  }
  // Two separate shapes stand 3 units apart and read as one button. `style` goes to the outer row
  // here and to the pill itself in the pending case, so it should carry placement rather than
  // colours.
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.pill, styles.claim]}>
        <Shine />
        <TextStyles.CalloutS style={styles.caption}>
          <FormattedMessage {...messages.caption} />
        </TextStyles.CalloutS>
        <Shine isMirrored />
      </View>
      <View style={styles.square}>
        <View style={mirrored}>
          <ChevronRight color={Colors.black} />
        </View>
      </View>
    </View>
  );
}

/**
 * The radii use start and end instead of left and right, so the outer corners stay the round ones
 * in right-to-left layouts. The pill's minimum height equals the square's height of 40, which
 * keeps both parts level; the pill can still grow with larger text, while the square cannot.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rem(3) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: rem(6),
    minHeight: rem(40),
    paddingHorizontal: rem(12),
  },
  pending: { borderRadius: rem(12), backgroundColor: Colors.white10 },
  claim: {
    borderRadius: rem(3),
    borderTopStartRadius: rem(12),
    borderBottomStartRadius: rem(12),
    backgroundColor: Colors.yellow10,
  },
  caption: { color: Colors.yellow },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(40),
    height: rem(40),
    borderRadius: rem(3),
    borderTopEndRadius: rem(16),
    borderBottomEndRadius: rem(16),
    backgroundColor: Colors.yellow,
  },
});
