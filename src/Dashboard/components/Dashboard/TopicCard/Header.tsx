/*
 * Draws the two tags at the top of a topic's card: its type, and its state as new, days left or
 * closed.
 */
import { IconType } from 'src/shared/design';
import { Tag, TagStyle } from 'src/shared/ui/Tag';
import { TagRow } from '../ProposalCard';

/**
 * In English 1 gives "1 day left" and 5 gives "5 days left". A count of 0 or below takes the
 * closed text instead, and an undefined one the new tag, so zero and undefined must not be
 * confused.
 */
const messages = {
  type: { id: 'Dashboard.components.Dashboard.TopicCard.Header.type', defaultMessage: 'Crowdsource' },
  daysLeft: {
    id: 'Dashboard.components.Dashboard.TopicCard.Header.daysLeft',
    defaultMessage: '{days} {days, plural, one {day left} other {days left}}',
  },
  closed: { id: 'Dashboard.components.Dashboard.TopicCard.Header.closed', defaultMessage: 'Closed' },
  new: { id: 'Dashboard.components.Dashboard.TopicCard.Header.new', defaultMessage: 'New' },
};

/** `daysLeft` is absent for a topic without an end. */
export const Header = ({ daysLeft: days }: { daysLeft?: number }) => (
  <TagRow>
    <Tag title={messages.type} tagStyle={TagStyle.SEMIWHITE} />
    {days === undefined ? (
      <Tag title={messages.new} tagStyle={TagStyle.GOLD} leftIcon={IconType.SPARK} />
    ) : (
      <Tag
        title={days > 0 ? { ...messages.daysLeft, values: { days } } : messages.closed}
        tagStyle={TagStyle.DARK}
        leftIcon={IconType.CLOCK}
      />
    )}
  </TagRow>
);
