import BottomSheet, { BottomSheetView } from '@gorhom/bottom-sheet';
import { useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useShowClaimAll } from 'src/ClaimAll/hooks/useShowClaimAll';
import { analytics } from 'src/shared/analytics/analytics';
import { telegramEvent } from 'src/shared/analytics/telegramEvents';
import { appApi } from 'src/shared/api/appApi';
import { FRESH } from 'src/shared/api/fresh';
import { useBackPress } from 'src/shared/hooks/useBackPress';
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
import { FirmBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { useSheetClosing } from 'src/shared/ui/BottomSheet/useSheetClosing';
import { verticalPull } from 'src/shared/ui/BottomSheet/verticalPull';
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
  const hasToken = useAppSelector((state) => Boolean(getTelegramConnectionToken(state)));
  const isAutoPressed = useTelegramConnectAutoPress();
  const completeLinking = useCompleteTelegramAccountLinking();
  const { showClaimAll } = useShowClaimAll();
  const sheet = useRef<BottomSheet>(null);
  const [isLoading, setLoading] = useState(false);

  const dropLink = () => {
    dispatch(telegramActions.clearConnectionToken());
    dispatch(telegramActions.clearRedirectUrl());
  };

  const connect = async () => {
    analytics.trackEvent(telegramEvent.CONNECT_BUTTON_PRESSED, { auto_press: isAutoPressed });
    const token = getTelegramConnectionToken(getState());
    const returnUrl = readReturnUrl(getTelegramRedirectUrl(getState()));
    if (!token || isLoading) return;
    const session = watchSession(store);
    setLoading(true);
    const account = await completeLinking(token);
    setLoading(false);
    if (!account || !session.isCurrent()) return;

    // The screen lock may have taken the sheet away meanwhile: it must not come back with a used token.
    if (sheet.current) sheet.current.close();
    else dropLink();
    setTimeout(() => {
      if (!session.isCurrent()) return;
      if (getTelegramConnectionToken(getState()) === token) dropLink();
      void dispatch(appApi.endpoints.getAccount.initiate(undefined, FRESH));
      if (returnUrl) void openUrl(returnUrl);
      else showClaimAll();
    }, CLOSING_TIME);
  };

  const cancel = () => {
    analytics.trackEvent(telegramEvent.CANCEL_BUTTON_PRESSED);
    sheet.current?.close();
  };

  const noteOpened = () => {
    analytics.trackEvent(telegramEvent.CONNECT_DRAWER_OPENED);
    if (isAutoPressed) void connect();
  };

  const noteClosed = () => {
    if (!getTelegramConnectionToken(getState())) return;
    analytics.trackEvent(telegramEvent.CONNECT_DRAWER_CLOSED);
    dropLink();
  };

  if (!hasToken || isConnected || isBlocked || !isOnboardingShown) return null;
  return (
    <Drawer
      ref={sheet}
      isFirm={isLoading}
      onBackPress={() => isLoading || sheet.current?.close()}
      onOpen={noteOpened}
      onClose={noteClosed}
    >
      <TelegramConnect
        isLoading={isLoading}
        onConnect={() => void connect()}
        onCancel={isAutoPressed ? undefined : cancel}
      />
    </Drawer>
  );
}

interface DrawerProps {
  /** The user can't put it away. */
  isFirm: boolean;
  onBackPress: () => void;
  onOpen: () => void;
  onClose: () => void;
  children: ReactNode;
  ref: Ref<BottomSheet>;
}

function Drawer({ isFirm, onBackPress, onOpen, onClose, children, ref }: DrawerProps) {
  useBackPress(true, onBackPress);
  const closing = useSheetClosing(onClose);
  return (
    <View style={styles.layer}>
      <BottomSheet
        ref={ref}
        accessible={false}
        enableOverDrag={false}
        enablePanDownToClose={!isFirm}
        {...verticalPull}
        handleComponent={null}
        backdropComponent={FirmBackdrop}
        backgroundComponent={BottomSheetBackgroundCooldown}
        onChange={(index) => index === 0 && onOpen()}
        {...closing}
      >
        <BottomSheetView>{children}</BottomSheetView>
      </BottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
