import { Colors } from 'src/shared/design/Colors';
import type { ProgressBarIconProps, ProgressBarProps } from 'src/shared/ui/ProgressBar';
import { ProgressBarIconType, ProgressBarType, goldGradient } from 'src/shared/ui/ProgressBar/types';
import type { BN, DecimalValue } from 'src/utils/decimal';
import { isFinishedStatus, RewardOfferStatus } from '../../store/offerStatus';

const { NONE, LOCK, UNLOCK, CHECK, CROWN } = ProgressBarIconType;
const black = [Colors.black] as const;
const white = [Colors.white] as const;
const check: ProgressBarIconProps = { type: CHECK, bgColors: white, borderColors: white };
const crown: ProgressBarIconProps = { type: CROWN, bgColors: goldGradient };

interface Look {
  type: ProgressBarType;
  icon?: ProgressBarIconProps;
  improvedIcon?: ProgressBarIconProps;
}

const looks: Record<RewardOfferStatus, Look> = {
  [RewardOfferStatus.IN_PROGRESS]: {
    type: ProgressBarType.DEFAULT,
    icon: { type: LOCK, bgColors: black, borderColors: white },
    improvedIcon: { type: LOCK, bgColors: black, borderColors: ['rgb(255, 41, 105)', 'rgb(184, 31, 255)'] },
  },
  [RewardOfferStatus.AVAILABLE]: {
    type: ProgressBarType.GREEN,
    icon: check,
    improvedIcon: { type: UNLOCK, bgColors: black, borderColors: ['rgb(61, 215, 238)', 'rgb(34, 250, 183)'] },
  },
  [RewardOfferStatus.OPTED_IN]: { type: ProgressBarType.LIGHT, improvedIcon: check },
  [RewardOfferStatus.OPTED_IN_EXPIRED]: { type: ProgressBarType.LIGHT, improvedIcon: check },
  [RewardOfferStatus.CAN_CHECK_WINNERS]: {
    type: ProgressBarType.LIGHT,
    icon: { type: NONE, bgColors: white },
    improvedIcon: { type: CHECK, bgColors: white },
  },
  [RewardOfferStatus.WINNER]: { type: ProgressBarType.GOLD, icon: crown, improvedIcon: crown },
  [RewardOfferStatus.LOSER]: {
    type: ProgressBarType.LIGHT,
    icon: { ...check, type: NONE },
    improvedIcon: check,
  },
  [RewardOfferStatus.EXPIRED]: { type: ProgressBarType.DARK },
  [RewardOfferStatus.COMING_SOON]: { type: ProgressBarType.LIGHT },
};

/** The bar under a prize draw's title. Finished draws have one only in the improved flow. */
export function progressBarProps(
  status: RewardOfferStatus,
  staked: BN,
  required: DecimalValue,
  isImproved: boolean,
): ProgressBarProps | undefined {
  if (isFinishedStatus(status) && !isImproved) return undefined;
  const isOpen = status === RewardOfferStatus.IN_PROGRESS || status === RewardOfferStatus.AVAILABLE;
  const value = isOpen && Number(required) > 0 ? Math.min(staked.div(required).toNumber(), 1) : 1;
  const { type, icon, improvedIcon } = looks[status];
  return { value, type, icon: isImproved ? improvedIcon : icon };
}
