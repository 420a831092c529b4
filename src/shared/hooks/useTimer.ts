import { useEffect, useState } from 'react';
import { createSpareTask } from 'platform/spareTime/createSpareTask';

/**
 * The whole seconds left of a countdown from `seconds` to exactly 0. It goes by the clock, so time in the background
 * counts. A new start value starts it again.
 */
export function useTimer(seconds: number): number {
  const start = seconds > 0 ? Math.ceil(seconds) : 0;
  const [count, setCount] = useState({ start, left: start });
  if (count.start !== start) setCount({ start, left: start });

  useEffect(() => {
    if (start === 0) return;
    const end = Date.now() + start * 1000;
    const show = () => setCount({ start, left: Math.max(0, Math.ceil((end - Date.now()) / 1000)) });
    const showing = createSpareTask(show);
    const tick = () => {
      const rest = end - Date.now();
      // The seconds on the way may wait for a scroll; the end may not.
      if (rest <= 0) return show();
      showing.plan();
      timer = setTimeout(tick, rest % 1000 || 1000);
    };
    let timer = setTimeout(tick, 1000);
    return () => {
      clearTimeout(timer);
      showing.callOff();
    };
  }, [start]);

  return count.start === start ? count.left : start;
}
