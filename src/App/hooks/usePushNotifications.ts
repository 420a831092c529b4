/*
 * Listens for push messages while the user is signed in and notifications are enabled. A message
 * that arrives becomes a toast and may refresh the data it affects; a tap, on the toast or on the
 * system's notification, goes through the shared open function, as does the message that launched
 * the app. A separate effect has the permission checked while the store holds no record of a
 * request.
 */
import { useEffect, useEffectEvent } from 'react';
import { pushMessaging } from 'platform/pushMessaging';
import type { PushMessage } from 'platform/pushMessaging/types';
import { getPlayer } from 'src/Nft/store/heroRequests';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/appEvents';
import { useFetchBalance } from 'src/shared/chain/balances/useFetchBalance';
import { ErrorReporter } from 'src/shared/errorReporter';
import { useNetworkStatus } from 'src/shared/hooks/useNetworkStatus';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { openUrl } from 'src/shared/links/openUrl';
import { withoutSecrets } from 'src/shared/links/withoutSecrets';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { selectEnabled, selectRequested } from 'src/shared/store/notifications/notificationsSelectors';
import { checkUserPermission } from 'src/shared/store/notifications/userPermission';
import { ToastFabric, useToast } from 'src/shared/toasts';

const EXCHANGE_FULFILLED = 'roziv_hero/battle_wallet/exchange_orders/order_fulfilled';
/**
 * A fulfilled exchange order is in this list too, so it refreshes both the player and the balance.
 */
const CHANGE_BALANCES = ['trade_failed', 'trade_completed', EXCHANGE_FULFILLED];

/** Shows the push messages that arrive while the app is in front, and opens the link of one that is tapped. */
export function usePushNotifications(): void {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const fetchBalance = useFetchBalance();
  const isSignedIn = useSignedIn();
  const isListening = useAppSelector(selectEnabled) && isSignedIn;
  const wasAsked = useAppSelector(selectRequested);
  const { isInternetReachable } = useNetworkStatus();

  useEffect(() => {
    // Waits for the network and a sign-in, and runs again when either arrives later.
    if (isInternetReachable && isSignedIn && !wasAsked) void dispatch(checkUserPermission());
  }, [dispatch, isInternetReachable, isSignedIn, wasAsked]);

  // As an effect event it sees the current toast and balance functions without being a dependency,
  // so the subscriptions below are not torn down when those change.
  const receive = useEffectEvent((message: PushMessage) => {
    const { push_id, title, 'event-type': type } = getTexts(message);
    toast.show(ToastFabric.remoteNotification(message, { onPress: () => open(message) }));
    analytics.trackEvent(event.PUSH_NOTIFICATION_RECEIVED, { push_id, title });
    if (type === EXCHANGE_FULFILLED) void dispatch(getPlayer());
    if (type && CHANGE_BALANCES.includes(type)) void fetchBalance();
  });

  useEffect(() => {
    if (!isListening) return;
    pushMessaging.setUp().catch(ErrorReporter.reportException);
    const stops = [pushMessaging.onMessage(receive), pushMessaging.onOpened(open)];
    // Given once for each launch, however often the user signs in.
    pushMessaging.getInitialMessage().then(open, ErrorReporter.reportException);
    return () => stops.forEach((stop) => stop());
  }, [isListening]);
}

function open(message: PushMessage | null): void {
  if (!message) return;
  const { push_id, title, deeplink } = getTexts(message);
  // Analytics gets the link without its secrets, but openUrl below needs it whole. A message
  // without a link is still counted as clicked.
  analytics.trackEvent(event.PUSH_NOTIFICATION_CLICKED, {
    push_id,
    title,
    deeplink: deeplink && withoutSecrets(deeplink),
  });
  if (deeplink) void openUrl(deeplink);
}

/**
 * Values that are not strings are dropped, so a field read from the result can be undefined
 * although its type says string. Callers check before they use one.
 */
const getTexts = ({ data }: PushMessage) =>
  Object.fromEntries(
    Object.entries(data).filter((entry): entry is [string, string] => typeof entry[1] === 'string'),
  );
