/*
 * Draws the button that ends the amount step and doubles as its error line. One check of the typed
 * amount against the minimum, the maximum and the balance yields either nothing or a message with
 * the limit that was broken. That single result sets the label, the colour and whether a press
 * gets through, so the three can't disagree.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';
import type { RozivAmount } from 'src/utils/amounts';
import { BN, type Tokens } from 'src/utils/decimal';
import { looks } from '../shared/looks';

/**
 * The three limit messages take the same `value` placeholder, which lets the component render
 * whichever was found without knowing the case.
 */
const messages = {
  continueAction: {
    id: 'Grow.components.JarSelectAmount.StakingAction.continueAction',
    defaultMessage: 'Continue',
  },
  minimumValue: {
    id: 'Grow.components.JarSelectAmount.StakingAction.minimumValue',
    defaultMessage: 'Minimum to grow: {roziv}{value, number, ::.##}',
  },
  maximumValue: {
    id: 'Grow.components.JarSelectAmount.StakingAction.maximumValue',
    defaultMessage: 'Maximum to grow: {roziv}{value, number, ::.##}',
  },
  availableValue: {
    id: 'Grow.components.JarSelectAmount.StakingAction.availableValue',
    defaultMessage: 'Available to grow: {roziv}{value, number, ::.##}',
  },
};

interface Props {
  /** The amount as typed. */
  amount: Tokens;
  /**
   * AmountView passes a sum that already includes what the idle jars bring in.
   */
  balance: Tokens;
  /**
   * Only `human` is required, so a caller can pass a computed limit, as AmountView does for the
   * minimum.
   */
  minAmount: Pick<RozivAmount, 'human'>;
  maxAmount: Pick<RozivAmount, 'human'>;
  onContinue: () => void;
}

/**
 * The first broken limit wins, and amounts equal to a limit pass. With a minimum of 1, a maximum
 * of 100 and a balance of 50, 0.5 names the minimum, 150 the maximum, 60 the available 50, and 50
 * gives undefined. Input that is not a number fails no comparison and gives undefined too, which
 * is why the button tests isNaN separately.
 */
function findObstacle({ amount, balance, minAmount, maxAmount }: Props) {
  const typed = new BN(amount);
  if (typed.lt(minAmount.human)) return { message: messages.minimumValue, value: minAmount.human };
  if (typed.gt(maxAmount.human)) return { message: messages.maximumValue, value: maxAmount.human };
  return typed.gt(balance) ? { message: messages.availableValue, value: balance } : undefined;
}

/** Leads on, or says why the amount won't do. */
export function StakingAction(props: Props) {
  // Empty input finds no obstacle, so it keeps the usual colours and "Continue" but can't be
  // pressed. An obstacle uses the same red at both ends, giving a flat plate.
  const obstacle = findObstacle(props);
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={0.8}
      disabled={Boolean(obstacle) || new BN(props.amount).isNaN()}
      onPress={props.onContinue}
      testID={jarCreation.actionButton}
    >
      <LinearGradient
        colors={obstacle ? [Colors.lightRed30, Colors.lightRed30] : ['#7B1E5C', '#FF0D75']}
        start={leftMiddle}
        end={rightMiddle}
        style={styles.plate}
      >
        <TextStyles.CalloutL aria-live="polite" style={looks.centred} testID={jarCreation.actionText}>
          {obstacle ? (
            <FormattedMessage {...obstacle.message} values={{ value: obstacle.value }} />
          ) : (
            <FormattedMessage {...messages.continueAction} />
          )}
        </TextStyles.CalloutL>
      </LinearGradient>
    </TouchableOpacity>
  );
}

/**
 * A minimum height rather than a fixed one lets the plate grow when a limit message wraps.
 */
const styles = StyleSheet.create({
  plate: { justifyContent: 'center', minHeight: rem(56), paddingHorizontal: rem(16), borderRadius: rem(12) },
});
