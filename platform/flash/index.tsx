import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { toElement } from '../toElement';
import type { FlashingView as Flashing } from './types';

export const FlashingView: Flashing = ({ flash, isHidden, style, ...props }) => {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    if (!flash) return;
    const duration = flash.hold + flash.fade;
    const held = {
      opacity: 1,
      offset: flash.hold / (duration || 1),
      easing: 'cubic-bezier(0.45, 0, 0.55, 1)',
    };
    // The documents of unit tests can't animate.
    const animation = toElement(view.current).animate?.([{ opacity: 1 }, held, { opacity: 0 }], {
      duration,
      fill: 'forwards',
    });
    return () => animation?.cancel();
  }, [flash]);
  return <View {...props} ref={view} style={[style, isHidden && hidden]} />;
};

/** Nobody sees that much. With none at all the browser would draw the view's pictures only when the flash comes. */
const hidden = { opacity: 0.002 };
