/*
 * Asks for the recipient of a transfer and for the network to send on, then opens the amount step.
 * The outer component waits for the portfolio; Entry holds the state, with useRecipientField
 * keeping the text, the network and the address. The field opens and closes the list of networks
 * through the anchor it shares with ChainSelection. A recipient given by the route is put into the
 * field and checked as soon as Entry mounts.
 */
import { useRef } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppSelector } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { Background } from 'src/shared/ui/Background/Background';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { UnreadPage } from 'src/shared/ui/Unread';
import { Action } from '../../components/Send/InputAddress/Action';
import { Body } from '../../components/Send/InputAddress/Body';
import { WalletSearch } from '../../components/Send/InputAddress/WalletSearch';
import { ChainSelection } from '../../components/shared/ChainSelection';
import { TokenSelectionBottomSheet } from '../../components/shared/TokenSelectionBottomSheet';
import { turned } from '../../components/shared/turned';
import { useListAnchor } from '../../hooks/useListAnchor';
import { usePortfolioReading } from '../../hooks/useMultichainToken';
import { useRecipientField } from '../../hooks/useRecipientField';
import { ROZIV } from '../../store/multichainSelectors';
import type { NetworkRecord } from '../../store/records';

const messages = {
  title: { id: 'MultichainPortfolio.screens.Send.InputAddress.title', defaultMessage: 'Transfer' },
  ownAddress: {
    id: 'MultichainPortfolio.screens.Send.InputAddress.ownAddress',
    defaultMessage: 'You can’t send {symbol} to your own account',
  },
};

type Props = ScreenProps<'InputAddress'>;

/**
 * Entry is keyed by the address in the route, so another address starts with a fresh field and is
 * checked again. A new symbol alone keeps the field and what was typed.
 */
export function InputAddress(props: Props) {
  const { goBack } = useAppNavigation();
  const reading = usePortfolioReading();
  return (
    <View style={styles.screen}>
      <Background style={turned} />
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
      />
      {/* Without the networks every address would be called unfit. */}
      {reading.isKnown ? (
        <Entry key={props.route.params?.address} {...props} />
      ) : (
        <UnreadPage reading={reading} />
      )}
    </View>
  );
}

function Entry({ route, navigation }: Props) {
  // The screen can be opened without params: it then starts with ROZIV and an empty field.
  const { symbol = ROZIV, address: initialText } = route.params ?? {};
  const { navigate } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const { formatMessage } = useIntl();
  const toast = useToast();
  const ownId = useAppSelector(getAccountId);
  const textInput = useRef<TextInput>(null);
  const tokens = useRef<SheetHandle>(null);
  const list = useListAnchor();
  const field = useRecipientField({
    symbol,
    initialText,
    onOpenNetworks: list.open,
    onCloseNetworks: list.close,
  });
  const { network, address } = field;

  // It was found unfit for the amount step: the user learns why.
  useMount(() => {
    // An empty start is not checked, so the user sees no complaint before typing anything.
    if (initialText) void field.check();
  });

  // The field loses its focus first, so the keyboard does not stay up with the sheet.
  const openTokens = () => {
    textInput.current?.blur();
    tokens.current?.present();
  };
  // The symbol lives in two places: the route feeds the rendering, and the field has to judge its
  // text again for the new token. Both must change together.
  const changeToken = (next: string) => {
    navigation.setParams({ symbol: next });
    field.changeToken(next);
  };

  // The button for this appears only when the field has a network, so there is one to pass on.
  const goOn = ({ id: networkId }: NetworkRecord) => {
    // The address is compared with the account id as a whole string. A match shows the toast and
    // stays on this screen.
    if (address === ownId)
      return void toast.show(ToastFabric.error(formatMessage(messages.ownAddress, { symbol })));
    navigate('MultichainSendNavigator', { screen: 'InputAmount', params: { symbol, networkId, address } });
  };

  return (
    <>
      <Body symbol={symbol} onPress={openTokens} />
      <WalletSearch field={field} hints={list.anchor} textInput={textInput} onOpenNetworks={list.open} />
      {network && <Action network={network.name} onPress={() => goOn(network)} />}
      <View style={{ height: bottom + rem(12) }} />
      <KeyboardAvoidingView />
      <ChainSelection
        bottomY={list.bottomY}
        symbol={symbol}
        chainInterface={field.chainInterface}
        onHide={list.close}
        onSelect={(chosen) => {
          // The field gets the chosen network before the list is closed.
          field.choose(chosen);
          list.close();
        }}
      />
      <TokenSelectionBottomSheet ref={tokens} symbol={symbol} onSelect={changeToken} />
    </>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
