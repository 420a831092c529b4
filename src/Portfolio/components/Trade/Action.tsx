/*
 * Draws the bar at the foot of a trade form with a single button in it. The payment method picks
 * the button: a fiat method gets the top-up button, anything else gets the one that asks for a
 * quote. Both take the same loading and disabled flags from the parent, which holds all the state.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, ButtonColor, rem } from 'src/shared/design';
import { tradeScreen } from 'src/shared/testIds';
import { PaymentMethodType, type PaymentMethod } from '../../trade/records';
import { TopUpButton } from './TopUpButton';

const messages = {
  action: { id: 'Portfolio.components.Trade.Action.action', defaultMessage: 'Get quote' },
};

interface Props {
  /**
   * While this is undefined the type check fails, so the quote button is shown.
   */
  paymentMethod?: PaymentMethod;
  onCryptoPress: () => void;
  /**
   * If this is left out, a press on the top-up button does nothing.
   */
  onFiatPress?: () => void;
  disabled: boolean;
  loading: boolean;
}

/** Leads on from a chosen amount: to a quote, or to the on-ramp. */
export function Action({ paymentMethod, onCryptoPress, onFiatPress, disabled, loading }: Props) {
  // The safe area inset is added to the bar's own padding, so the button keeps its rem(12) gap
  // even where the inset is 0.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.place, { paddingBottom: bottom + rem(12) }]} testID={tradeScreen.tradeAction}>
      {paymentMethod?.type === PaymentMethodType.FIAT ? (
        <TopUpButton {...{ loading, disabled }} onPress={() => onFiatPress?.()} />
      ) : (
        <Button
          color={disabled ? ButtonColor.SEMIWHITE : ButtonColor.COLOURED}
          {...{ loading, disabled }}
          onPress={onCryptoPress}
          testID={disabled ? tradeScreen.actionButtonDisabled : tradeScreen.actionButtonEnabled}
        >
          <FormattedMessage {...messages.action} />
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ place: { paddingHorizontal: rem(16), paddingTop: rem(12) } });
