import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { votingEvent } from 'src/shared/analytics/votingEvents';
import { rem } from 'src/shared/design';
import { navigate } from 'src/shared/navigation/appNavigation';
import { useTurnToShow } from 'src/shared/navigation/openSheets';
import { MountedSheet, type MountedSheetHandle } from 'src/shared/ui/BottomSheet/MountedSheet';
import { usePollById } from '../../../hooks/polls/usePollById';
import { useVoteBothering } from '../../../hooks/polls/useVoteBothering';
import { BottomSheetBackground } from './BottomSheetBackground';
import { BottomSheetContent } from './BottomSheetContent';

/** Reminds of a poll once no other sheet is open. It goes without a trace when the user leaves the home screen. */
export function VoteBothering() {
  const { isNeedToBother, ...reminder } = useVoteBothering();
  return useTurnToShow(isNeedToBother) && <Reminder {...reminder} />;
}

function Reminder({
  pollId,
  setBothered,
  dontBotherAnymore,
}: Omit<ReturnType<typeof useVoteBothering>, 'isNeedToBother'>) {
  const { poll, showResults } = usePollById(pollId);
  const sheet = useRef<MountedSheetHandle>(null);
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
      <MountedSheet ref={sheet} backgroundComponent={BottomSheetBackground} onClose={noteClosing}>
        <View style={styles.content}>
          {poll && <BottomSheetContent drawer={poll.drawer} onVote={vote} onIgnore={ignore} />}
        </View>
      </MountedSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  content: { gap: rem(16), paddingHorizontal: rem(16), paddingTop: rem(6), paddingBottom: rem(16) },
});
