/*
 * Turns an offer's state and dates into a short tag, or into nothing when there is nothing to
 * tell. `getContent` chooses the icon, the message and an optional time; the component then
 * formats that time and hands it to Tag with the message.
 */
import { useIntl, type MessageDescriptor } from 'react-intl';
import { OfferState, type RedeemableOffer } from '../../store/types';
import { IconType, TextStyles } from 'src/shared/design';
import { chunk } from 'src/shared/ui/chunk';
import { Tag, TagStyle } from 'src/shared/ui/Tag';

/**
 * The names in angle brackets and braces must match the keys of `values` in StateTag, or the text
 * could not be filled in.
 */
const messages = {
  validUntil: {
    id: 'RewardsV2.components.RedeemableRewards.StateTag.validUntil',
    defaultMessage: '<Regular>Offer ends</Regular> <Bold>{date}</Bold>',
  },
  comingOn: {
    id: 'RewardsV2.components.RedeemableRewards.StateTag.comingOn',
    defaultMessage: '<Regular>Coming on</Regular> <Bold>{date}</Bold>',
  },
  comingSoon: {
    id: 'RewardsV2.components.RedeemableRewards.StateTag.comingSoon',
    defaultMessage: '<Bold>Coming soon</Bold>',
  },
  finishedOn: {
    id: 'RewardsV2.components.RedeemableRewards.StateTag.finishedOn',
    defaultMessage: '<Regular>Finished on</Regular> <Bold>{date}</Bold>',
  },
  soldOut: {
    id: 'RewardsV2.components.RedeemableRewards.StateTag.soldOut',
    defaultMessage: '<Bold>Sold out</Bold>',
  },
};

interface Props extends Pick<RedeemableOffer, 'state' | 'available_from' | 'available_until'> {
  isSoldOut?: boolean;
}

/**
 * The time is left out for messages that have no `{date}`.
 */
type Content = [icon: IconType, message: MessageDescriptor, seconds?: number];

const Regular = chunk(TextStyles.Footnote);
const Bold = chunk(TextStyles.CalloutS);

function getContent({
  state,
  isSoldOut,
  available_from: from,
  available_until: until,
}: Props): Content | undefined {
  switch (state) {
    // An active offer without an end date gets no tag. A time of 0 counts as missing here and in
    // the cases below.
    case OfferState.ACTIVE:
      return until ? [IconType.CLOCK, messages.validUntil, until] : undefined;
    case OfferState.COMING_SOON:
      return from
        ? [IconType.ALARM_CLOCK, messages.comingOn, from]
        : [IconType.ALARM_CLOCK, messages.comingSoon];
    case OfferState.FINISHED:
      // Sold out is checked before the end date, so it wins when both apply. `isSoldOut` has no
      // effect in the other states.
      if (isSoldOut) return [IconType.BAG, messages.soldOut];
      return until ? [IconType.ALARM_CLOCK, messages.finishedOn, until] : undefined;
    default:
      return undefined;
  }
}

/** Tells when an offer begins or ends, or that it is sold out. */
export function StateTag(props: Props) {
  const intl = useIntl();
  const content = getContent(props);
  if (!content) return null;
  const [icon, message, seconds] = content;
  // Offer times are in seconds while dates take milliseconds: 86400 becomes 86400000, one day
  // after the epoch. The year is not shown.
  const date = seconds && intl.formatDate(seconds * 1000, { month: 'long', day: 'numeric' });
  return (
    <Tag tagStyle={TagStyle.PURPLE} leftIcon={icon} title={{ ...message, values: { date, Regular, Bold } }} />
  );
}
