import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import type { Pose, SwitchingView as Switching } from './types';

const toCss = ({ opacity = 1, translateY = 0, scale = 1 }: Pose) => ({
  opacity: String(opacity),
  transform: `translateY(${translateY}px) scale(${scale})`,
});

export const SwitchingView: Switching = ({
  isOn,
  on = {},
  off = {},
  onTime,
  offTime = onTime,
  isGoneWhenOff,
  ...props
}) => {
  const view = useRef<View>(null);
  const glide = useRef<Animation>(undefined);
  const show = useRef<(isFlip: boolean) => void>(undefined);

  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const moves = JSON.stringify(toCss(on)) !== JSON.stringify(toCss(off));
    element.style.willChange = moves ? 'transform, opacity' : '';

    show.current = (isFlip) => {
      const [pose, other, duration] = isOn.get() ? [on, off, onTime] : [off, on, offTime];
      const wasGliding = glide.current?.playState === 'running';
      if (isFlip && moves) {
        // A glide that is not over yet turns round where it is.
        const { opacity, transform } = wasGliding ? getComputedStyle(element) : toCss(other);
        glide.current?.cancel();
        glide.current = element.animate([{ opacity, transform }, toCss(pose)], {
          duration,
          easing: 'ease-in-out',
        });
        if (isGoneWhenOff && !isOn.get()) glide.current.onfinish = () => show.current?.(false);
      }
      const isGone = isGoneWhenOff && !isOn.get() && glide.current?.playState !== 'running';
      Object.assign(element.style, toCss(pose), {
        pointerEvents: pose.opacity === 0 ? 'none' : '',
        visibility: isGone ? 'hidden' : '',
      });
    };
    show.current(false);
  });

  useAnimatedReaction(
    () => isOn.get(),
    (now, before) => now !== before && show.current?.(before !== null),
    [isOn],
  );

  return <View {...props} ref={view} />;
};
