/*
 * Draws the two tags at the top of a poll's card: its caption and its state. The poll is looked up
 * by id here too, so the parent passes only the id.
 */
import { IconType } from 'src/shared/design';
import { Tag, TagStyle, type TagProps } from 'src/shared/ui/Tag';
import type { Id } from 'src/utils/ids';
import { usePollById } from '../../../hooks/polls/usePollById';
import { daysTillEnd } from '../../../store/polls/daysTillEnd';
import { TagRow } from '../ProposalCard';

const messages = {
  caption: {
    id: 'Dashboard.components.Dashboard.VoteCard.Header.caption',
    defaultMessage: 'Voting proposal',
  },
  daysLeft: {
    id: 'Dashboard.components.Dashboard.VoteCard.Header.daysLeft',
    defaultMessage: '{days} {days, plural, one {day left} other {days left}}',
  },
  voted: { id: 'Dashboard.components.Dashboard.VoteCard.Header.voted', defaultMessage: 'Voted' },
  closed: { id: 'Dashboard.components.Dashboard.VoteCard.Header.closed', defaultMessage: 'Closed' },
  new: { id: 'Dashboard.components.Dashboard.VoteCard.Header.new', defaultMessage: 'New' },
};

export function Header({ pollId }: { pollId: Id }) {
  const { poll, isAnswered, isExpired } = usePollById(pollId);
  const days = daysTillEnd(poll);
  // A poll is new only while it is open and unanswered, and then either by its own setting or for
  // want of an end date.
  const isNew = !isExpired && !isAnswered && (poll?.settings?.card_force_new_tag || days === undefined);

  // The order matters: a poll both answered and expired reads as closed. The last line is reached
  // only with days defined, because an open, unanswered poll without them is already new.
  const getStatus = (): Omit<TagProps, 'tagStyle'> => {
    if (isNew) return { title: messages.new, leftIcon: IconType.SPARK };
    if (isExpired) return { title: messages.closed, leftIcon: IconType.CLOCK };
    if (isAnswered) return { title: messages.voted, leftIcon: IconType.TICK };
    return { title: { ...messages.daysLeft, values: { days } }, leftIcon: IconType.CLOCK };
  };

  return (
    <TagRow isSpread={!isNew}>
      <Tag title={poll?.card?.tag || messages.caption} tagStyle={TagStyle.SEMIWHITE} />
      <Tag {...getStatus()} tagStyle={isNew ? TagStyle.GOLD : TagStyle.DARK} />
    </TagRow>
  );
}
