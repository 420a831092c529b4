/** What is left out is as the layout has it. */
export interface Pose {
  opacity?: number;
  translateX?: number;
  translateY?: number;
  scale?: number;
}

/** The pose as the browser sides of modules take it. */
export const toKeyframe = ({ opacity = 1, translateX = 0, translateY = 0, scale = 1 }: Pose) => ({
  opacity,
  transform: `translate(${translateX}px, ${translateY}px) scale(${scale})`,
});

/** The pose as the phone sides take it. */
export function toStyle({ opacity = 1, translateX = 0, translateY = 0, scale = 1 }: Pose) {
  'worklet';
  return { opacity, transform: [{ translateX }, { translateY }, { scale }] };
}

/** The style at a share of the way from one pose to the other. */
export function mixPoses(from: Pose, to: Pose, share: number) {
  'worklet';
  const mix = (start: number, end: number) => start + (end - start) * share;
  return toStyle({
    opacity: mix(from.opacity ?? 1, to.opacity ?? 1),
    translateX: mix(from.translateX ?? 0, to.translateX ?? 0),
    translateY: mix(from.translateY ?? 0, to.translateY ?? 0),
    scale: mix(from.scale ?? 1, to.scale ?? 1),
  });
}
