import { useCallback } from 'react';
import { usePlay } from 'platform/play';
import { easeOut } from './easeOut';
import { fadingIn } from './lights';

/** Small enough to lie within the pack. */
const START_SCALE = 0.62;
const ZOOM_TIME = 2600;

function leaping(progress: number) {
  'worklet';
  return { scale: START_SCALE + 0.32 * easeOut(progress * 4) + 0.06 * progress };
}

function swaying(progress: number) {
  'worklet';
  return { rotate: -5 * Math.sin(progress * 3 * Math.PI) * (1 - progress) };
}

function swelling(progress: number) {
  'worklet';
  return { scale: 1 + 0.16 * Math.sin(progress * Math.PI) };
}

/** The booster leaps out of its pack, then sways in the light as it drifts closer. Its glow doesn't sway. */
export function useFadeAndZoomAnimation() {
  const fade = usePlay(150, fadingIn, { steps: 1 });
  const zoom = usePlay(ZOOM_TIME, leaping, { steps: 32 });
  const sway = usePlay(ZOOM_TIME, swaying);
  const swell = usePlay(400, swelling);
  const triggerZoomIn = useCallback(() => {
    zoom.start();
    sway.start();
  }, [zoom, sway]);
  return {
    style: [swell, zoom, fade],
    swayStyle: sway,
    triggerFadeIn: fade.start,
    triggerZoomIn,
    triggerZoomInOut: swell.start,
  };
}
