/*
 * Folds its children by animating the height and opacity of a clipping box. They lie in an
 * absolute layer, which keeps its full height however little the box shows, and that measured
 * height is multiplied by a share from 0 to 1.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { clipped } from 'platform/clipping';

const DURATION = 250;

interface Props {
  expanded: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Unfolds to the height of its children. While it is folded they are out of everybody's reach. */
export function Collapsable({ expanded, style, children }: Props) {
  const height = useSharedValue(0);
  const share = useSharedValue(expanded ? 1 : 0);
  const [isLeaving, setLeaving] = useState(expanded);
  // Set during rendering, so that the children are mounted as soon as unfolding begins.
  if (expanded && !isLeaving) setLeaving(true);

  useEffect(() => {
    share.set(withTiming(expanded ? 1 : 0, { duration: DURATION }));
    if (expanded) return;
    // The children stay until the folding has ended. Unfolding sooner clears the timer, which
    // would otherwise remove them from an open box.
    const timer = setTimeout(() => setLeaving(false), DURATION);
    return () => clearTimeout(timer);
  }, [expanded, share]);
  // Children 200 high at a share of 0.5 give a box of 100.
  const folding = useAnimatedStyle(() => ({ height: height.get() * share.get(), opacity: share.get() }));

  return (
    <Animated.View style={[clipped, !expanded && styles.untouchable, style, folding]}>
      <View style={styles.content} onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}>
        {isLeaving && children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  content: { position: 'absolute', top: 0, start: 0, end: 0 },
});
