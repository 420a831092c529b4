import { useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { noteMovement } from '../spareTime';
import { toElement } from '../toElement';
import type { Play, PlayedView as Played, PlayPose, UsePlay } from './types';

interface BrowserPlay extends Play {
  /** Returns what lets the element go. */
  take: (element: HTMLElement) => () => void;
}

/** Names only what changes: an opacity that might change has the view's content drawn apart first. */
function toKeyframe({ opacity, ...place }: PlayPose): Keyframe {
  const { translateX = 0, translateY = 0, rotate = 0, scale = 1 } = place;
  const transform = `translate(${translateX}px, ${translateY}px) rotate(${rotate}deg) scale(${scale})`;
  return { ...(opacity !== undefined && { opacity }), ...(Object.keys(place).length > 0 && { transform }) };
}

export const usePlay: UsePlay = (ownDuration, getPose, { isEndless, steps = 24 } = {}) => {
  const [play] = useState((): BrowserPlay => {
    const keyframes = Array.from({ length: steps + 1 }, (_, step) => toKeyframe(getPose(step / steps)));
    const animations = new Set<Animation>();
    return {
      take(element) {
        // The documents of unit tests can't animate.
        if (!element.animate) return () => undefined;
        // Otherwise a view that has come to rest enlarged has its content drawn apart first.
        if (keyframes[0]?.transform) element.style.willChange = 'transform';
        const animation = element.animate(keyframes, {
          duration: ownDuration,
          iterations: Infinity,
          fill: 'both',
        });
        if (!isEndless) animation.pause();
        animations.add(animation);
        return () => {
          animations.delete(animation);
          animation.cancel();
        };
      },
      start(to = 1, duration = ownDuration) {
        // The frame that hands them to the browser has no room for other work.
        noteMovement();
        for (const animation of animations) {
          animation.effect?.updateTiming({ iterations: to, duration: to && duration / to });
          animation.play();
        }
      },
    };
  });
  return play;
};

export const PlayedView: Played = ({ play, ...props }) => {
  const view = useRef<View>(null);
  useLayoutEffect(() => (play as BrowserPlay).take(toElement(view.current)), [play]);
  return <View {...props} ref={view} />;
};
