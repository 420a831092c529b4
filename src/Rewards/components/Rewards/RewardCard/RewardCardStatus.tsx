import { useIntl, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { usePrizeDrawsCTAPink } from '../../../flags';
import { RewardOfferStatus } from '../../../store/offerStatus';
import { rem } from 'src/shared/design';
import { RewardCardGoal } from './RewardCardGoal';
import { RewardCardTag, RewardCardTagIcon } from './RewardCardTag';

const messages = {
  toGrow: {
    id: 'Rewards.components.Rewards.RewardCard.RewardCardStatus.toGrow',
    defaultMessage: 'Grow to unlock',
  },
  target: {
    id: 'Rewards.components.Rewards.RewardCard.RewardCardStatus.target',
    defaultMessage: 'Needed in jars',
  },
  available: {
    id: 'Rewards.components.Rewards.RewardCard.RewardCardStatus.available',
    defaultMessage: 'Unlocked',
  },
  entered: {
    id: 'Rewards.components.Rewards.RewardCard.RewardCardStatus.entered',
    defaultMessage: 'You’re in',
  },
  expired: {
    id: 'Rewards.components.Rewards.RewardCard.RewardCardStatus.expired',
    defaultMessage: 'View results',
  },
  winner: {
    id: 'Rewards.components.Rewards.RewardCard.RewardCardStatus.winner',
    defaultMessage: 'You’ve won',
  },
  comingSoon: {
    id: 'Rewards.components.Rewards.RewardCard.RewardCardStatus.comingSoon',
    defaultMessage: 'Coming Soon',
  },
};

interface Label {
  text: MessageDescriptor;
  icon?: RewardCardTagIcon;
  /** The label asks the user to act. */
  isCall?: boolean;
  showsBalance?: boolean;
}

const labels: Partial<Record<string, Label>> = {
  [RewardOfferStatus.IN_PROGRESS]: { text: messages.toGrow, isCall: true, showsBalance: true },
  [RewardOfferStatus.AVAILABLE]: { text: messages.available, isCall: true, showsBalance: true },
  [RewardOfferStatus.OPTED_IN]: {
    text: messages.entered,
    icon: RewardCardTagIcon.CIRCLE_GREEN,
    showsBalance: true,
  },
  [RewardOfferStatus.OPTED_IN_EXPIRED]: { text: messages.expired, showsBalance: true },
  [RewardOfferStatus.CAN_CHECK_WINNERS]: { text: messages.expired, showsBalance: true },
  [RewardOfferStatus.WINNER]: { text: messages.winner, icon: RewardCardTagIcon.CIRCLE_GOLD },
  [RewardOfferStatus.LOSER]: { text: messages.expired },
  [RewardOfferStatus.EXPIRED]: { text: messages.expired },
  [RewardOfferStatus.COMING_SOON]: { text: messages.comingSoon, icon: RewardCardTagIcon.ALARM },
};

interface Props {
  status: RewardOfferStatus;
  /** Whether the status may yet prove wrong. */
  isUnsure: boolean;
  requiredRoziv: number | string;
  stakedRoziv: number;
  /** A progress bar stands above the row. */
  hasProgress: boolean;
}

/** Where the user stands with a prize draw, and what it asks for. */
export function RewardCardStatus({ status, isUnsure, requiredRoziv, stakedRoziv, hasProgress }: Props) {
  const intl = useIntl();
  const areCallsPink = usePrizeDrawsCTAPink();
  const label = isUnsure ? undefined : labels[status];
  return (
    <View style={[styles.row, { marginTop: rem(hasProgress ? 12 : 52) }]}>
      <View style={styles.start}>
        {label && (
          <RewardCardTag
            icon={label.icon ?? RewardCardTagIcon.NONE}
            text={intl.formatMessage(label.text)}
            isPink={areCallsPink && label.isCall}
          />
        )}
      </View>
      <RewardCardGoal
        placeholder={intl.formatMessage(messages.target)}
        goal={requiredRoziv}
        balance={label?.showsBalance ? stakedRoziv : undefined}
        style={styles.end}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  // One half takes what the other leaves. Where they lack room both shrink, and their letters with them.
  start: { flexGrow: 1, flexShrink: 1 },
  end: { flexShrink: 1, alignItems: 'flex-end' },
});
