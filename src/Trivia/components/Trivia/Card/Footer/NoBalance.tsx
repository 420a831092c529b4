/*
 * Offers ways on to a user who can't pay the entry fee: topping up, and the wheel if it is
 * available. A single condition decides whether the second button exists and how the first one
 * looks and reads. Topping up navigates straight on, while the wheel is opened through the store
 * after this screen has been left.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSpinTheWheel } from 'src/SpinTheWeel/hooks/useSpinTheWheel';
import { wheelActions } from 'src/SpinTheWeel/store';
import { Button, ButtonColor, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch } from 'src/shared/store/hooks';
import { feature_trivia_spin_the_wheel_enabled } from '../../../../flags';
import { InsufficientBalance } from '../../../shared/InsufficientBalance';

const messages = {
  topUp: { id: 'Trivia.components.Trivia.Card.Footer.NoBalance.messages.topUp', defaultMessage: 'Top up' },
  topUpToEnter: {
    id: 'Trivia.components.Trivia.Card.Footer.NoBalance.messages.topUpToEnter',
    defaultMessage: 'Top up to enter',
  },
  spin: {
    id: 'Trivia.components.Trivia.Card.Footer.NoBalance.messages.spin',
    defaultMessage: 'Try to Spin & Win',
  },
};

/** The balance doesn't cover the entry fee. */
export function NoBalance() {
  const dispatch = useAppDispatch();
  const { navigate, goBack } = useAppNavigation();
  const { canMakeASpin } = useSpinTheWheel();
  // The flag alone isn't enough, as a spin must also be possible. The hook stands before `&&` so
  // that it runs on every render; after it, the order of hooks could change.
  const isWheelOffered = useFeatureFlag(feature_trivia_spin_the_wheel_enabled) && canMakeASpin;

  const topUp = () => navigate('TopUp', { source: 'TopUpBottomSheet' });
  // The wheel is shown by a store action and not by a route, so leaving this screen is a step of
  // its own.
  const openWheel = () => {
    goBack();
    dispatch(wheelActions.setShown(true));
  };

  return (
    <View style={styles.column}>
      <InsufficientBalance />
      <View style={styles.row}>
        <Button
          color={isWheelOffered ? ButtonColor.SEMIWHITE : ButtonColor.WHITE}
          onPress={topUp}
          style={styles.topUp}
        >
          <FormattedMessage {...(isWheelOffered ? messages.topUp : messages.topUpToEnter)} />
        </Button>
        {isWheelOffered && (
          <Button color={ButtonColor.WHITE} onPress={openWheel} style={styles.spin}>
            <FormattedMessage {...messages.spin} />
          </Button>
        )}
      </View>
    </View>
  );
}

/**
 * Side by side, the buttons take one and two thirds of the row after the gap. Alone, the top-up
 * button fills it.
 */
const styles = StyleSheet.create({
  column: { gap: rem(12) },
  row: { flexDirection: 'row', gap: rem(8) },
  topUp: { flex: 1 },
  spin: { flex: 2 },
});
