import { useEffect } from 'react';
import wheelPicture from 'assets/images/wheel/wheel.webp';
import pointerPicture from 'assets/images/wheel/wheel_pointer_idle.webp';
import { prefetch } from 'platform/picture/prefetch';
import { PlayCard, type PlaySectionType } from 'src/PlayHub/config';
import { trackGameCard } from 'src/PlayHub/gameCard';
import { afterStart } from 'src/shared/afterStart';
import { useAppDispatch } from 'src/shared/store/hooks';
import { spinEvent } from '../events';
import { wheelActions } from '../store';
import { getWheel } from '../store/wheelRequests';
import { useSpinTheWheel } from './useSpinTheWheel';

/** The sheet that a card opens would rise with prizes around nothing. */
const loadWheelAhead = () => {
  for (const picture of [wheelPicture, pointerPicture]) prefetch(picture).catch(() => undefined);
};

/** The wheel as its cards show it. */
export function useWheelCard(playHubSection?: PlaySectionType) {
  const dispatch = useAppDispatch();
  const wheel = useSpinTheWheel();
  const { section, hasClaimedReward, canMakeASpin, canShowTheCard } = wheel;
  useEffect(() => (canShowTheCard ? afterStart(loadWheelAhead) : undefined), [canShowTheCard]);

  return {
    ...wheel,
    hasPrize: section !== undefined && section.value > 0,
    /** Nothing is left to do today. */
    isLocked: hasClaimedReward || (section?.value === 0 && !canMakeASpin),
    spinsLeft: Math.max(0, wheel.maxSpins - wheel.spins),
    open() {
      trackGameCard(PlayCard.SpinTheWheel, playHubSection, spinEvent.CARD_CLICKED);
      dispatch(wheelActions.setShown(true));
    },
    reload: () => void dispatch(getWheel()),
  };
}
