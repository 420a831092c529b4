import { useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps, type ViewStyle } from 'react-native';
import { toElement } from '../toElement';
import { useKeyboardHeight } from './index';

/**
 * Keeps the line that is being typed above the keyboard, by so many points. The browser scrolls to it as far as the area
 * ends there.
 */
export function TypingScrollView({ distance, ...props }: ScrollViewProps & { distance: number }) {
  const place = useRef<View>(null);
  const keyboard = useKeyboardHeight();
  const [covered, setCovered] = useState(0);
  useLayoutEffect(() => {
    const below = window.innerHeight - toElement(place.current).getBoundingClientRect().bottom;
    setCovered(keyboard > 0 ? Math.max(0, keyboard - below) : 0);
  }, [keyboard]);
  return (
    <View ref={place} style={styles.place}>
      <ScrollView
        {...props}
        style={[props.style, { marginBottom: covered, scrollPaddingBottom: distance } as ViewStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { flex: 1 } });
