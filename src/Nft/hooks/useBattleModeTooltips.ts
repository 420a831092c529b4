import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { buildSettings } from 'platform/buildSettings';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { ArenaAccessProtocol } from '../store/enums';
import { getShownTooltips } from '../store/nftGameSelectors';
import { nftGameActions, OnboardingStage, TooltipType } from '../store/nftGameSlice';
import type { Arena } from '../store/records';
import { useFriendsBattlesFeature } from './useFriendsBattlesFeature';
import { usePlayer } from './usePlayer';

/** The screen settles before it explains anything. */
const SETTLING_TIME = 300;

interface Candidate {
  type: TooltipType;
  isDue: boolean;
  /** Comes until it is settled, not just once. */
  isRepeated?: boolean;
  /** The arena whose card it points at. */
  isCarrier?: (arena: Arena) => boolean;
}

/** The tooltips that introduce the modes, one after the other, each once for a player. */
export function useBattleModeTooltips(
  onboardingStage: OnboardingStage,
  arenas: Arena[],
  { hasGift }: { hasGift: boolean },
) {
  const dispatch = useAppDispatch();
  const shown = useAppSelector(getShownTooltips);
  const isFocused = useIsFocused();
  const hasFriendsBattles = useFriendsBattlesFeature();
  const submitted = usePlayer()?.onboarding_challenges_submitted;
  const [tooltip, setTooltip] = useState<TooltipType>(TooltipType.NONE);
  const [tooltipArenaIndex, setTooltipArenaIndex] = useState(-1);
  const [isGiftPutOff, setGiftPutOff] = useState(false);

  useFocusEffect(useCallback(() => () => setGiftPutOff(false), []));

  const candidates: Candidate[] = [
    {
      type: TooltipType.MODE_ARENA,
      isDue: onboardingStage === OnboardingStage.ARENA_TRAINING,
      isCarrier: ({ access }) => access.granted,
    },
    {
      type: TooltipType.CLAIM_BC,
      isDue: onboardingStage === OnboardingStage.BATTLE_COINS_GIFT && hasGift && !isGiftPutOff,
      isRepeated: true,
    },
    {
      type: TooltipType.MODE_ARENA_UNLOCKED,
      isDue: onboardingStage === OnboardingStage.LIMITED_GAME_MODES,
      isCarrier: ({ access }) => access.granted && access.protocol !== ArenaAccessProtocol.FIXED,
    },
    { type: TooltipType.MODE_FRIENDS, isDue: hasFriendsBattles && !buildSettings.isE2E },
    { type: TooltipType.BATTLE_LOG, isDue: hasFriendsBattles && submitted === 1 },
  ];
  const next = candidates.find(
    ({ type, isDue, isRepeated, isCarrier }) =>
      isDue &&
      (isRepeated || !shown[type]) &&
      // One that has nothing to point at would only dim the screen.
      (!isCarrier || arenas.some(isCarrier)),
  );

  const open = useEffectEvent(() => {
    if (!next) return;
    if (next.isCarrier) setTooltipArenaIndex(arenas.findIndex(next.isCarrier));
    if (!next.isRepeated) dispatch(nftGameActions.setTooltipShown(next.type));
    setTooltip(next.type);
  });
  const due = isFocused && tooltip === TooltipType.NONE ? next?.type : undefined;
  useEffect(() => {
    if (!due) return;
    const timer = setTimeout(() => open(), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [due]);

  return {
    tooltip,
    setTooltip,
    tooltipArenaIndex,
    /** Until the next visit. */
    putGiftOff() {
      setGiftPutOff(true);
      setTooltip(TooltipType.NONE);
    },
  };
}
