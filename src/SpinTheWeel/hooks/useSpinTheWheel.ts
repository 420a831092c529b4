import { createSelector } from '@reduxjs/toolkit';
import { useAppSelector } from 'src/shared/store/hooks';
import { isSameId } from 'src/utils/ids';
import {
  feature_spin_the_wheel_fee,
  feature_spin_the_wheel_max_spins,
  feature_spin_the_wheel_values,
  feature_wallet_spin_the_wheel,
} from '../flags';
import { WheelState } from '../store/records';
import { getWheel } from '../store/wheelSelectors';

/** After a claim the wheel is locked for a day. */
const LOCK_SECONDS = 86_400;

const OPEN: WheelState[] = [WheelState.SPINNABLE, WheelState.PENDING];
const CLAIMED: WheelState[] = [WheelState.CLAIMING, WheelState.COMPLETED, WheelState.REDEEMING];

export const getWheelModel = createSelector(
  [
    getWheel,
    feature_wallet_spin_the_wheel.select,
    feature_spin_the_wheel_values.select,
    feature_spin_the_wheel_max_spins.select,
    feature_spin_the_wheel_fee.select,
  ],
  (wheel, isEnabled, sections, maxSpins, fee) => {
    const state = wheel?.state ?? WheelState.NOT_SPINNABLE;
    const spins = wheel?.number_of_spins ?? 0;
    const reward = wheel?.reward;
    const section = reward ? sections.find(({ id }) => isSameId(id, reward.config_id)) : undefined;
    const isLimitedSpins = maxSpins > 0;
    return {
      isEnabled,
      sections,
      section,
      isStepsReward: section?.reward_type === 'steps',
      fee,
      rewardSteps: reward?.steps ?? 0,
      rewardRoziv: Number(reward?.amount_human ?? 0),
      state,
      spins,
      maxSpins,
      isLimitedSpins,
      spinsAvailable: isLimitedSpins && spins < maxSpins,
      startedAt: wheel?.claimed_at ?? undefined,
      spinWillUnlockAt: (wheel?.claimed_at ?? 0) + LOCK_SECONDS,
      hasSpun: spins > 0,
      canShowTheCard: isEnabled && state !== WheelState.NOT_SPINNABLE,
      canMakeASpin: (!isLimitedSpins || spins < maxSpins) && OPEN.includes(state),
      hasClaimedReward: section !== undefined && section.value > 0 && CLAIMED.includes(state),
    };
  },
);

/** Where the wheel of fortune stands for the user. Times are seconds since the epoch. */
export const useSpinTheWheel = () => useAppSelector(getWheelModel);
