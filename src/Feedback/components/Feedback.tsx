import { BottomSheetModal } from '@gorhom/bottom-sheet';
import { getUnixTime } from 'date-fns';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { storeReview } from 'platform/storeReview';
import { analytics } from 'src/shared/analytics/analytics';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { noteOpenSheet } from 'src/shared/navigation/openSheets';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { BottomSheetHandle } from 'src/shared/ui/BottomSheet/BottomSheetHandle';
import { FirmBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { verticalPull } from 'src/shared/ui/BottomSheet/verticalPull';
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
  const sheet = useRef<BottomSheetModal>(null);
  const giveWay = useRef(() => {});
  const [isOpen, setOpen] = useState(false);
  const { request: askInStore } = storeReview;

  const ask = useEffectEvent(() => {
    // Before the question counts as asked: what waits for that must find the sheet open.
    giveWay.current();
    giveWay.current = noteOpenSheet();
    sheet.current?.present();
    setOpen(true);
    analytics.trackEvent(feedbackEvent.VIEW, { source: feedbackSource });
    dispatch(feedbackActions.didShowPopup({ feedbackSource, timestamp: now() }));
  });
  useEffect(() => {
    if (askFeedback) ask();
  }, [askFeedback, feedbackSource]);
  useEffect(() => () => giveWay.current(), []);

  const close = () => sheet.current?.dismiss();
  useBackPress(isOpen, close);

  const rate = async () => {
    analytics.trackEvent(feedbackEvent.CHOSE, { choice: 'good' });
    const hasAsked = await askInStore().catch(() => false);
    if (hasAsked) dispatch(feedbackActions.leftPositiveFeedback(now()));
    close();
  };

  const complain = () => {
    sheet.current?.snapToIndex(0);
    dispatch(feedbackActions.leftNegativeFeedback(now()));
    analytics.trackEvent(feedbackEvent.CHOSE, { choice: 'bad' });
  };

  const submit = (body: string) => {
    sheet.current?.snapToIndex(0);
    void dispatch(updateReview({ body, isPositive: false }));
    analytics.trackEvent(feedbackEvent.RECEIVE, { choice: 'bad' });
  };

  return (
    <BottomSheetModal
      ref={sheet}
      accessible={false}
      detached
      stackBehavior="push"
      topInset={top}
      enableOverDrag={false}
      enablePanDownToClose
      {...verticalPull}
      handleComponent={BottomSheetHandle}
      backdropComponent={FirmBackdrop}
      backgroundComponent={BottomSheetBackground}
      onDismiss={() => {
        setOpen(false);
        giveWay.current();
      }}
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
    </BottomSheetModal>
  );
}
