/*
 * Finds the recipient of a transfer and passes it on, with the token, to the amount step. The text
 * typed goes to useRecipientSearch, which gives back a state for the input and the button, and an
 * account once there is one to send to. Two popups share the screen with the keyboard: a welcome
 * on the first visit and an explanation of names. Closing either puts the focus back in the input.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { touchReach } from 'libs/design-kit/touchReach';
import { analytics } from 'src/shared/analytics/analytics';
import { sendEvent } from 'src/shared/analytics/sendEvents';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { getIsFirstSendVisit, transfersActions } from 'src/shared/store/transfers/transfersSlice';
import { sendScreen } from 'src/shared/testIds';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { Action } from '../../components/FT/Action';
import { NearLabel } from '../../components/FT/NearLabel';
import { SearchInput, type SearchInputHandle } from '../../components/FT/SearchInput/SearchInput';
import { SelectedToken } from '../../components/FT/SelectedToken';
import { StepBody } from '../../components/Send/StepBody';
import { TransferInfoPopup } from '../../components/Send/TransferInfoPopup';
import { UsernameInfoPopup } from '../../components/Send/UsernameInfoPopup';
import { useNamedToken } from '../../hooks/Send/useNamedToken';
import { useRecipientSearch } from '../../hooks/Send/useRecipientSearch';
import { useTransferConfig } from '../../hooks/Send/useTransferConfig';

const messages = {
  title: { id: 'Portfolio.screens.Send.WalletSearch.title', defaultMessage: 'Send {token}' },
  caption: { id: 'Portfolio.screens.Send.WalletSearch.caption', defaultMessage: 'Enter a wallet' },
  selfSendError: {
    id: 'Portfolio.screens.Send.WalletSearch.selfSendError',
    defaultMessage: 'You can’t send ROZIV to your own account',
  },
};

/**
 * Milliseconds before the welcome popup presents itself on a first visit.
 */
const WELCOME_DELAY = 600;

export function WalletSearch({ route }: ScreenProps<'WalletSearch'>) {
  const { formatMessage } = useIntl();
  const toast = useToast();
  const dispatch = useAppDispatch();
  const { navigate, goBack } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const ownId = useAppSelector(getAccountId);
  const isFirstVisit = useAppSelector(getIsFirstSendVisit);
  const { isMetaEnabled } = useTransferConfig();
  // The screen can be opened without params, and then ROZIV is sent. The name is still to be
  // matched with a token: until that succeeds, token is undefined and the title has an empty place
  // for it.
  const tokenName = route.params?.selectedToken ?? TokenSymbol.ROZIV;
  const { token, isUnknown } = useNamedToken(tokenName);
  const { state, account, changeText, confirm } = useRecipientSearch();
  const input = useRef<SearchInputHandle>(null);
  const usernameInfo = useRef<PopupHandle>(null);

  // Runs on each focus, so coming back from the token choice or the amount step counts as another
  // view. The empty dependency list keeps renders in between from counting.
  useFocusEffect(useCallback(() => analytics.trackEvent(sendEvent.HOME_VIEWED, { flow: 'dashboard' }), []));
  useEffect(() => {
    // A link has put that screen, with its choice of tokens, under this one.
    if (isUnknown) navigate('Transfer', { tab: 'send' });
  }, [isUnknown, navigate]);

  const explainNames = () => usernameInfo.current?.present();
  const focusInput = () => input.current?.focus();
  // Runs when the welcome popup closes, so the visit is marked and the event sent at that point,
  // not when the popup appears. The input had no autofocus on this visit, to keep the keyboard
  // away from the popup, and therefore has to be focused by hand.
  const endWelcome = () => {
    dispatch(transfersActions.markSendAsVisited());
    analytics.trackEvent(sendEvent.WELCOME_OVERLAY_VIEWED, { flow: 'dashboard' });
    focusInput();
  };
  // Moves on only with an account that isn't the user's own. The button's handler may be called
  // before a search has given an account, and then nothing happens.
  const goOn = () => {
    if (!account) return;
    // Compares account ids, not usernames, so the user's own account is caught whichever way it
    // was looked up. The toast leaves the screen and the text as they are, ready for another
    // recipient.
    if (account.account_id === ownId)
      return void toast.show(ToastFabric.error(formatMessage(messages.selfSendError)));
    // The symbol of the matched token comes first, and the name from the route fills in while
    // there is no match. With no params and no match yet, the amount step gets 'ROZIV'.
    const params = { selectedToken: token?.symbol ?? tokenName, account };
    navigate('SendNavigator', { screen: 'AmountSelection', params });
  };

  return (
    <>
      <NavigationBar
        title={formatMessage(messages.title, { token: token?.symbol ?? '' })}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        testID="navigationBarTitle"
      />
      <StepBody>
        <View style={styles.row}>
          <TouchableOpacity
            role="button"
            onPress={explainNames}
            style={styles.caption}
            testID={sendScreen.caption}
          >
            <TextStyles.TitleS style={styles.heading} testID={sendScreen.heading}>
              <FormattedMessage {...messages.caption} />
            </TextStyles.TitleS>
            <Icon type={IconType.INFO} testID={sendScreen.infoIcon} />
          </TouchableOpacity>
          <SelectedToken
            iconUrl={token?.iconUrl}
            onPress={() => navigate('SendNavigator', { screen: 'TokenSelection' })}
          />
        </View>
        <SearchInput
          ref={input}
          searchState={state}
          autoFocus={!isFirstVisit}
          isValid={account !== undefined}
          onChange={changeText}
        />
        <NearLabel isMeta={isMetaEnabled} onPress={explainNames} />
      </StepBody>
      <Action state={state} bottomInset={bottom} onContinue={goOn} onConfirm={confirm} />
      <KeyboardAvoidingView />
      <PopupPresenter ref={usernameInfo} component={UsernameInfoPopup} onClose={focusInput} />
      <PopupPresenter
        component={TransferInfoPopup}
        autoPresent={isFirstVisit}
        presentationDelay={WELCOME_DELAY}
        swipeToClose
        onClose={endWelcome}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rem(16) },
  caption: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: rem(8), ...touchReach(rem(8)) },
  heading: { flexShrink: 1 },
});
