import { ProposalText } from '../Vote/Proposal/ProposalText';

const messages = {
  title: {
    id: 'Dashboard.components.DaoProposalBottomSheet.BottomSheetContent.title',
    defaultMessage: 'Proposal Summary',
  },
  link: {
    id: 'Dashboard.components.DaoProposalBottomSheet.BottomSheetContent.link',
    defaultMessage: 'Please read the full proposal here',
  },
  action: {
    id: 'Dashboard.components.DaoProposalBottomSheet.BottomSheetContent.action',
    defaultMessage: 'I’ve read everything',
  },
};

interface Props {
  /** The proposal, in HTML. */
  content: string;
  link: string;
  onClose: () => void;
}

export const BottomSheetContent = (props: Props) => (
  <ProposalText messages={messages} hasBoldWords {...props} />
);
