import { useRef } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { votingEvent } from 'src/shared/analytics/votingEvents';
import { MountedSheet, type MountedSheetHandle } from 'src/shared/ui/BottomSheet/MountedSheet';
import type { PollRecord } from '../../../store/polls/records';
import { BottomSheetBackground } from './BottomSheetBackground';
import { BottomSheetContent } from './BottomSheetContent';

interface Props {
  poll: PollRecord;
  onClose: () => void;
}

/** The summary of what a poll is about. */
export function Proposal({ poll, onClose }: Props) {
  const sheet = useRef<MountedSheetHandle>(null);
  const close = () => {
    analytics.trackEvent(votingEvent.TERMS_READ, { pollId: poll.id });
    onClose();
  };
  return (
    <MountedSheet ref={sheet} backgroundComponent={BottomSheetBackground} onClose={close}>
      <BottomSheetContent poll={poll} onClose={() => sheet.current?.close()} />
    </MountedSheet>
  );
}
