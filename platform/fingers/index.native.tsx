import { useRef } from 'react';
import { View, type GestureResponderEvent } from 'react-native';
import type { FingerArea as Area } from './types';

export const FingerArea: Area = ({ onFinger, ...props }) => {
  /** Touches have a clock of their own. The one that was heard of soonest tells how far it is off. */
  const offset = useRef(Infinity);
  const touches = {
    onTouchStart({ nativeEvent: { changedTouches } }: GestureResponderEvent) {
      for (const { pageX, timestamp } of changedTouches) {
        offset.current = Math.min(offset.current, performance.now() - timestamp);
        onFinger({ x: pageX, moment: timestamp + offset.current });
      }
    },
  };
  return <View {...props} {...touches} />;
};
