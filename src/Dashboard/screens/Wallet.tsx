/*
 * Shows the account's name and id, its available balance, and buttons to claim, copy the address
 * and log out. The balance comes from the store through separate selectors for the amount,
 * completeness, loading and error, so these states can overlap. Retrying calls fetchBalance, and
 * its outcome comes back through the same selectors.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { clipboard } from 'platform/clipboard';
import { useOpenOnboarding } from 'src/Authentication/hooks/useOpenOnboarding';
import { ClaimAllBalance } from 'src/ClaimAll/components/Widget/ClaimAllBalance';
import { withDevMenu } from 'src/DevMenu/withDevMenu';
import {
  getAreBalancesLoaded,
  getBalanceLoading,
  getBalanceLoadingError,
  getFormattedAvailableRozivBalance,
} from 'src/shared/chain/balances/balancesSelectors';
import { useFetchBalance } from 'src/shared/chain/balances/useFetchBalance';
import { Button, ButtonColor, ButtonType, Colors, TextStyles, rem } from 'src/shared/design';
import { useAccount } from 'src/shared/hooks/useAccount';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { clearState } from 'src/shared/store/clearState';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { AmountPlaceholder } from 'src/shared/ui/AmountPlaceholder';
import { TickerLabel } from 'src/shared/ui/TickerLabel';

const messages = {
  available: { id: 'Dashboard.screens.Wallet.available', defaultMessage: 'Available balance' },
  loadingError: {
    id: 'Dashboard.screens.Wallet.loadingError',
    defaultMessage: 'The balance could not be updated',
  },
  retry: { id: 'Dashboard.screens.Wallet.retry', defaultMessage: 'Try again' },
  copy: { id: 'Dashboard.screens.Wallet.copy', defaultMessage: 'Copy address' },
  copied: { id: 'Dashboard.screens.Wallet.copied', defaultMessage: 'Address copied' },
  logOut: { id: 'Dashboard.screens.Wallet.logOut', defaultMessage: 'Log out' },
};

export function Wallet() {
  const intl = useIntl();
  const toast = useToast();
  const insets = useSafeAreaInsets();
  useOpenOnboarding();
  const tabBarInset = useTabBarInset();
  const dispatch = useAppDispatch();
  // May be undefined, hence the optional access below: both lines of text then stay empty while
  // the rest of the screen still renders.
  const account = useAccount();
  const fetchBalance = useFetchBalance();
  const amount = useAppSelector(getFormattedAvailableRozivBalance);
  // Decides between the amount and its placeholder. Neither loading nor an error does, so an
  // amount that was loaded before stays visible during a refresh and after a failed one.
  const isWhole = useAppSelector(getAreBalancesLoaded);
  // Only marks the balance as busy for assistive technology; nothing visible here depends on it.
  const isLoading = useAppSelector(getBalanceLoading);
  // Adds the message and the retry button beneath the amount or the placeholder, whichever is
  // showing.
  const hasError = useAppSelector(getBalanceLoadingError);

  const copyAddress = async () => {
    // Awaited, so that the toast confirms a finished write. If writing fails, the next line isn't
    // reached.
    await clipboard.write(account?.account_id ?? '');
    toast.show(ToastFabric.success(intl.formatMessage(messages.copied), { id: 'address_copied' }));
  };

  // The upper inset keeps the name clear of the status bar, and the lower one keeps the buttons
  // above the tab bar. Each gets rem(16) on top, so an inset of 0 still leaves a margin. Only the
  // loaded amount goes through withDevMenu, not the placeholder.
  return (
    <View style={[styles.screen, { paddingTop: insets.top + rem(16), paddingBottom: tabBarInset + rem(16) }]}>
      <TextStyles.TitleS>{account?.username}</TextStyles.TitleS>
      <TextStyles.Footnote style={styles.address} numberOfLines={1}>
        {account?.account_id}
      </TextStyles.Footnote>

      <View style={styles.balance} aria-busy={isLoading}>
        <TextStyles.CalloutM style={styles.label}>
          <FormattedMessage {...messages.available} />
        </TextStyles.CalloutM>
        {isWhole ? (
          withDevMenu(<TickerLabel value={amount} LabelComponent={TextStyles.CardM} testID="balance" />)
        ) : (
          <AmountPlaceholder style={styles.placeholder} testID="balancePlaceholder" />
        )}
        {hasError ? (
          <>
            <TextStyles.BodyS style={styles.error}>
              <FormattedMessage {...messages.loadingError} />
            </TextStyles.BodyS>
            <Button type={ButtonType.TERTIARY} onPress={fetchBalance}>
              <FormattedMessage {...messages.retry} />
            </Button>
          </>
        ) : null}
      </View>

      <View style={styles.actions}>
        <ClaimAllBalance />
        <Button onPress={copyAddress}>
          <FormattedMessage {...messages.copy} />
        </Button>
        <Button color={ButtonColor.SEMIWHITE} onPress={() => clearState(dispatch)}>
          <FormattedMessage {...messages.logOut} />
        </Button>
      </View>
    </View>
  );
}

/**
 * The balance takes all the height that is left over, which centres it and pushes the buttons to
 * the bottom.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: rem(16) },
  address: { color: Colors.white60, marginTop: rem(4) },
  balance: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { color: Colors.white60, marginBottom: rem(4) },
  placeholder: { marginVertical: rem(6.4) },
  error: { color: Colors.lightRed, marginTop: rem(16) },
  actions: { gap: rem(12) },
});
