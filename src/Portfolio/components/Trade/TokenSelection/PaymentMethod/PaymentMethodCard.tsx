/*
 * Shows the paying side of the trade form in one of two forms. Normally Payment renders the method
 * picker, the balance and the amount; when insufficientBalance is set, Shortage takes its place
 * with a warning and a button that leads to the top-up screen. The outer card holds what both
 * share, the frame and the warming up of the in-app browser, so switching between the two does not
 * repeat the warm-up.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { warmupInAppBrowser } from 'src/shared/links/inAppBrowser';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppSelector } from 'src/shared/store/hooks';
import { tradeScreen } from 'src/shared/testIds';
import { getIsLoadingPaymentWidget } from 'src/TopUp/store/topUpSlice';
import { cut } from 'src/utils/decimal';
import { useBalance } from '../../../../hooks/Trade/useBalance';
import { PaymentMethodType, type PaymentMethod } from '../../../../trade/records';
import { TopUpButton } from '../../TopUpButton';
import { Currency } from '../Currency';

/**
 * The errorAmount text has no placeholder, so the value that is still passed along with it is
 * ignored.
 */
const messages = {
  label: {
    id: 'Portfolio.components.Trade.TokenSelection.PaymentMethod.PaymentMethodCard.label',
    defaultMessage: 'Select payment method',
  },
  balance: {
    id: 'Portfolio.components.Trade.TokenSelection.PaymentMethod.PaymentMethodCard.balance',
    defaultMessage: 'Balance: {value, number, ::.######} {currency}',
  },
  amount: {
    id: 'Portfolio.components.Trade.TokenSelection.PaymentMethod.PaymentMethodCard.amount',
    defaultMessage: '{value, number, ::.######}',
  },
  errorAmount: {
    id: 'Portfolio.components.Trade.TokenSelection.PaymentMethod.PaymentMethodCard.errorAmount',
    defaultMessage: '-',
  },
  insufficientBalance: {
    id: 'Portfolio.components.Trade.TokenSelection.PaymentMethod.PaymentMethodCard.insufficientBalance',
    defaultMessage: 'Insufficient token balance to complete trade',
  },
};

interface Props {
  paymentMethod?: PaymentMethod;
  onPress: () => void;
  /** What will be paid. */
  value: number;
  disabled: boolean;
  /**
   * Covers the pill with a shimmer just as long as no method is there; one that is already chosen
   * stays visible and can be pressed unless disabled.
   */
  loadingDefaultValues: boolean;
  /** There is no amount to show. */
  isUnpriced: boolean;
  /**
   * Takes precedence over all the other props: while it is true, none of them is used.
   */
  insufficientBalance: boolean;
}

/** What is paid with, and how much. */
export function PaymentMethodCard({ insufficientBalance, ...props }: Props) {
  // A payment provider's page may open next.
  useMount(() => void warmupInAppBrowser());
  return <View style={styles.card}>{insufficientBalance ? <Shortage /> : <Payment {...props} />}</View>;
}

/**
 * A component of its own, so the balance hook runs only while a method can be picked. Without a
 * method the pill shows its label and the amount is dimmed. With isUnpriced set and a value of 0,
 * the card shows a dash and not 0, which would look like a real price.
 */
function Payment({
  paymentMethod,
  onPress,
  value,
  disabled,
  loadingDefaultValues,
  isUnpriced,
}: Omit<Props, 'insufficientBalance'>) {
  const balance = useBalance(paymentMethod);
  // Fiat methods get no balance line. The check also proves to TypeScript that paymentMethod is
  // defined, which the use of its symbol below relies on.
  const isCrypto = paymentMethod?.type === PaymentMethodType.CRYPTO;
  return (
    <>
      <View style={styles.method}>
        <Currency
          item={paymentMethod?.data}
          message={messages.label}
          loading={loadingDefaultValues && !paymentMethod}
          onPress={onPress}
          disabled={disabled}
          testID={tradeScreen.paymentMethodCurrency}
        />
        {isCrypto && balance !== '' && (
          <TextStyles.Footnote style={styles.faint}>
            <FormattedMessage
              {...messages.balance}
              values={{ value: cut(balance, 6).toNumber(), currency: paymentMethod.data.symbol }}
            />
          </TextStyles.Footnote>
        )}
      </View>
      <FittedLine
        as={TextStyles.TitleS}
        style={[styles.amount, { color: paymentMethod ? Colors.white80 : Colors.white30 }]}
        testID={tradeScreen.paymentMethodAmount}
      >
        <FormattedMessage {...(isUnpriced ? messages.errorAmount : messages.amount)} values={{ value }} />
      </FittedLine>
    </>
  );
}

/** The user has too little of everything that could be paid with. */
function Shortage() {
  const { navigate } = useAppNavigation();
  // Comes from the top-up slice in the store, not from local state, so the button also shows
  // loading that was started elsewhere.
  const isOpening = useAppSelector(getIsLoadingPaymentWidget);
  // Shortage is mounted anew when the card switches to it, so the event counts each appearance of
  // the warning and not each render.
  useMount(() => analytics.trackEvent(tradeEvent.LOW_CRYPTO_BALANCE_ONRAMP_SHOWN));
  const buy = () => {
    analytics.trackEvent(tradeEvent.LOW_CRYPTO_BALANCE_ONRAMP_PRESSED);
    // The source tells the top-up screen where the user came from.
    navigate('TopUp', { source: 'TradePaymentMethodCard' });
  };
  return (
    <View style={styles.shortage}>
      <View style={styles.warning}>
        <Icon type={IconType.ALERT} color={Colors.white60} />
        <TextStyles.Footnote style={[styles.faint, styles.warningText]}>
          <FormattedMessage {...messages.insufficientBalance} />
        </TextStyles.Footnote>
      </View>
      <TopUpButton loading={isOpening} onPress={buy} />
    </View>
  );
}

/**
 * The card is a row, so shortage needs flex: 1 to fill the width and stack its warning above the
 * button. In the normal form the method may shrink, while the amount keeps at least a quarter of
 * the width.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rem(12),
    padding: rem(16),
    borderRadius: rem(20),
    backgroundColor: Colors.white5,
  },
  method: { flexShrink: 1, alignItems: 'flex-start', gap: rem(8) },
  amount: { flexShrink: 1, minWidth: '25%', textAlign: 'right' },
  faint: { color: Colors.white60 },
  shortage: { flex: 1, gap: rem(12) },
  warning: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  warningText: { flexShrink: 1 },
});
