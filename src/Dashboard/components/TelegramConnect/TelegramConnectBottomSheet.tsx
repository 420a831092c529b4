/*
 * Shows a sheet while the store holds a connection token, and uses that token to link the account.
 * A press, or the opening itself when the press is automatic, starts `connect`. After success the
 * sheet closes, the account is read again, and either the return address opens or `showClaimAll`
 * runs. The sheet's closing ends in `noteClosed`, which takes the link out of the store so that
 * the sheet does not come back.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useShowClaimAll } from 'src/ClaimAll/hooks/useShowClaimAll';
import { analytics } from 'src/shared/analytics/analytics';
import { telegramEvent } from 'src/shared/analytics/telegramEvents';
import { appApi } from 'src/shared/api/appApi';
import { readAfterChange } from 'src/shared/api/fresh';
import { useCompleteTelegramAccountLinking } from 'src/shared/hooks/useCompleteTelegramAccountLinking';
import { useIsTelegramConnected } from 'src/shared/hooks/useIsTelegramConnected';
import { useOnboardingShown } from 'src/shared/hooks/useOnboardingShown';
import { openUrl } from 'src/shared/links/openUrl';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import {
  getTelegramConnectionToken,
  getTelegramRedirectUrl,
  telegramActions,
} from 'src/shared/store/telegram/telegramSlice';
import { BottomSheetBackgroundCooldown } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundCooldown';
import { MountedSheet, type MountedSheetHandle } from 'src/shared/ui/BottomSheet/MountedSheet';
import { useScreenLock } from 'src/shared/ui/ScreenLock';
import { useTelegramConnectAutoPress } from '../../hooks/useTelegramConnectAutoPress';
import { TelegramConnect } from './TelegramConnect';
import { readReturnUrl } from './readReturnUrl';

/** Long enough for the sheet to slide out. */
const CLOSING_TIME = 500;

/** Finishes the linking that a link from Telegram has begun. */
export function TelegramConnectBottomSheet() {
  const store = useAppStore();
  const { dispatch, getState } = store;
  const { isBlocked } = useScreenLock();
  const isConnected = useIsTelegramConnected();
  const isOnboardingShown = useOnboardingShown();
  // Kept as a boolean, so a token replaced by another causes no render here; `connect` reads the
  // token itself from the store.
  const hasToken = useAppSelector((state) => Boolean(getTelegramConnectionToken(state)));
  const isAutoPressed = useTelegramConnectAutoPress();
  const completeLinking = useCompleteTelegramAccountLinking();
  const { showClaimAll } = useShowClaimAll();
  const sheet = useRef<MountedSheetHandle>(null);
  const [isLoading, setLoading] = useState(false);

  const dropLink = () => {
    dispatch(telegramActions.clearConnectionToken());
    dispatch(telegramActions.clearRedirectUrl());
  };

  const connect = async () => {
    if (isLoading) return;
    analytics.trackEvent(telegramEvent.CONNECT_BUTTON_PRESSED, { auto_press: isAutoPressed });
    // Token and address are both read before the wait, because dropping the link clears them from
    // the store.
    const token = getTelegramConnectionToken(getState());
    const returnUrl = readReturnUrl(getTelegramRedirectUrl(getState()));
    if (!token) return;
    const session = watchSession(store);
    setLoading(true);
    const account = await completeLinking(token);
    setLoading(false);
    // Without an account the token is kept, so the user can try again. A result that arrives after
    // the session has changed is ignored.
    if (!account || !session.isCurrent()) return;

    // The screen lock may have taken the sheet away meanwhile: it must not come back with a used token.
    if (sheet.current) sheet.current.close();
    else dropLink();
    // What follows waits until the sheet is out of the way. The session is checked once more, as
    // it may have changed during these 500 ms.
    setTimeout(() => {
      if (!session.isCurrent()) return;
      // `noteClosed` may have dropped the link already. The comparison spares a newer one: if
      // token B has meanwhile replaced A, B stays.
      if (getTelegramConnectionToken(getState()) === token) dropLink();
      void dispatch(readAfterChange(appApi.endpoints.getAccount, undefined));
      if (returnUrl) void openUrl(returnUrl);
      else showClaimAll();
    }, CLOSING_TIME);
  };

  // Leaves the dropping of the link to `noteClosed`, which runs when the sheet has closed.
  const cancel = () => {
    analytics.trackEvent(telegramEvent.CANCEL_BUTTON_PRESSED);
    sheet.current?.close();
  };

  // An automatic press waits for the sheet to open, so the user sees the loading state.
  const noteOpened = () => {
    analytics.trackEvent(telegramEvent.CONNECT_DRAWER_OPENED);
    if (isAutoPressed) void connect();
  };

  // No token means that the link is already dropped, so neither the event nor the clearing is
  // repeated.
  const noteClosed = () => {
    if (!getTelegramConnectionToken(getState())) return;
    analytics.trackEvent(telegramEvent.CONNECT_DRAWER_CLOSED);
    dropLink();
  };

  // Must stay below the hooks, which have to run on every render. A lock removes the sheet but not
  // the token, so the sheet can return after unlocking.
  if (!hasToken || isConnected || isBlocked || !isOnboardingShown) return null;
  return (
    <View style={styles.layer}>
      <MountedSheet
        ref={sheet}
        isFirm={isLoading}
        hasFirmBackdrop
        handleComponent={null}
        backgroundComponent={BottomSheetBackgroundCooldown}
        onOpen={noteOpened}
        onClose={noteClosed}
      >
        <TelegramConnect
          isLoading={isLoading}
          onConnect={() => void connect()}
          onCancel={isAutoPressed ? undefined : cancel}
        />
      </MountedSheet>
    </View>
  );
}

/**
 * With `box-none` the layer itself takes no touches, while the sheet inside it still does.
 */
const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
