/*
 * Keeps a position outside React and tells its watchers of each change. A glide runs through
 * holdAt frame by frame, so whatever calls holdAt or glideTo meanwhile takes over from it.
 */
import { SETTLING } from '../paging/feel';
import { noteMovement } from '../spareTime';

export function createReel() {
  let position = 0;
  let frame = 0;
  const watchers = new Set<(position: number) => void>();

  function holdAt(next: number) {
    cancelAnimationFrame(frame);
    if (next === position) return;
    position = next;
    noteMovement();
    for (const watcher of watchers) watcher(position);
  }

  function glideTo(to: number) {
    // Even without a way to go this calls holdAt, which ends a glide still under way.
    if (to === position || matchMedia('(prefers-reduced-motion: reduce)').matches) return holdAt(to);
    const [from, since] = [position, performance.now()];
    const step = (now: number) => {
      // A frame's timestamp can lie before the moment the glide was asked for, hence the floor of
      // 0.
      const share = Math.max(0, now - since) / SETTLING.duration;
      if (share >= 1) return holdAt(to);
      holdAt(from + (to - from) * SETTLING.easing(share));
      // Only after holdAt, which cancels the frame it finds.
      frame = requestAnimationFrame(step);
    };
    cancelAnimationFrame(frame);
    frame = requestAnimationFrame(step);
  }

  /** Tells of the position now, and whenever it changes. */
  function watch(watcher: (position: number) => void) {
    watchers.add(watcher);
    watcher(position);
    return () => void watchers.delete(watcher);
  }

  return { getPosition: () => position, holdAt, glideTo, watch };
}
