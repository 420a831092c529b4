/*
 * Lays out the action buttons of one token and leads each press to its screen. The show list
 * decides which buttons appear, and the available list which of them can be pressed. Presses go
 * through run, which navigates at once or, to trade NUSDC, first opens a sheet whose choice comes
 * back through trade.
 */
import { useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { homeScreen } from 'src/shared/testIds';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { portfolioEvent } from '../../events';
import { TokenAction, getTokenActions, useTokensActions } from '../../hooks/useTokensActions';
import { USDCSelectionBottomSheet } from '../Send/USDCSelectionBottomSheet';
import { ActionsRow, TokenActionButton, hasButton, type ButtonAction } from './TokenActionButton';

/** What can be done with one token. */
export function DetailsActions({ symbol, style }: { symbol: string; style?: StyleProp<ViewStyle> }) {
  const { navigate } = useAppNavigation();
  const { show, available } = getTokenActions(useTokensActions(), symbol);
  const usdcChoice = useRef<SheetHandle>(null);
  const isUsdc = symbol === TokenSymbol.NUSDC;

  // Serves both the sheet's choice and a direct press. The sheet is rendered for NUSDC only, so
  // for other tokens the ref is null and the close is skipped.
  const trade = (selectedToken: string) => {
    usdcChoice.current?.close();
    navigate('TradeNavigator', { screen: 'TradeAmountSelection', params: { selectedToken } });
  };

  // Whatever is neither a transfer nor a top-up is handled as a trade, so a new kind of button
  // action needs its own branch here.
  const run = (action: ButtonAction) => {
    if (action === TokenAction.TRANSFER) navigate('Transfer');
    else if (action === TokenAction.TOP_UP) navigate('TopUp', { symbol, source: 'TokenDetails' });
    else if (isUsdc) usdcChoice.current?.present();
    else trade(symbol);
  };

  return (
    <ActionsRow style={style} testID={homeScreen.buttonsTab}>
      {show.filter(hasButton).map((action) => (
        <TokenActionButton
          key={action}
          action={action}
          disabled={!available.includes(action)}
          onTrack={(press) => analytics.trackEvent(portfolioEvent.L2_ACTION_PRESSED, { ...press, symbol })}
          onPress={() => run(action)}
        />
      ))}
      {isUsdc && <USDCSelectionBottomSheet ref={usdcChoice} onPress={trade} />}
    </ActionsRow>
  );
}
