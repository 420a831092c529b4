/*
 * Chooses which tooltip the screen shows next, opens it after a short pause, and closes it again.
 * The candidates are rebuilt on each render from the stage, the arenas, the gift and the player.
 * The first one that is due, not yet shown and has something to point at becomes `next`, and a
 * timer opens it while the screen is focused and no other is open. Closing reports the event,
 * claims the gift if that was the one, and so makes room for the next.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { buildSettings } from 'platform/buildSettings';
import { analytics } from 'src/shared/analytics/analytics';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { nftEvent } from '../events';
import { ArenaAccessProtocol } from '../store/enums';
import { getShownTooltips } from '../store/nftGameSelectors';
import { nftGameActions, OnboardingStage, TooltipType } from '../store/nftGameSlice';
import type { Arena } from '../store/records';
import type { useBattleCoinsGift } from './useBattleCoinsGift';
import { useFriendsBattlesFeature } from './useFriendsBattlesFeature';
import { usePlayer } from './usePlayer';

/** The screen settles before it explains anything. */
const SETTLING_TIME = 300;

interface Candidate {
  type: TooltipType;
  isDue: boolean;
  closeEvent: string;
  /** Comes until it is settled, not just once. */
  isRepeated?: boolean;
  /** The arena whose card it points at. */
  isCarrier?: (arena: Arena) => boolean;
}

/** The tooltips that introduce the modes, one after the other, each once for a player. */
export function useBattleModeTooltips(
  onboardingStage: OnboardingStage,
  arenas: Arena[],
  gift: ReturnType<typeof useBattleCoinsGift>,
) {
  const dispatch = useAppDispatch();
  const shown = useAppSelector(getShownTooltips);
  const isFocused = useIsFocused();
  const hasFriendsBattles = useFriendsBattlesFeature();
  const submitted = usePlayer()?.onboarding_challenges_submitted;
  const [tooltip, setTooltip] = useState<TooltipType>(TooltipType.NONE);
  // Only a tooltip with `isCarrier` sets it, and closing does not reset it, so it means something
  // only while such a tooltip is open.
  const [tooltipArenaIndex, setTooltipArenaIndex] = useState(-1);
  const [isGiftPutOff, setGiftPutOff] = useState(false);

  // Does nothing on focus; the returned cleanup runs when the screen loses it, so the gift may
  // come up again on the next visit. Without `useCallback` it would also run after every render,
  // and undo the putting off at once.
  useFocusEffect(useCallback(() => () => setGiftPutOff(false), []));

  // The order is the priority: of several that are due, the first is opened.
  const candidates: Candidate[] = [
    {
      type: TooltipType.MODE_ARENA,
      isDue: onboardingStage === OnboardingStage.ARENA_TRAINING,
      closeEvent: nftEvent.NFT_BATTLE_ONBOARDING_TOOLTIPARENA_CLOSE,
      isCarrier: ({ access }) => access.granted,
    },
    {
      type: TooltipType.CLAIM_BC,
      isDue:
        onboardingStage === OnboardingStage.BATTLE_COINS_GIFT && gift.amount !== undefined && !isGiftPutOff,
      closeEvent: nftEvent.NFT_BATTLE_ONBOARDING_TOOLTIPCLAIMBC_CLOSE,
      isRepeated: true,
    },
    {
      type: TooltipType.MODE_ARENA_UNLOCKED,
      isDue: onboardingStage === OnboardingStage.LIMITED_GAME_MODES,
      closeEvent: nftEvent.NFT_BATTLE_ONBOARDING_TOOLTIPARENAUNLOCKED_CLOSE,
      // A fixed arena is passed over here, though granted, so the index may differ from that of
      // `MODE_ARENA`.
      isCarrier: ({ access }) => access.granted && access.protocol !== ArenaAccessProtocol.FIXED,
    },
    {
      type: TooltipType.MODE_FRIENDS,
      isDue: hasFriendsBattles && !buildSettings.isE2E,
      closeEvent: nftEvent.NFT_BATTLE_ONBOARDING_TOOLTIPFRIENDS_CLOSE,
    },
    {
      type: TooltipType.BATTLE_LOG,
      isDue: hasFriendsBattles && submitted === 1,
      closeEvent: nftEvent.NFT_BATTLE_ONBOARDING_TOOLTIPBATTLELOG_CLOSE,
    },
  ];
  const next = candidates.find(
    ({ type, isDue, isRepeated, isCarrier }) =>
      isDue &&
      (isRepeated || !shown[type]) &&
      // One that has nothing to point at would only dim the screen.
      (!isCarrier || arenas.some(isCarrier)),
  );

  // Reads `next` and `arenas` as they are when the timer fires, not when it was set. The tooltip
  // is marked as shown on opening, so it does not return even if it is never closed.
  const openNext = useEffectEvent(() => {
    if (!next) return;
    if (next.isCarrier) setTooltipArenaIndex(arenas.findIndex(next.isCarrier));
    if (!next.isRepeated) dispatch(nftGameActions.setTooltipShown(next.type));
    setTooltip(next.type);
  });
  // A plain value, so the effect restarts the pause only when another tooltip is due, not on each
  // render with its new candidates.
  const due = isFocused && tooltip === TooltipType.NONE ? next?.type : undefined;
  useEffect(() => {
    if (!due) return;
    const timer = setTimeout(() => openNext(), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [due]);

  return {
    tooltip,
    setTooltip,
    tooltipArenaIndex,
    /** The user closes it. Whichever way that is, it claims the gift; after a failure the next visit offers it again. */
    async closeTooltip() {
      // A second press during the claim would report and claim twice.
      if (tooltip === TooltipType.CLAIM_BC && gift.isClaiming) return;
      // Searched among all candidates, since an open one that is marked as shown can no longer be
      // `next`.
      const open = candidates.find(({ type }) => type === tooltip);
      if (open) analytics.trackEvent(open.closeEvent);
      if (tooltip === TooltipType.CLAIM_BC) {
        await gift.claim();
        // After a failed claim the stage still makes the gift due, and without this the tooltip
        // would soon open again.
        setGiftPutOff(true);
      }
      setTooltip(TooltipType.NONE);
    },
  };
}
