export type PlayState = 'paused' | 'playing' | 'finished';

export interface Span {
  /** First frame, the frame after the last one, and frames per second. */
  ip: number;
  op: number;
  fr: number;
}

interface Options extends Span {
  loop: boolean;
  onFinish: () => void;
  onChange: (state: PlayState) => void;
}

// A single play rests just before its out-point: at the out-point itself nothing is drawn.
const LAST_MOMENT = 0.01;

/**
 * Tells which frame a play has reached. It counts wall time and not drawn frames, so that a play ends
 * on time in a hidden tab, with its pictures missing or with nothing drawn at all.
 */
export function createPlayClock({ ip, op, fr, loop, onFinish, onChange }: Options) {
  let state: PlayState = 'paused';
  let from = ip;
  let to = op;
  let played = 0;
  let resumedAt = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const getPlayed = () =>
    state === 'playing' ? played + ((performance.now() - resumedAt) / 1000) * fr : played;

  const change = (next: PlayState) => {
    played = getPlayed();
    clearTimeout(timer);
    state = next;
    resumedAt = performance.now();
    if (next === 'playing' && !loop) timer = setTimeout(finish, ((to - from - played) / fr) * 1000);
    onChange(next);
  };

  const finish = () => {
    change('finished');
    onFinish();
  };

  const getFrame = () => {
    const length = to - from;
    const passed = getPlayed();
    if (loop && length > 0) return from + (passed % length);
    return Math.max(from, Math.min(from + passed, to - LAST_MOMENT));
  };

  const restart = (next: PlayState, first: number, end: number) => {
    state = 'paused';
    played = 0;
    from = first;
    to = end;
    change(next);
  };

  return {
    getFrame,
    getSpan: () => ({ from, to }),
    play: (first = ip, end = op) => restart('playing', first, end),
    pause: () => {
      if (state === 'playing') change('paused');
    },
    resume: () => {
      if (state === 'paused') change('playing');
    },
    reset: (frame = ip) => restart('paused', frame, op),
    /** For a view that goes away: nothing is reported any more. */
    stop: () => clearTimeout(timer),
  };
}

export type PlayClock = ReturnType<typeof createPlayClock>;
