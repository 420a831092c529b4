import type { PollRecord } from '../../../store/polls/records';
import { ProposalText } from './ProposalText';

const messages = {
  title: {
    id: 'Dashboard.components.Vote.Proposal.BottomSheetContent.title',
    defaultMessage: 'Proposal Summary',
  },
  link: {
    id: 'Dashboard.components.Vote.Proposal.BottomSheetContent.link',
    defaultMessage: 'Please read the full proposal here',
  },
  action: {
    id: 'Dashboard.components.Vote.Proposal.BottomSheetContent.action',
    defaultMessage: 'I’ve read everything',
  },
};

interface Props {
  poll: PollRecord;
  onClose: () => void;
}

export const BottomSheetContent = ({ poll, onClose }: Props) => (
  <ProposalText messages={messages} content={poll.proposal} link={poll.proposal_link} onClose={onClose} />
);
