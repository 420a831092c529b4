/*
 * Poses a view by a shared value and reports vertical drags, both through animated styles and
 * gestures instead of renders.
 */
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle } from 'react-native-reanimated';
import { mixPoses } from '../pose';
import type * as Types from './types';

export const FoldingView: Types.FoldingView = ({ openness, folded = {}, open = {}, style, ...props }) => {
  // The value may overshoot, as a spring's does: 1.2 still gives the open pose, and -0.1 the
  // folded one.
  const posed = useAnimatedStyle(() => mixPoses(folded, open, clamp(openness.get(), 0, 1)));
  return <Animated.View {...props} style={[style, posed]} />;
};

export const DragArea: Types.DragArea = ({ onMove, onEnd, ...props }) => {
  const drag = Gesture.Pan()
    .onUpdate(({ translationY }) => onMove(translationY))
    .onEnd(() => onEnd());
  return (
    <GestureDetector gesture={drag}>
      <View {...props} />
    </GestureDetector>
  );
};
