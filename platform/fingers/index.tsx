import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { toElement } from '../toElement';
import type { FingerArea as Area } from './types';

const keepFromBrowser = (event: Event) => {
  if (event.cancelable) event.preventDefault();
};

export const FingerArea: Area = ({ onFinger, ...props }) => {
  const view = useRef<View>(null);
  useEffect(() => {
    const element = toElement(view.current);
    const listening = new AbortController();
    const options = { signal: listening.signal, passive: false };
    const onDown = (event: PointerEvent) => {
      if (event.button !== 0) return;
      const { left } = document.documentElement.getBoundingClientRect();
      onFinger({ x: event.clientX - left, moment: event.timeStamp });
    };
    element.style.touchAction = 'none';
    element.addEventListener('pointerdown', onDown, options);
    // Some browsers don't know `touch-action`, and all select text under a long press.
    for (const type of ['touchstart', 'contextmenu', 'selectstart'])
      element.addEventListener(type, keepFromBrowser, options);
    return () => listening.abort();
  }, [onFinger]);
  return <View {...props} ref={view} />;
};
