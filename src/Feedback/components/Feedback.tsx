import { getUnixTime } from 'date-fns';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { storeReview } from 'platform/storeReview';
import { analytics } from 'src/shared/analytics/analytics';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { FirmBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { feedbackEvent } from '../events';
import { getAskFeedback } from '../store/feedbackSelectors';
import { feedbackActions, updateReview } from '../store/feedbackSlice';
import { BottomSheetBackground } from './BottomSheetBackground';
import { BottomSheetContent } from './BottomSheetContent/BottomSheetContent';

const now = () => getUnixTime(new Date());

/** Asks how the user likes the app, and sends the happy to the store and the others to us. */
export function Feedback() {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const { askFeedback, feedbackSource } = useAppSelector(getAskFeedback);
  const sheet = useRef<SheetHandle>(null);
  const { request: askInStore } = storeReview;

  const ask = useEffectEvent(() => {
    // The sheet opens before the question counts as asked: what waits for that must find it open.
    sheet.current?.present();
    analytics.trackEvent(feedbackEvent.VIEW, { source: feedbackSource });
    dispatch(feedbackActions.didShowPopup({ feedbackSource, timestamp: now() }));
  });
  useEffect(() => {
    if (askFeedback) ask();
  }, [askFeedback, feedbackSource]);

  const close = () => sheet.current?.close();

  const rate = async () => {
    analytics.trackEvent(feedbackEvent.CHOSE, { choice: 'good' });
    const hasAsked = await askInStore().catch(() => false);
    if (hasAsked) dispatch(feedbackActions.leftPositiveFeedback(now()));
    close();
  };

  const complain = () => {
    dispatch(feedbackActions.leftNegativeFeedback(now()));
    analytics.trackEvent(feedbackEvent.CHOSE, { choice: 'bad' });
  };

  const submit = (body: string) => {
    void dispatch(updateReview({ body, isPositive: false }));
    analytics.trackEvent(feedbackEvent.RECEIVE, { choice: 'bad' });
  };

  return (
    <OverlaySheet
      ref={sheet}
      detached
      stackBehavior="push"
      topInset={top}
      backdropComponent={FirmBackdrop}
      backgroundComponent={BottomSheetBackground}
    >
      <BottomSheetContent
        onPositiveFeedback={() => void rate()}
        onNegativeFeedback={complain}
        onSubmit={submit}
        onClose={() => {
          close();
          analytics.trackEvent(feedbackEvent.CLOSE);
        }}
      />
    </OverlaySheet>
  );
}
