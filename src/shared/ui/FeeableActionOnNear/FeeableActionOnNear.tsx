/*
 * Sends NEAR from the summary of a transfer. A swipe calls `send`, which tells the feature of the
 * start and runs the transfer as a background task; the outcome goes through `succeed` or `fail`
 * to the feature's callbacks, and `finish` then frees the widget. `isSending` guards against a
 * second payment, while `loading` only changes what is drawn.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { sendNear } from 'src/shared/chain/sendNear';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Colors, rem } from 'src/shared/design';
import { useMetadata } from 'src/shared/hooks/useMetadata';
import { useAppDispatch } from 'src/shared/store/hooks';
import { getAmountToSend } from 'src/utils/amounts';
import type { Tokens } from 'src/utils/decimal';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { events } from '../FeeableAction/settings';
import { Action } from './Action';
import { GasFees } from './GasFees/GasFees';

interface Props {
  receiverId: string;
  /** In NEAR. */
  amount: Tokens;
  /** Its result is being opened: nothing more can be sent. */
  isOver: boolean;
  onStart: () => void;
  /** Gets the transaction's hash before it goes out. */
  onSigned?: (hash: string) => void;
  onSuccess: () => void;
  /** Hears of an unknown outcome too. */
  onFailure: (error: unknown) => void;
  style?: StyleProp<ViewStyle>;
}

/** The fee widget's twin for NEAR itself, which the relayer doesn't carry: it goes straight from the phone. */
export function FeeableActionOnNear({
  receiverId,
  amount,
  isOver,
  onStart,
  onSigned,
  onSuccess,
  onFailure,
  style,
}: Props) {
  const dispatch = useAppDispatch();
  const decimals = useMetadata(TokenSymbol.NEAR)?.decimals;
  const [loading, setLoading] = useState(false);
  // A ref, since it changes at once: a second swipe before the next render would still find
  // `loading` false.
  const isSending = useRef(false);

  const succeed = () => {
    triggerHaptic('notificationSuccess');
    onSuccess();
  };
  const fail = (error: unknown) => {
    analytics.trackEvent(events.EXECUTION_FAILED, { message: getErrorMessage(error) });
    triggerHaptic('notificationError');
    onFailure(error);
  };
  // Runs after a success too. From then on it is `isOver` that keeps the loader in the place of
  // the swipe.
  const finish = () => {
    isSending.current = false;
    setLoading(false);
  };

  const send = () => {
    if (isSending.current) return;
    isSending.current = true;
    onStart();
    analytics.trackEvent(events.SWIPED, { flow: 'near-near', promo_txn: false });
    setLoading(true);
    triggerHaptic('impactMedium');
    const transfer = { receiverId, amount: getAmountToSend(amount, TokenSymbol.NEAR, decimals), onSigned };
    // `unwrap` makes a failed thunk reject; without it the failure would arrive in `succeed`. Both
    // handlers stand in one `then`, so that an error thrown by `onSuccess` isn't reported as a
    // failed payment.
    void BackgroundTasks.run(() => dispatch(sendNear(transfer)).unwrap())
      .then(succeed, fail)
      .finally(finish);
  };

  return (
    <View style={[styles.panel, style]}>
      <GasFees amount={amount} />
      <Action amount={amount} loading={loading || isOver} onSwipe={send} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: rem(12), borderRadius: rem(16), backgroundColor: Colors.white5 },
});
