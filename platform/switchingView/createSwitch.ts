import { toKeyframe } from '../pose';
import { inSpareTime } from '../spareTime';
import type { SwitchingViewProps } from './types';

type Looks = Required<Pick<SwitchingViewProps, 'on' | 'off' | 'onTime' | 'offTime' | 'isGoneWhenOff'>>;

/** What has no opacity at all the browser would paint only in the frame in which it appears. */
const UNSEEN = 0.001;

/**
 * Switches an element in mid-scroll, where a frame has room for little: a flip only turns round an animation that is
 * there already. Who gets the touches changes the style of all that is in the element, and waits for the scroll's end.
 */
export function createSwitch(element: HTMLElement, isOn: boolean, looks: Looks) {
  const { on, off, onTime, offTime, isGoneWhenOff } = looks;
  const poses = [off, on].map(toKeyframe).map((pose) => ({ ...pose, opacity: pose.opacity || UNSEEN }));
  const moves = JSON.stringify(poses[0]) !== JSON.stringify(poses[1]);
  const glide = new Animation(
    new KeyframeEffect(element, poses, { duration: onTime, easing: 'ease-in-out', fill: 'both' }),
  );
  const getRate = () => (isOn ? 1 : -onTime / offTime);
  let start: ReturnType<typeof setTimeout> | undefined;
  let callOff: (() => void) | undefined;

  function settle() {
    stopWaiting();
    element.style.pointerEvents = (isOn ? on : off).opacity === 0 ? 'none' : '';
    element.inert = isGoneWhenOff && !isOn;
    element.ariaHidden = element.inert ? 'true' : null;
  }

  function stopWaiting() {
    callOff?.();
    removeEventListener('pointerup', settle, true);
  }

  function flip(now: boolean) {
    if (now === isOn) return;
    isOn = now;
    if (!moves) return;
    // The glide starts after the frame that has brought the flip.
    clearTimeout(start);
    start = setTimeout(() => (glide.playbackRate = getRate()));
    stopWaiting();
    callOff = inSpareTime(settle);
    // A tap can't wait. Its click looks for its target after this.
    addEventListener('pointerup', settle, true);
  }

  element.style.willChange = moves ? 'transform, opacity' : '';
  glide.playbackRate = getRate();
  glide.finish();
  settle();

  return {
    flip,
    stop() {
      clearTimeout(start);
      stopWaiting();
      glide.cancel();
    },
  };
}
