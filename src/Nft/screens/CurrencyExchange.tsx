/*
 * Draws two coin cards, the swap button between them, the rate and the action button, and shows
 * the outcome in a bottom sheet. The amounts, the exchange status and the feature switches come
 * from useCurrencyExchangeCoins; the screen itself keeps only the focused card and the open
 * tooltip. A press on the action starts the exchange, its state drives the sheet, and closing the
 * sheet either returns to the cards or refreshes the player and leaves.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useIntl } from 'react-intl';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { analytics } from 'src/shared/analytics/analytics';
import { useAvailableReading } from 'src/shared/chain/balances/balanceReadings';
import { rem } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch } from 'src/shared/store/hooks';
import { KeyboardAvoidingScrollView } from 'src/shared/ui/KeyboardAvoidingScrollView';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { UnreadAction } from 'src/shared/ui/Unread';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { CurrencyExchangeAction } from '../components/Battle/CurrencyExchange/CurrencyExchangeAction';
import { CurrencyExchangeBottomSheet } from '../components/Battle/CurrencyExchange/CurrencyExchangeBottomSheet';
import {
  CurrencyExchangeCoinInput,
  InputType,
} from '../components/Battle/CurrencyExchange/CurrencyExchangeCoinInput';
import { CurrencyExchangeRate } from '../components/Battle/CurrencyExchange/CurrencyExchangeRate';
import { ToolTips } from '../components/Battle/CurrencyExchange/ToolTips';
import { nftEvent } from '../events';
import { ROZIV_CODE, type CoinInput } from '../exchange/coins';
import { CurrencyExchangeStatus, useCurrencyExchangeCoins } from '../hooks/useCurrencyExchangeCoins';
import { getPlayer } from '../store/heroRequests';
import { TooltipType } from '../store/nftGameSlice';

const messages = { title: { id: 'Nft.screens.CurrencyExchange.title', defaultMessage: 'Battle Wallet' } };

/** The battle wallet: turns Roziv into battle coins, and back. */
export function CurrencyExchange() {
  const { formatMessage } = useIntl();
  const { goBack } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const exchange = useCurrencyExchangeCoins();
  const { source, target, exchangeState, featureConfig } = exchange;
  // Matters only where Roziv is involved. While it is unknown and Roziv is the source,
  // UnreadAction takes the place of the exchange button; with Roziv as the target the button
  // stays. An unknown reading also counts as able to deposit, so an unread balance isn't presented
  // as an empty one.
  const reading = useAvailableReading();
  // One value for both cards, so focusing one takes the focus mark off the other.
  const [focused, setFocused] = useState(InputType.SOURCE);
  const [tooltip, setTooltip] = useState<TooltipType>(TooltipType.NONE);

  // Checked on mount only: a switch turned off later doesn't close a screen that is already open.
  useMount(() => {
    if (!featureConfig.isExchangeEnabled) goBack();
  });
  // Nothing happens on focus; the inner function is the cleanup, which closes the tooltip when the
  // screen loses focus. The useCallback is essential: a new callback on each render would rerun
  // the effect, and its cleanup would close a tooltip as soon as it opened.
  useFocusEffect(useCallback(() => () => setTooltip(TooltipType.NONE), []));

  const swap = () => {
    const { isBc2RozivExchangeEnabled, isBc2RozivExchangeLimited } = featureConfig;
    // Swapping needs the way back to Roziv both enabled and unlimited. Otherwise a tooltip gives
    // the reason, and disabled wins: with the switch off, EXCHANGE_DISABLED is shown whatever the
    // limit flag says.
    if (isBc2RozivExchangeEnabled && !isBc2RozivExchangeLimited) return exchange.swap();
    Keyboard.dismiss();
    setTooltip(isBc2RozivExchangeEnabled ? TooltipType.EXCHANGE_LIMITED : TooltipType.EXCHANGE_DISABLED);
  };

  const closeTooltip = () => {
    // Only closing the limit tooltip by hand is reported. The cleanup on leaving the screen sets
    // the state directly and sends no event.
    if (tooltip === TooltipType.EXCHANGE_LIMITED)
      analytics.trackEvent(nftEvent.NFT_BATTLE_ONBOARDING_TOOLTIPWITHDRAW_CLOSE);
    setTooltip(TooltipType.NONE);
  };

  const closeResult = () => {
    // After an unknown end, another swipe might exchange again.
    const isOver =
      exchangeState.status === CurrencyExchangeStatus.SUCCESS || isUnknownOutcome(exchangeState.error);
    // Done for every outcome, also for a plain failure, where the player returns to the cards.
    exchange.resetExchangeStatus();
    // An unknown outcome goes on from here just like a success: the player is reloaded and the
    // screen left.
    if (!isOver) return;
    // The game credits a payment a moment after it. Not everybody is told of that, and not every screen reads it.
    void dispatch(getPlayer());
    // Doesn't wait for the player request, which goes on after the screen is left.
    goBack();
  };

  // The same call as the action button makes, plus its own event.
  const retry = () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_BATTLEWALLET_ERROR_RETRY);
    exchange.exchangeCoins();
  };

  // A function that returns an element, not a component. A component defined in here would be a
  // new type on each render, and React would remount the input, losing its focus while typing. The
  // reading is matched by coin code and not by input type, because a swap moves Roziv to the other
  // card.
  const renderCard = (inputType: InputType, coinInput: CoinInput, onChange: (text: string) => void) => (
    <CurrencyExchangeCoinInput
      {...{ inputType, coinInput, onChange }}
      reading={coinInput.coin.code === ROZIV_CODE ? reading : undefined}
      focus={focused === inputType}
      onFocus={() => setFocused(inputType)}
    />
  );

  return (
    <>
      <NavigationBar
        title={formatMessage(messages.title)}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        testID="navigationBarTitle"
      />
      <KeyboardAvoidingScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.cards}>
          {renderCard(InputType.SOURCE, source, exchange.setSourceAmount)}
          {renderCard(InputType.TARGET, target, exchange.setTargetAmount)}
          <View style={styles.join}>
            <ToolTips tooltipType={tooltip} onClose={closeTooltip} onSwap={swap} />
          </View>
        </View>
        <CurrencyExchangeRate sourceCoin={source} targetCoin={target} rate={exchange.exchangeRate} />
      </KeyboardAvoidingScrollView>
      <View style={{ paddingBottom: bottom }}>
        {source.coin.code === ROZIV_CODE && !reading.isKnown ? (
          <UnreadAction reading={reading} style={styles.unread} />
        ) : (
          <CurrencyExchangeAction
            actionState={exchange.actionState}
            sourceCoin={source}
            targetCoin={target}
            hasDepositLimit={featureConfig.isRoziv2BcExchangeLimited}
            canDeposit={!reading.isKnown || featureConfig.totalAvailableRoziv.gt(0)}
            onPress={exchange.exchangeCoins}
          />
        )}
      </View>
      <KeyboardAvoidingView />
      <CurrencyExchangeBottomSheet state={exchangeState} onClose={closeResult} onRetry={retry} />
    </>
  );
}

/**
 * The join layer is stretched over both cards to centre the swap button. With box-none it takes no
 * touches itself, so the inputs underneath stay usable while its children can still be pressed.
 */
const styles = StyleSheet.create({
  content: { gap: rem(16), paddingTop: rem(8), paddingHorizontal: rem(16) },
  cards: { gap: rem(8) },
  join: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  unread: { margin: rem(16) },
});
