/*
 * Gives a scroll view in the browser a pull to refresh. watchPulls reports the finger's distance,
 * which moves the shared value `way`, and the disc's place, opacity and turn all derive from that.
 * While `refreshing` is set, pulls are ignored and the disc rests at 1. A release only asks for a
 * refresh; the parent answers through `refreshing`.
 */
import { cloneElement, useEffect, useEffectEvent, useRef, type ReactElement } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type RefreshControlProps,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { toElement } from '../toElement';
import { watchPulls } from './watchPulls';

/** A pull of this length refreshes. */
const FULL_PULL = 90;
const SIZE = 40;
/** Where the indicator waits, from the top. */
const REST = 16;

/** What places a view in its parent, as opposed to what it does within. */
const PLACING =
  /^(margin|flex$|flex(Grow|Shrink|Basis)|alignSelf|position|inset|zIndex|(top|bottom|left|right|start|end)$)|^(min|max)?(width|height)$/i;

/**
 * Sorts a flattened style by key: of flex, marginTop and padding, the first two go to the frame
 * outside and padding to the scroll view within.
 */
function splitStyle(style: RefreshControlProps['style']): [outer: ViewStyle, inner: ViewStyle] {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  const pick = (isPlacing: boolean) =>
    Object.fromEntries(entries.filter(([key]) => PLACING.test(key) === isPlacing));
  return [pick(true), pick(false)];
}

/** A scroll view wraps itself in its refresh control, and hands it its style. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor,
  progressBackgroundColor,
  progressViewOffset = 0,
  style,
  testID,
  children,
}: RefreshControlProps) {
  const frame = useRef<View>(null);
  /** 0 is out of sight, 1 the place of rest. */
  const way = useSharedValue(0);

  // Up to a full pull the disc follows evenly, then ever more slowly towards 1.5: a pull of 180
  // has a share of 2 and gives 1.25. Being an effect event, it sees the latest `refreshing`
  // without the listeners being attached anew.
  const pull = useEffectEvent((distance: number) => {
    const share = distance / FULL_PULL;
    if (!refreshing) way.set(share <= 1 ? share : 1.5 - 0.5 / share);
  });
  const release = useEffectEvent((distance: number) => {
    if (refreshing) return;
    // The disc sets off for 0 in any case. If onRefresh leads to `refreshing`, the effect below
    // turns it round to 1. A pull that was called off comes with 0 and so never refreshes.
    way.set(withTiming(0));
    if (distance >= FULL_PULL) onRefresh?.();
  });
  useEffect(() => {
    if (!enabled) return;
    return watchPulls(toElement(frame.current), {
      onPull: (distance) => pull(distance),
      onRelease: (distance) => release(distance),
    });
  }, [enabled]);
  useEffect(() => way.set(withTiming(refreshing ? 1 : 0)), [refreshing, way]);

  // At 0 the disc lies at -40, just above the lane, which cuts it off; at 1 it lies at 16. It is
  // fully opaque from two thirds of the way.
  const pulled = useAnimatedStyle(() => ({
    opacity: Math.min(1, way.get() * 1.5),
    transform: [{ translateY: (SIZE + REST) * way.get() - SIZE }, { rotate: `${way.get() * 270}deg` }],
  }));

  const [outer, inner] = splitStyle(style);
  // The scroll view has to stay the first child: watchPulls takes the frame's first element for
  // the one that scrolls.
  return (
    <View ref={frame} style={outer} testID={testID}>
      {cloneElement(children as ReactElement<ViewProps>, { style: [inner, styles.scrollView] })}
      <View aria-hidden={!refreshing} style={[styles.lane, { top: progressViewOffset }]}>
        <Animated.View style={[styles.disc, { backgroundColor: progressBackgroundColor }, pulled]}>
          <ActivityIndicator animating={refreshing} hidesWhenStopped={false} color={tintColor} size={22} />
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  scrollView: { flexGrow: 1, flexShrink: 1 },
  lane: {
    position: 'absolute',
    width: '100%',
    height: 3 * SIZE,
    maxHeight: '100%',
    alignItems: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  disc: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    justifyContent: 'center',
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.45)',
  },
});
