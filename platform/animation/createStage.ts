import type { Painter } from './createPainter';
import type { PlayClock, PlayState } from './playClock';

/** Shows on an element what the clock says: the frame while it runs, and the facts as data attributes. */
export function createStage(element: HTMLElement) {
  let painter: Painter | undefined;
  let clock: PlayClock | undefined;
  let request = 0;

  const draw = () => {
    if (!clock) return;
    const frame = clock.getFrame();
    element.dataset.frame = String(Math.floor(frame));
    painter?.show(frame);
  };
  const drawOn = () => {
    draw();
    request = requestAnimationFrame(drawOn);
  };

  return {
    follow(state: PlayState, next: PlayClock) {
      clock = next;
      element.dataset.state = state;
      cancelAnimationFrame(request);
      if (state === 'playing') drawOn();
      else draw();
    },
    setPainter(next: Painter | undefined) {
      painter?.remove();
      painter = next;
      draw();
    },
    close: () => cancelAnimationFrame(request),
  };
}

export type Stage = ReturnType<typeof createStage>;
