import { FormattedMessage } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { votingEvent } from 'src/shared/analytics/votingEvents';
import { TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { chunk } from 'src/shared/ui/chunk';
import type { PollRecord } from '../../store/polls/records';
import { DaoVotingBottomSheet } from '../DaoVotingBottomSheet';
import { DaoVotingBottomSheetState } from '../DaoVotingBottomSheet/state';
import { openShareLink } from './openShareLink';

const messages = {
  loadingTitle: { id: 'Dashboard.components.Vote.Voting.loadingTitle', defaultMessage: 'Entering Vote' },
  loadingHeading: {
    id: 'Dashboard.components.Vote.Voting.loadingHeading',
    defaultMessage: '<Bold>ROZIV</Bold> Governance',
  },
  errorTitle: { id: 'Dashboard.components.Vote.Voting.errorTitle', defaultMessage: 'Voting failed' },
  errorHeading: {
    id: 'Dashboard.components.Vote.Voting.errorHeading',
    defaultMessage: 'Check your balance and try again later',
  },
  errorButtonText: { id: 'Dashboard.components.Vote.Voting.errorButtonText', defaultMessage: 'Close' },
  successTitle: {
    id: 'Dashboard.components.Vote.Voting.successTitle',
    defaultMessage: 'You made your{br}voice heard',
  },
  successHeading: {
    id: 'Dashboard.components.Vote.Voting.successHeading',
    defaultMessage: 'Your vote has been submitted',
  },
  successCloseButtonText: {
    id: 'Dashboard.components.Vote.Voting.successCloseButtonText',
    defaultMessage: 'See the results',
  },
};

const Bold = chunk(TextStyles.TitleS);

interface Props {
  poll: PollRecord;
  votingState: DaoVotingBottomSheetState;
}

/** Tells how a vote has gone, and leads on from there. */
export function Voting({ poll, votingState }: Props) {
  const { goBack, replace } = useAppNavigation();
  const leave = () => {
    if (votingState === DaoVotingBottomSheetState.SUCCESS) replace('VoteResults', { pollId: poll.id });
    else if (votingState === DaoVotingBottomSheetState.ERROR) goBack();
  };
  const share = () => {
    if (!poll.share.share_link) return;
    analytics.trackEvent(votingEvent.SHARE_TWITTER, { source: 'bottom-sheet', pollId: poll.id });
    openShareLink(poll);
  };
  return (
    <DaoVotingBottomSheet
      state={votingState}
      loading={{
        title: <FormattedMessage {...messages.loadingTitle} />,
        heading: <FormattedMessage {...messages.loadingHeading} values={{ Bold }} />,
      }}
      error={{
        title: <FormattedMessage {...messages.errorTitle} />,
        heading: <FormattedMessage {...messages.errorHeading} />,
        buttonText: <FormattedMessage {...messages.errorButtonText} />,
      }}
      success={{
        title: <FormattedMessage {...messages.successTitle} />,
        heading: <FormattedMessage {...messages.successHeading} />,
        shareButtonText: poll.share.share_link_text,
        closeButtonText: <FormattedMessage {...messages.successCloseButtonText} />,
      }}
      onShare={share}
      onClose={leave}
    />
  );
}
