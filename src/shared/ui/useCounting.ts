import { useEffect, useRef, useState } from 'react';
import { triggerHaptic } from 'platform/haptics';
import { BN, type DecimalValue } from 'src/utils/decimal';
import { sleep } from 'src/utils/sleep';
import { isWeakDevice } from './isWeakDevice';

const STEPS = 20;
const STEP_TIME = 20;
/** The label has grown before the count begins, and stays grown for as long after it. */
const PAUSE = 1000;
const SMALLEST_COUNTED_CHANGE = 0.01;
const SAME_TARGET = 0.000001;

interface Options {
  value: DecimalValue;
  skipAnimation: boolean;
  delay: number;
  onStart?: () => void;
  onFinish?: () => void;
  onGrow: () => void;
  onShrink: () => void;
  /** Shows a step of the count in place of the drawn amount, if that needs no new drawing. */
  writeStep: (step: BN) => boolean;
}

/** The amount to draw while it counts from one value to the next. */
export function useCounting(options: Options): BN {
  const value = new BN(options.value);
  const text = value.toString();
  const [shown, setShown] = useState(value);
  const latest = useRef({ ...options, value, shown, isGone: false });
  /** The value to which the newest count goes. Older counts see that it isn't theirs, and end. */
  const target = useRef<BN | undefined>(undefined);
  // Set while drawing, so that a label that ticks is not drawn twice for it.
  if (options.skipAnimation && shown.toString() !== text) setShown(value);

  useEffect(() => {
    Object.assign(latest.current, options, { value });
  });

  useEffect(() => {
    latest.current.isGone = false;
    const current = latest.current;
    return () => {
      current.isGone = true;
    };
  }, []);

  useEffect(() => {
    const state = latest.current;
    const show = (amount: BN) => {
      state.shown = amount;
      setShown(amount);
    };

    const count = async (from: BN, to: BN) => {
      const isNewest = () => target.current === to;
      const isWeak = isWeakDevice();
      const steps = isWeak ? 1 : STEPS;
      const stride = to.minus(from).div(steps);
      state.onStart?.();
      if (!isWeak) {
        await sleep(state.delay);
        if (isNewest()) state.onGrow();
        await sleep(PAUSE);
      }
      for (let step = 1; step <= steps && isNewest(); step++) {
        state.shown = from.plus(stride.times(step));
        if (!state.writeStep(state.shown)) setShown(state.shown);
        if (!state.isGone) triggerHaptic('effectTick');
        await sleep(STEP_TIME);
      }
      if (!isWeak) await sleep(PAUSE);
      if (isNewest()) {
        show(state.value);
        target.current = undefined;
      }
      if (!target.current) state.onShrink();
      state.onFinish?.();
    };

    const to = new BN(text);
    if (target.current?.minus(to).abs().lt(SAME_TARGET)) return;
    const from = state.shown;
    if (state.skipAnimation || !to.minus(from).abs().gte(SMALLEST_COUNTED_CHANGE)) {
      // A count that is cut off leaves a step standing, whatever was drawn last.
      if (target.current || (!state.skipAnimation && !to.eq(from))) show(to);
      else state.shown = to;
      target.current = undefined;
      return;
    }
    target.current = to;
    void count(from, to);
  }, [text]);

  return shown;
}
