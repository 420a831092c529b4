import { toKeyframe } from '../pose';
import type { GetPose } from './types';

const REACH = 2;
/** An animation that is wound to its very end counts as over: this one stays in its last pose for a slot more. */
const OFFSETS = [-2, -1, 0, 1, 2, 2];
/** The animation's milliseconds for one slot. */
const SLOT_TIME = 1000;

/**
 * Poses an element by winding a paused animation, and stacks it by depth. For a transform or a z-index set by script
 * the browser would sort the page into layers anew.
 */
export function createWinder(element: HTMLElement, getPose: GetPose) {
  const keyframes = OFFSETS.map(getPose).map(({ zIndex = 0, ...pose }) => {
    const { opacity, transform } = toKeyframe(pose);
    // Never a depth of 0: a transform that comes to nothing, or leaves that, has the layers sorted as well.
    return { opacity, transform: `${transform} translateZ(${zIndex + 1}px)` };
  });
  const animation = element.animate(keyframes, (OFFSETS.length - 1) * SLOT_TIME);
  animation.pause();
  let woundTo: number | undefined;

  return {
    wind(offset: number) {
      const time = (Math.max(-REACH, Math.min(offset, REACH)) + REACH) * SLOT_TIME;
      if (time !== woundTo) animation.currentTime = woundTo = time;
    },
    stop: () => animation.cancel(),
  };
}
