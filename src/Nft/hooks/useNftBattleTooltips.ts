/*
 * Holds the open tooltip and works out which one is due. Each render derives the due type from the
 * store, the player and the selected legs, and an effect opens it after a pause if the screen is
 * focused and no other is open. Opening marks the type as shown in the store, so it does not
 * become due again.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { selectEnabled, selectRequested } from 'src/shared/store/notifications';
import { getTooltipShown } from '../store/nftGameSelectors';
import { nftGameActions, TooltipType } from '../store/nftGameSlice';
import { useLegsEnergy, useSelectedLegs } from './useLegs';
import { usePlayer } from './usePlayer';

/** The home settles before it explains anything. */
const SETTLING_TIME = 300;

/** The home's tooltip: one that the user asks for, or one that opens by itself, once for each player. */
export function useNftBattleTooltips() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const player = usePlayer();
  const legs = useSelectedLegs();
  const { hasPaidRun } = useLegsEnergy(legs?.id);
  const [tooltip, setTooltip] = useState<TooltipType>(TooltipType.NONE);
  const isAskedForNotifications = useAppSelector((state) => selectEnabled(state) || selectRequested(state));
  const isNew = {
    cooldown: !useAppSelector((state) => getTooltipShown(state, TooltipType.ENERGY_COOLDOWN)),
    joinBattle: !useAppSelector((state) => getTooltipShown(state, TooltipType.JOIN_BATTLE)),
    levelUp: !useAppSelector((state) => getTooltipShown(state, TooltipType.LEVEL_UP_READY)),
  };

  const open = (type: TooltipType) => {
    dispatch(nftGameActions.setTooltipShown(type));
    setTooltip(type);
  };

  let due: TooltipType = TooltipType.NONE;
  // Without legs the comparison with 0 fails, so nothing counts as waiting. A paid run needs no
  // energy, so it rules the hint out too.
  const isWaiting = legs?.current_energy === 0 && legs.energy_cooldowns.length > 0 && !hasPaidRun;
  // The cooldown goes first; the battle hint becomes due only when this condition fails.
  if (isNew.cooldown && isWaiting && !isAskedForNotifications) {
    due = TooltipType.ENERGY_COOLDOWN;
  } else if (isNew.joinBattle && player?.onboarding_challenges_played === 0) {
    due = TooltipType.JOIN_BATTLE;
  }
  const isFree = isFocused && tooltip === TooltipType.NONE;
  useEffect(() => {
    if (!isFree || due === TooltipType.NONE) return;
    const timer = setTimeout(() => {
      dispatch(nftGameActions.setTooltipShown(due));
      setTooltip(due);
    }, SETTLING_TIME);
    // Losing focus or a change of what is due within the pause cancels the timer, so an outdated
    // hint does not open.
    return () => clearTimeout(timer);
  }, [dispatch, due, isFree]);

  return {
    tooltip,
    setTooltip,
    /** A level has just become available, and the row that shows it has come to rest. */
    handleLevelUpAvailableAnimationFinished() {
      // Opens at once, without the pause, since the caller has already waited for the animation.
      if (isNew.levelUp && legs?.next_level?.status === 'unlocked') open(TooltipType.LEVEL_UP_READY);
    },
  };
}
