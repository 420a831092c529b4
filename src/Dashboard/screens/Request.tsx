/*
 * Offers the account's address to be copied or shared, with a popup that gives more information.
 * The panel only reports presses; the clipboard, the share sheet, the analytics and the toasts are
 * handled here. Copying and sharing can both fail, and both then end in the same error toast.
 */
import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { clipboard } from 'platform/clipboard';
import { shareText } from 'platform/share';
import { analytics } from 'src/shared/analytics/analytics';
import { requestEvent } from 'src/shared/analytics/requestEvents';
import { rem } from 'src/shared/design';
import { useAccount } from 'src/shared/hooks/useAccount';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { InformationPopup } from '../components/Request/InformationPopup';
import { WalletPanel } from '../components/Request/WalletPanel';

const messages = {
  copied: { id: 'Dashboard.screens.Request.copied', defaultMessage: 'Wallet address copied to clipboard' },
  error: { id: 'Dashboard.screens.Request.error', defaultMessage: 'Something went wrong' },
};

/** The address to which others send tokens. */
export function Request() {
  const intl = useIntl();
  const toast = useToast();
  const popup = useRef<PopupHandle>(null);
  // With no account the address is an empty string, so the panel and the handlers always have a
  // string to work with.
  const address = useAccount()?.account_id ?? '';
  const paddingBottom = useSafeAreaInsets().bottom + rem(20);

  const showError = () => toast.show(ToastFabric.error(intl.formatMessage(messages.error)));

  // The two copy buttons write the same address. They differ in the event that is reported and in
  // the id of the success toast.
  const copy = (event: string, id: string) => {
    analytics.trackEvent(event);
    // Success waits for the clipboard: after a copy that failed the user would paste whatever it held before.
    clipboard
      .write(address)
      .then(() => toast.show(ToastFabric.success(intl.formatMessage(messages.copied), { id })), showError);
  };

  // A success needs no toast here, only a rejected share is answered. The event is sent on the
  // press, so it counts attempts and not completed shares.
  const share = () => {
    analytics.trackEvent(requestEvent.SHARE_CLICKED);
    shareText(address).catch(showError);
  };

  // The popup is mounted all the time and opened through its ref, so opening it doesn't render
  // this screen again.
  return (
    <>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom }]}
      >
        <WalletPanel
          address={address}
          onCopy={() => copy(requestEvent.NAME_COPY_CLICKED, 'user_copied')}
          onAddressCopy={() => copy(requestEvent.ADDRESS_COPY_CLICKED, 'address_copied')}
          onShare={share}
          onInfoPress={() => popup.current?.present()}
        />
      </ScrollView>
      <PopupPresenter ref={popup} component={InformationPopup} tapBackgroundToClose />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: rem(28), paddingHorizontal: rem(16) },
});
