import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';
import { useFrameSize } from 'platform/frame';
import { locales } from 'platform/locales';

const PUSH_TIME = 350;
/** A busy phone begins the push late. */
const SLACK = 150;

interface Props {
  /** Which of them shows. */
  index: number;
  children: ReactNode[];
}

/** Pages side by side, as wide as the screen. The one that comes pushes the other away, and only then is that gone. */
export function PushingPages({ index, children }: Props) {
  const { width } = useFrameSize();
  const [leaving, setLeaving] = useState(index);
  useEffect(() => {
    const timer = setTimeout(() => setLeaving(index), PUSH_TIME + SLACK);
    return () => clearTimeout(timer);
  }, [index]);

  const translateX = (locales.isRTL() ? index : -index) * width;
  return (
    <Animated.View
      style={[styles.row, pushing, { width: children.length * width, transform: [{ translateX }] }]}
    >
      {children.map((page, place) => (
        <View key={place} style={{ width }}>
          {(place === index || place === leaving) && page}
        </View>
      ))}
    </Animated.View>
  );
}

const pushing: CSSStyle<ViewStyle> = {
  transitionProperty: 'transform',
  transitionDuration: PUSH_TIME,
  transitionTimingFunction: 'ease-out',
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
});
