import { useAnimatedStyle } from 'react-native-reanimated';
import { easeOut, useProgress } from './useProgress';

/** Small enough to lie within the pack. */
const START_SCALE = 0.62;

/** The booster leaps out of its pack, then sways in the light as it drifts closer. */
export function useFadeAndZoomAnimation() {
  const [fade, triggerFadeIn] = useProgress(150);
  const [zoom, triggerZoomIn] = useProgress(2600);
  const [swell, triggerZoomInOut] = useProgress(400);
  const style = useAnimatedStyle(() => {
    const leap = 0.32 * easeOut(zoom.get() * 4) + 0.06 * zoom.get();
    const sway = Math.sin(zoom.get() * 3 * Math.PI) * (1 - zoom.get());
    return {
      opacity: fade.get(),
      transform: [
        { scale: START_SCALE + leap + 0.16 * Math.sin(swell.get() * Math.PI) },
        { rotate: `${sway * -5}deg` },
      ],
    };
  });
  return { style, triggerFadeIn, triggerZoomIn, triggerZoomInOut };
}
