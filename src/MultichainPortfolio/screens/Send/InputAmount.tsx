/*
 * Takes the amount of a transfer and leads to the summary where it is confirmed. Control passes
 * through three layers: the first waits for the portfolio, the second checks that recipient and
 * network fit the token, and Entry works with the checked network. Token and network live in the
 * route params and the typed text in Entry's state, so changing the former leaves the text alone.
 * The amount to send is derived from that text on each render.
 */
import { useEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { metaActions } from 'src/shared/relayer/metaSlice';
import { useAppDispatch } from 'src/shared/store/hooks';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { useTokenPrecision } from 'src/shared/ui/AnimatedAmount/tokenPrecision';
import { Background } from 'src/shared/ui/Background/Background';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { KeyboardAvoidingScrollView } from 'src/shared/ui/KeyboardAvoidingScrollView';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { UnreadPage } from 'src/shared/ui/Unread';
import { BN, cut } from 'src/utils/decimal';
import { Body } from '../../components/Send/InputAmount/Body';
import { NavBarTitle } from '../../components/Send/InputAmount/NavBarTitle';
import { StickyView } from '../../components/Send/InputAmount/StickyView';
import { SummaryBottomSheet } from '../../components/Send/InputAmount/SummaryBottomSheet';
import { ChainSelection } from '../../components/shared/ChainSelection';
import { TokenSelectionBottomSheet } from '../../components/shared/TokenSelectionBottomSheet';
import { turned } from '../../components/shared/turned';
import { useCheckedNetwork } from '../../hooks/useCheckedNetwork';
import { useListAnchor } from '../../hooks/useListAnchor';
import { useMultichainToken, usePortfolioReading } from '../../hooks/useMultichainToken';
import { useMultichainTokenBalanceOnNetwork } from '../../hooks/useNetworksOfToken';
import type { NetworkRecord } from '../../store/records';

const messages = {
  networkChangedTitle: {
    id: 'MultichainPortfolio.screens.Send.InputAmount.networkChangedTitle',
    defaultMessage: 'Network changed!',
  },
  networkChangedMessage: {
    id: 'MultichainPortfolio.screens.Send.InputAmount.networkChangedMessage',
    defaultMessage: 'Ensure source and destination chains are the same',
  },
};

type Props = ScreenProps<'InputAmount'>;

/**
 * The key holds just the address. A new recipient therefore starts over with the amount at 0,
 * while a new token or network keeps the components and is checked again through the changed
 * params.
 */
export function InputAmount(props: Props) {
  const { symbol, address } = props.route.params;
  const { goBack } = useAppNavigation();
  const reading = usePortfolioReading();
  return (
    <View style={styles.screen}>
      <Background style={turned} />
      <NavigationBar
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        titleComponent={<NavBarTitle symbol={symbol} address={address} />}
      />
      {/* A link can bring this open screen another recipient, who has yet to be checked. */}
      {reading.isKnown ? <CheckedEntry key={address} {...props} /> : <UnreadPage reading={reading} />}
    </View>
  );
}

/** A link can name any recipient and any network. One that doesn't fit goes back to the step that tells why. */
function CheckedEntry(props: Props) {
  const { symbol, address } = props.route.params;
  const { replace } = useAppNavigation();
  // There are three cases: a network means that all fits, isUnfit sends the user back, and neither
  // means that the check is still running.
  const { network, isUnfit } = useCheckedNetwork(props.route.params);
  // Navigation has to wait for an effect, as it must not happen during a render. With `replace`
  // the unfit step leaves the history, so going back does not lead to it again. The address goes
  // along because InputAddress checks it on mount and gives the reason.
  useEffect(() => {
    if (isUnfit) replace('InputAddress', { symbol, address });
  }, [address, isUnfit, replace, symbol]);

  return network ? <Entry {...props} network={network} /> : <Loading style={styles.checking} />;
}

function Entry({ route, navigation, network }: Props & { network: NetworkRecord }) {
  const { symbol, networkId, address } = route.params;
  const { formatMessage } = useIntl();
  const toast = useToast();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  // A token that is not known on this network counts as indivisible, so the amount has no decimal
  // places.
  const decimals = useMultichainToken(symbol)?.tokens.entities[networkId]?.decimals ?? 0;
  // The smaller limit wins: if 8 places are usual for the token but it has 6 decimals on this
  // network, the precision is 6.
  const precision = Math.min(useTokenPrecision(symbol), decimals);
  // Presets are taken from the exact balance and cut afterwards: 50 percent of 0.25 is 0.25 × 50 /
  // 100 = 0.125.
  const { exact } = useMultichainTokenBalanceOnNetwork(symbol, networkId);
  // Kept as typed, and not rewritten when the token or the network changes.
  const [text, setText] = useState('0');
  // It may have been typed for a token that can be divided further.
  const amount = cut(text || 0, decimals).toString();
  const list = useListAnchor();
  const tokens = useRef<SheetHandle>(null);
  const summary = useRef<SheetHandle>(null);

  const openTokens = () => {
    Keyboard.dismiss();
    toast.cleanAll();
    tokens.current?.present();
  };
  // The list and old toasts go first: cleanAll after the warning would remove the warning as well.
  const changeNetwork = ({ id }: NetworkRecord) => {
    navigation.setParams({ networkId: id });
    list.close();
    toast.cleanAll();
    const words = [messages.networkChangedTitle, messages.networkChangedMessage] as const;
    const [title, body] = words.map((message) => formatMessage(message));
    toast.show(ToastFabric.warning(title, body));
  };
  // The ids are renewed for all three kinds of transfer, as this step does not work out which one
  // the token needs. An id from an earlier summary is thus not carried into this one.
  const review = () => {
    for (const type of [
      'nep141_transfer',
      'multichain/evm/transfer_request',
      'multichain/evm/erc20_transfer_request',
    ] as const)
      dispatch(metaActions.regenerateId(type));
    Keyboard.dismiss();
    toast.cleanAll();
    summary.current?.present();
  };

  return (
    <>
      <KeyboardAvoidingScrollView>
        <Body symbol={symbol} amount={text} precision={precision} setAmount={setText} />
        <StickyView
          {...{ symbol, network, amount }}
          chip={list.anchor}
          onPressNetwork={list.open}
          onPressToken={openTokens}
          onPressPreset={(percentage) =>
            setText(cut(new BN(exact).times(percentage).div(100), precision).toString())
          }
          onReview={review}
        />
        <View style={{ height: bottom + rem(12) }} />
      </KeyboardAvoidingScrollView>
      <KeyboardAvoidingView />
      <ChainSelection
        centered
        bottomY={list.bottomY}
        symbol={symbol}
        chainInterface={network.interface}
        onHide={list.close}
        onSelect={changeNetwork}
      />
      <TokenSelectionBottomSheet
        ref={tokens}
        symbol={symbol}
        networkId={networkId}
        onSelect={(next) => navigation.setParams({ symbol: next })}
      />
      <SummaryBottomSheet
        modalRef={summary}
        transfer={{ symbol, network, amount, address }}
        onLeave={() => {
          // The sheet is closed before leaving, so that it does not stay open over the portfolio.
          summary.current?.close();
          navigate('Portfolio');
        }}
      />
    </>
  );
}

/**
 * `checking` lets the loading sign take all the height under the navigation bar.
 */
const styles = StyleSheet.create({ screen: { flex: 1 }, checking: { flexGrow: 1 } });
