/*
 * Shows the user's deposit addresses and lets them activate more networks. The header is there at
 * once, while the rest waits for the portfolio to be read and UnreadPage takes its place until
 * then. Activation passes a second gate, the chain key tokens, which come from a query of their
 * own. The list of available networks and the activation sheet share one ref, through which a
 * press in the list opens the sheet.
 */
import { useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppSelector } from 'src/shared/store/hooks';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { RightButtonType } from 'src/shared/ui/NavigationBar/types';
import { toReading } from 'src/shared/store/reading';
import { UnreadAction, UnreadPage } from 'src/shared/ui/Unread';
import { ActivationBottomSheet } from '../components/Deposit/ActivationBottomSheet';
import { ActiveAddressList } from '../components/Deposit/ActiveAddresses';
import { AvailableNetworks } from '../components/Deposit/AvailableNetworks/AvailableNetworks';
import { DeactivateNetworks } from '../components/Deposit/DeactivateNetworks';
import { Header } from '../components/Deposit/Header';
import { useKeyTokenFetcher } from '../hooks/useKeyTokenFetcher';
import { usePortfolioReading } from '../hooks/useMultichainToken';
import { getCanActivateNetworks, getIsAddingChainKeyToken } from '../store/multichainSelectors';
import { portfolioApi } from '../store/portfolioApi';

const messages = {
  title: { id: 'MultichainPortfolio.screens.Deposit.title', defaultMessage: 'Deposit' },
};

/** The user's addresses, and the way to more of them. */
export function Deposit() {
  const { goBack } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const reading = usePortfolioReading();
  // Read apart from the portfolio, so it can fail while the addresses are shown. In that case just
  // the activation is replaced by UnreadAction.
  const keys = toReading(portfolioApi.useGetChainKeyTokensQuery());
  const activation = useRef<SheetHandle>(null);
  // When this is false, neither the networks nor a failed reading of the keys is shown, as the
  // keys matter only for an activation.
  const canActivate = useAppSelector(getCanActivateNetworks);
  // Called for its effect alone: what it brings reaches this screen through the store and the
  // queries.
  useKeyTokenFetcher();
  // The flag is read again on each render, so going back is blocked and freed as the store
  // changes.
  useDisableBackNavigation(useAppSelector(getIsAddingChainKeyToken));
  return (
    <>
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        rightButtonType={RightButtonType.CLOSE}
        onRightButtonPress={goBack}
      />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + rem(24) }]}
      >
        <Header />
        {reading.isKnown ? (
          <>
            <ActiveAddressList />
            {canActivate &&
              // The user may have paid for an address already.
              (keys.isKnown ? (
                <AvailableNetworks onActivate={() => activation.current?.present()} />
              ) : (
                <UnreadAction reading={keys} />
              ))}
            <DeactivateNetworks />
          </>
        ) : (
          <UnreadPage reading={reading} />
        )}
      </ScrollView>
      <ActivationBottomSheet sheet={activation} />
    </>
  );
}

/**
 * flexGrow lets short content such as UnreadPage fill the height of the screen. The bottom padding
 * is added in the component because it depends on the device's inset.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: rem(20), paddingTop: rem(16), paddingHorizontal: rem(16) },
});
