/*
 * Tells that a token cannot be traded at the moment and offers one way on. The heading and
 * description are the same for every error; the error decides just the label of the button.
 * Pressing it calls the close function from the popup's owner and does nothing else, so any
 * choosing of a token or payment happens after this popup is gone.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonColor, ButtonType, Colors, TextStyles, rem } from 'src/shared/design';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { popupShape } from 'src/shared/ui/PopupPresenter/PopupCard';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { OrderbookError } from '../../hooks/Trade/useCheckOrderbook';
import { OrderlyLogo } from './OrderlyLogo';

/**
 * An error of EMPTY_ASKS gives "Choose another token". Every other value, a missing error
 * included, falls through to "Change payment method", so a new kind of error gets that label too
 * unless the condition is extended.
 */
const messages = {
  header: {
    id: 'Portfolio.components.Trade.OrderbookErrorPopup.header',
    defaultMessage: 'Token unavailable',
  },
  description: {
    id: 'Portfolio.components.Trade.OrderbookErrorPopup.description',
    defaultMessage:
      'Our partner signalled some liquidity{br}issues with the token. We will let you{br}know when available to trade.',
  },
  tokenButton: {
    id: 'Portfolio.components.Trade.OrderbookErrorPopup.tokenButton',
    defaultMessage: 'Choose another token',
  },
  paymentMethodButton: {
    id: 'Portfolio.components.Trade.OrderbookErrorPopup.paymentMethodButton',
    defaultMessage: 'Change payment method',
  },
};

/** Nobody sells the wanted token, or buys the payment. */
export const OrderbookErrorPopup = ({ error, close }: { error?: OrderbookError } & PopupBodyProps) => (
  <View style={[popupShape, styles.panel]}>
    <BackgroundImage style={StyleSheet.absoluteFill} />
    <OrderlyLogo color={Colors.white80} />
    <TextStyles.TitleM role="heading" style={styles.text}>
      <FormattedMessage {...messages.header} />
    </TextStyles.TitleM>
    <TextStyles.BodyS style={styles.text}>
      <FormattedMessage {...messages.description} />
    </TextStyles.BodyS>
    <Button type={ButtonType.SECONDARY} color={ButtonColor.SEMIWHITE} onPress={close} style={styles.button}>
      <FormattedMessage
        {...(error === OrderbookError.EMPTY_ASKS ? messages.tokenButton : messages.paymentMethodButton)}
      />
    </Button>
  </View>
);

/**
 * The panel centres its children, so the button has to stretch itself to get the full width.
 */
const styles = StyleSheet.create({
  panel: { width: '90%', alignItems: 'center', gap: rem(14), padding: rem(20) },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: rem(8) },
});
