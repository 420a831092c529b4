import BottomSheet, { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { analytics } from 'src/shared/analytics/analytics';
import { votingEvent } from 'src/shared/analytics/votingEvents';
import { rem } from 'src/shared/design';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { navigate } from 'src/shared/navigation/appNavigation';
import { useIsSheetOpen } from 'src/shared/navigation/openSheets';
import { BottomSheetHandle } from 'src/shared/ui/BottomSheet/BottomSheetHandle';
import { ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { useSheetClosing } from 'src/shared/ui/BottomSheet/useSheetClosing';
import { verticalPull } from 'src/shared/ui/BottomSheet/verticalPull';
import { usePollById } from '../../../hooks/polls/usePollById';
import { useVoteBothering } from '../../../hooks/polls/useVoteBothering';
import { BottomSheetBackground } from './BottomSheetBackground';
import { BottomSheetContent } from './BottomSheetContent';

/** Reminds of a poll once no other sheet is open. It goes without a trace when the user leaves the home screen. */
export function VoteBothering() {
  const { isNeedToBother, ...reminder } = useVoteBothering();
  const isSheetOpen = useIsSheetOpen();
  const [isShown, setShown] = useState(false);
  if (isShown ? !isNeedToBother : isNeedToBother && !isSheetOpen) setShown(!isShown);
  return isShown && isNeedToBother && <Reminder {...reminder} />;
}

function Reminder({
  pollId,
  setBothered,
  dontBotherAnymore,
}: Omit<ReturnType<typeof useVoteBothering>, 'isNeedToBother'>) {
  const { top, bottom } = useSafeAreaInsets();
  const { poll, showResults } = usePollById(pollId);
  const sheet = useRef<BottomSheet>(null);
  const isIgnored = useRef(false);
  const isNoted = useRef(false);

  const noteClosing = () => {
    if (isNoted.current) return;
    isNoted.current = true;
    const event = isIgnored.current ? votingEvent.REMINDER_CLOSE : votingEvent.REMINDER_DISMISS;
    analytics.trackEvent(event, { pollId });
    if (isIgnored.current) dontBotherAnymore();
    else setBothered();
  };
  const closing = useSheetClosing(noteClosing);
  useBackPress(true, () => sheet.current?.close());

  const vote = () => {
    // Leaving the home screen takes the sheet away before it could tell that it has closed.
    noteClosing();
    analytics.trackEvent(showResults ? votingEvent.VIEW_RESULTS : votingEvent.CAST_VOTE, {
      source: 'reminder',
    });
    navigate(showResults ? 'VoteResults' : 'Vote', { pollId });
  };

  const ignore = () => {
    isIgnored.current = true;
    sheet.current?.close();
  };

  return (
    <View style={styles.layer}>
      <BottomSheet
        ref={sheet}
        accessible={false}
        topInset={top}
        enableOverDrag={false}
        enablePanDownToClose
        {...verticalPull}
        handleComponent={BottomSheetHandle}
        backdropComponent={ModalBackdrop}
        backgroundComponent={BottomSheetBackground}
        {...closing}
      >
        <BottomSheetScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + rem(16) }]}
        >
          {poll && <BottomSheetContent drawer={poll.drawer} onVote={vote} onIgnore={ignore} />}
        </BottomSheetScrollView>
      </BottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  content: { gap: rem(16), paddingHorizontal: rem(16), paddingTop: rem(6) },
});
