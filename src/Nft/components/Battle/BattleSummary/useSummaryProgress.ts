import { useEffect } from 'react';
import { Easing, useSharedValue, withDelay, withSequence, withTiming } from 'react-native-reanimated';

const COUNTING = { delay: 600, duration: 2500, easing: Easing.inOut(Easing.cubic) };
const REVEAL = { delay: 3600, duration: 500 };
const MESSAGE = { rest: 2000, easing: Easing.inOut(Easing.cubic) };

/** Who has more points fills a bar. */
const getShares = (own: number, rival: number): [own: number, rival: number] => {
  const most = Math.max(own, rival);
  return most === 0 ? [1, 1] : [own / most, rival / most];
};

/** The summary's timing: the points are counted, then all is revealed, and the message gives way to the prize. */
export function useSummaryProgress(own: number, rival: number) {
  const [userFill, opponentFill, countdown] = [useSharedValue(0), useSharedValue(0), useSharedValue(0)];
  const [reveal, message] = [useSharedValue(0), useSharedValue(0)];

  useEffect(() => {
    const [ownShare, rivalShare] = getShares(own, rival);
    const count = (end: number) => withDelay(COUNTING.delay, withTiming(end, COUNTING));
    userFill.set(count(ownShare));
    opponentFill.set(count(rivalShare));
    countdown.set(count(1));
    reveal.set(
      withDelay(REVEAL.delay, withTiming(1, { duration: REVEAL.duration, easing: Easing.out(Easing.cubic) })),
    );
    const step = { duration: REVEAL.duration, easing: MESSAGE.easing };
    message.set(
      withDelay(
        REVEAL.delay,
        withSequence(withTiming(0.5, step), withDelay(MESSAGE.rest, withTiming(1, step))),
      ),
    );
    // The way out doesn't depend on frames being drawn.
    const timer = setTimeout(() => reveal.set(1), REVEAL.delay + 2 * REVEAL.duration);
    return () => clearTimeout(timer);
  }, [countdown, message, opponentFill, own, reveal, rival, userFill]);

  return { userFill, opponentFill, countdown, reveal, message };
}
