import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import {
  clamp,
  useAnimatedStyle,
  useSharedValue,
  withDecay,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import Animated from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { useFrameSize } from 'platform/frame';
import { rem } from 'src/shared/design';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { heroScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { useIsLate } from '../../hooks/useIsLate';
import { getNftZoomShownState } from '../../store/nftGameSelectors';
import { nftGameActions } from '../../store/nftGameSlice';
import { SoftEdges } from '../SoftEdges';

const FIRST_SCALE = 1.5;
const [MIN_SCALE, MAX_SCALE] = [0.8, 8];

interface Props {
  uri: string;
  /** `width` and `height` only give the proportions of the picture. */
  width: number;
  height: number;
}

interface Size {
  width: number;
  height: number;
}

/** A picture as large as the frame allows. */
export function fitIntoFrame(picture: Size, frame: Size): Size {
  if (picture.width === picture.height) {
    const side = Math.min(frame.width, frame.height);
    return { width: side, height: side };
  }
  const scale = Math.min(frame.width / picture.width, frame.height / picture.height);
  return { width: picture.width * scale, height: picture.height * scale };
}

/** Shows a picture that fingers enlarge and move. */
export function ImageViewer({ uri, width, height }: Props) {
  const dispatch = useAppDispatch();
  const frame = useFrameSize();
  const size = fitIntoFrame({ width, height }, frame);
  const [isLoading, setLoading] = useState(true);
  const isLate = useIsLate(isLoading);
  const isHintDue = !useAppSelector(getNftZoomShownState) && !isLoading;
  const dismissHint = () => {
    if (isHintDue) dispatch(nftGameActions.setNftZoomHintShown());
  };
  const { gesture, moved, enlarged } = useZoom(size, frame, dismissHint);

  return (
    <GestureDetector gesture={gesture}>
      <View style={styles.area} testID={heroScreen.imageView}>
        <Animated.View style={moved}>
          <Animated.View style={[size, enlarged]}>
            <FastImage source={{ uri }} onLoadEnd={() => setLoading(false)} style={StyleSheet.absoluteFill} />
            <SoftEdges />
          </Animated.View>
        </Animated.View>
        {isLate && <Loading style={StyleSheet.absoluteFill} />}
        {isHintDue && <Animation source={lazyAnimations.pinchZoomHint} autoPlay loop style={styles.hint} />}
      </View>
    </GestureDetector>
  );
}

/** How far a picture of some length can be moved while it is enlarged. */
function getReach(length: number, scale: number, frameLength: number) {
  'worklet';
  return Math.max(0, (length * scale - frameLength) / 2);
}

function useZoom(size: Size, frame: Size, onZoom: () => void) {
  const scale = useSharedValue(FIRST_SCALE);
  const [x, y] = [useSharedValue(0), useSharedValue(0)];
  const start = useSharedValue({ scale: 1, x: 0, y: 0 });

  const rest = () => {
    'worklet';
    scale.set(withTiming(1));
    x.set(withTiming(0));
    y.set(withTiming(0));
  };
  const note = () => {
    'worklet';
    start.set({ scale: scale.get(), x: x.get(), y: y.get() });
  };

  const pinch = Gesture.Pinch()
    .onStart(() => {
      start.set({ ...start.get(), scale: scale.get() });
      scheduleOnRN(onZoom);
    })
    .onUpdate((event) => {
      const next = start.get().scale * event.scale;
      if (next > MIN_SCALE && next < MAX_SCALE) scale.set(next);
    })
    .onEnd(() => {
      if (scale.get() < 1) return rest();
      settle(x, getReach(size.width, scale.get(), frame.width));
      settle(y, getReach(size.height, scale.get(), frame.height));
    });

  const drag = Gesture.Pan()
    .onStart(note)
    .onUpdate(({ translationX, translationY }) => {
      const now = scale.get();
      if (now < 1) return;
      const [reachX, reachY] = [
        getReach(size.width, now, frame.width),
        getReach(size.height, now, frame.height),
      ];
      const [toX, toY] = [start.get().x + translationX, start.get().y + translationY];
      x.set(clamp(toX, -reachX, reachX));
      // At its own size it can be pulled, and comes back.
      y.set(now === 1 ? toY : clamp(toY, -reachY, reachY));
    })
    .onEnd(({ velocityX, velocityY }) => {
      const now = scale.get();
      if (now <= 1) return rest();
      const [reachX, reachY] = [
        getReach(size.width, now, frame.width),
        getReach(size.height, now, frame.height),
      ];
      x.set(withDecay({ velocity: velocityX, clamp: [-reachX, reachX] }));
      y.set(withDecay({ velocity: velocityY, clamp: [-reachY, reachY] }));
    });

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd((event) => {
      scheduleOnRN(onZoom);
      if (scale.get() > 1) return rest();
      const [reachX, reachY] = [
        getReach(size.width, MAX_SCALE, frame.width),
        getReach(size.height, MAX_SCALE, frame.height),
      ];
      scale.set(withTiming(MAX_SCALE));
      // What was tapped comes to the middle.
      x.set(withTiming(clamp((frame.width / 2 - event.x) * MAX_SCALE, -reachX, reachX)));
      y.set(withTiming(clamp((frame.height / 2 - event.absoluteY) * MAX_SCALE, -reachY, reachY)));
    });

  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }, { translateY: y.get() }] }));
  const enlarged = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return { gesture: Gesture.Race(Gesture.Simultaneous(pinch, drag), doubleTap), moved, enlarged };
}

/** Brings back what a smaller picture would leave out of reach. */
function settle(offset: SharedValue<number>, reach: number) {
  'worklet';
  offset.set(withTiming(clamp(offset.get(), -reach, reach)));
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  hint: {
    position: 'absolute',
    bottom: rem(80),
    width: rem(80),
    height: rem(80),
    opacity: 0.4,
    pointerEvents: 'none',
  },
});
