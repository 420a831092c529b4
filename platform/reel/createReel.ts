import { SETTLING_TIME } from '../paging/feel';

/** Fast at first, as the finger was. */
export const SETTLING = { duration: SETTLING_TIME, easing: 'cubic-bezier(0.333, 1, 0.667, 1)' };

/** The reel stands at `to`, or glides there. */
export interface Course {
  to: number;
  glide?: { from: number; clock: Animation };
}

export function createReel() {
  let course: Course = { to: 0 };
  let frame = 0;
  const views = new Set<(course: Course) => void>();
  const watchers = new Set<(position: number) => void>();

  function getPosition() {
    const { to, glide } = course;
    const progress = glide?.clock.effect?.getComputedTiming().progress ?? 1;
    return glide && progress < 1 ? glide.from + (to - glide.from) * progress : to;
  }

  function report() {
    const position = getPosition();
    if (position === course.to) course = { to: position };
    else frame = requestAnimationFrame(report);
    for (const watch of watchers) watch(position);
  }

  function take(next: Course) {
    cancelAnimationFrame(frame);
    course = next;
    for (const show of views) show(course);
    report();
  }

  return {
    getPosition,
    getTarget: () => course.to,
    holdAt: (position: number) => take({ to: position }),

    glideTo(to: number) {
      const from = getPosition();
      if (from === to || matchMedia('(prefers-reduced-motion: reduce)').matches) return take({ to });
      const clock = new Animation(new KeyframeEffect(null, null, SETTLING));
      clock.startTime = document.timeline.currentTime;
      take({ to, glide: { from, clock } });
    },

    /** Tells a view of the present course and of each new one. It plays a glide by itself. */
    drive(show: (course: Course) => void) {
      views.add(show);
      show(course);
      return () => void views.delete(show);
    },

    /** Tells of the position in each frame in which it has changed. */
    watch(watcher: (position: number) => void) {
      watchers.add(watcher);
      return () => void watchers.delete(watcher);
    },
  };
}
