import { PAGING_DIRECTION } from '../paging/feel';
import { SETTLING, type Course } from './createReel';
import type { GetPose, Pose } from './types';

const OFFSETS = [-2, -1, 0, 1, 2];
const REACH = 2;
/** The paused animation's milliseconds for one slot. */
const SLOT_TIME = 1000;

const withinReach = (offset: number) => Math.max(-REACH, Math.min(offset, REACH));

const toCss = ({ onward, down = 0, scale = 1, opacity = 1 }: Pose) => ({
  opacity,
  transform: `translate(${PAGING_DIRECTION * onward}px, ${down}px) scale(${scale})`,
});

/**
 * Moves an element by animations alone: a paused one that is wound to the position, and a running one over it for a
 * glide. For a transform set by script the browser would sort the page into layers anew, in every frame.
 */
export function createPoser(element: HTMLElement, getPose: GetPose) {
  function getKeyframes(from: number, to: number): Keyframe[] {
    const passed = OFFSETS.filter((offset) => (offset - from) * (offset - to) < 0);
    return [from, ...(from < to ? passed : passed.reverse()), to].map((offset) => ({
      ...toCss(getPose(withinReach(offset))),
      offset: Math.abs((offset - from) / (to - from)),
    }));
  }

  // An animation that is wound to its very end counts as over: this one has a slot to spare.
  const held = element.animate(getKeyframes(-REACH, REACH + 1), (2 * REACH + 1) * SLOT_TIME);
  held.pause();
  let heldAt: number | undefined;
  let gliding: Animation | undefined;

  return {
    show(slot: number, { to, glide }: Course) {
      gliding?.cancel();
      gliding = undefined;
      const offset = withinReach(slot - to);
      if (offset !== heldAt) held.currentTime = (offset + REACH) * SLOT_TIME;
      heldAt = offset;
      if (!glide || withinReach(slot - glide.from) === offset) return;
      gliding = element.animate(getKeyframes(slot - glide.from, slot - to), SETTLING);
      gliding.startTime = glide.clock.startTime;
    },
    stop() {
      held.cancel();
      gliding?.cancel();
    },
  };
}
