/*
 * Lets the user pick the token to send, then opens the wallet search with its symbol. The list
 * holds the tokens whose available actions include a transfer. A tap on a card leads straight to
 * the search, except for NUSDC, where a bottom sheet asks for the symbol first.
 */
import { useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { useAvailableReading } from 'src/shared/chain/balances/balanceReadings';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { sendScreen } from 'src/shared/testIds';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { UnreadPage } from 'src/shared/ui/Unread';
import { TokenCard } from '../../components/FT/TokenCard';
import { USDCSelectionBottomSheet } from '../../components/Send/USDCSelectionBottomSheet';
import { usePriceFetching } from '../../hooks/usePriceFetching';
import { TokenAction, getTokenActions, useTokensActions } from '../../hooks/useTokensActions';
import { useUITokenList } from '../../hooks/useUITokenList';
import type { TokenRow } from '../../store/tokenRows';

const messages = {
  caption: { id: 'Portfolio.screens.Send.TokenSelection.caption', defaultMessage: 'Choose a crypto to send' },
};

export function TokenSelection({ navigation }: ScreenProps<'TokenSelection'>) {
  const { navigate, goBack } = useAppNavigation();
  const usdcChoice = useRef<SheetHandle>(null);
  const actions = useTokensActions();
  // A token without the transfer action is left out rather than shown disabled, so the list may be
  // empty even when the user has tokens.
  const tokens = useUITokenList().filter(({ symbol }) =>
    getTokenActions(actions, symbol).available.includes(TokenAction.TRANSFER),
  );
  // Tells an empty list from one that can't be judged yet. With no tokens and an unknown reading
  // the page shows UnreadPage; once the reading is known, an empty list shows just the caption.
  const reading = useAvailableReading();
  // Inside a tab navigator the screen has no back button of its own. Without a parent the
  // comparison is with undefined, so the bar is shown.
  const isUnderTabs = navigation.getParent()?.getState().type === 'tab';
  usePriceFetching();

  const search = (selectedToken: string) =>
    navigate('SendNavigator', { screen: 'WalletSearch', params: { selectedToken } });
  const choose = ({ symbol }: TokenRow) =>
    symbol === TokenSymbol.NUSDC ? usdcChoice.current?.present() : search(symbol);
  // The sheet is closed before the search opens, because this screen may stay mounted beneath it
  // and would otherwise still have the sheet open on return.
  const chooseUsdc = (symbol: string) => {
    usdcChoice.current?.close();
    search(symbol);
  };

  return (
    <View style={styles.screen}>
      {!isUnderTabs && <NavigationBar leftButtonType={LeftButtonType.BACK} onLeftButtonPress={goBack} />}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        testID={sendScreen.tokenSelectionScrollView}
      >
        <TextStyles.CalloutL role="heading" style={styles.caption}>
          <FormattedMessage {...messages.caption} />
        </TextStyles.CalloutL>
        {tokens.length === 0 && !reading.isKnown && <UnreadPage reading={reading} />}
        <View style={styles.list} testID={sendScreen.tokenContainer}>
          {tokens.map((token) => (
            <TokenCard key={token.symbol} token={token} onPress={choose} testID={`token-${token.symbol}`} />
          ))}
        </View>
      </ScrollView>
      <LinearGradient colors={['rgba(10, 5, 28, 0)', Colors.darkPurple]} style={styles.fade} />
      <USDCSelectionBottomSheet ref={usdcChoice} onPress={chooseUsdc} />
    </View>
  );
}

/**
 * Used both for the fade and for the padding under the list, so that the last card can be scrolled
 * clear of the gradient. Change them together. The fade lies over the cards and lets touches
 * through.
 */
const FADE_HEIGHT = rem(133);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: rem(16), paddingBottom: FADE_HEIGHT },
  caption: { marginTop: rem(24), marginBottom: rem(12) },
  list: { gap: rem(8) },
  fade: { position: 'absolute', bottom: 0, width: '100%', height: FADE_HEIGHT, pointerEvents: 'none' },
});
