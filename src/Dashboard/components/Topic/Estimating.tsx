import { FormattedMessage } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { crowdsourceEvent } from 'src/shared/analytics/crowdsourceEvents';
import { TextStyles } from 'src/shared/design';
import { openUrl } from 'src/shared/links/openUrl';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { chunk } from 'src/shared/ui/chunk';
import { useTopicShareLink } from '../../hooks/useTopicShareLink';
import type { TopicRecord } from '../../store/polls/records';
import { DaoVotingBottomSheet } from '../DaoVotingBottomSheet';
import { DaoVotingBottomSheetState as State } from '../DaoVotingBottomSheet/state';

const messages = {
  loadingTitle: {
    id: 'Dashboard.components.Topic.Estimating.loadingTitle',
    defaultMessage: 'Entering your estimation',
  },
  loadingHeading: {
    id: 'Dashboard.components.Topic.Estimating.loadingHeading',
    defaultMessage: 'Roziv Wallet Crowdsource',
  },
  errorTitle: { id: 'Dashboard.components.Topic.Estimating.errorTitle', defaultMessage: 'Submission failed' },
  errorHeading: {
    id: 'Dashboard.components.Topic.Estimating.errorHeading',
    defaultMessage: 'Please try again later',
  },
  errorButtonText: { id: 'Dashboard.components.Topic.Estimating.errorButtonText', defaultMessage: 'Close' },
  successTitle: {
    id: 'Dashboard.components.Topic.Estimating.successTitle',
    defaultMessage: 'Your estimate is in',
  },
  successHeading: {
    id: 'Dashboard.components.Topic.Estimating.successHeading',
    defaultMessage: 'Thanks for joining the research',
  },
  successShareButtonText: {
    id: 'Dashboard.components.Topic.Estimating.successShareButtonText',
    defaultMessage: 'Spread the word',
  },
  successCloseButtonText: {
    id: 'Dashboard.components.Topic.Estimating.successCloseButtonText',
    defaultMessage: 'View recent estimates',
  },
};

export const errorTitle = messages.errorTitle;

const Bold = chunk(TextStyles.TitleS);

interface Props {
  topic: TopicRecord;
  state: State;
  onClose: () => void;
}

/** Tells how a reply has gone. */
export function Estimating({ topic, state, onClose }: Props) {
  const { replace } = useAppNavigation();
  const shareLink = useTopicShareLink();
  const share = () => {
    analytics.trackEvent(crowdsourceEvent.SHARE_TWITTER, { source: 'bottom-sheet', id: topic.id });
    if (shareLink) void openUrl(shareLink);
  };
  const leave = () => {
    if (state === State.SUCCESS) replace('TopicResults', { topicId: topic.id });
    onClose();
  };
  return (
    <DaoVotingBottomSheet
      state={state}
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
        shareButtonText: <FormattedMessage {...messages.successShareButtonText} />,
        closeButtonText: <FormattedMessage {...messages.successCloseButtonText} />,
      }}
      onShare={share}
      onClose={leave}
    />
  );
}
