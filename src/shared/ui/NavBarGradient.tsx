import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { clamp, useAnimatedStyle, type DerivedValue } from 'react-native-reanimated';
import { LinearGradient } from 'platform/gradient';
import { OS } from 'platform/os';
import { Colors, rem } from 'src/shared/design';

const FULLY_SHOWN_AT = 192;

interface Props {
  /** How far the page below is scrolled. */
  offset: Pick<DerivedValue<number>, 'get'>;
  /** On Android the backdrop shows at all times. */
  canIgnoreOffset?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Holds a navigation bar over the top of a page, on a backdrop that comes as the page scrolls under it. */
export function NavBarGradient({ offset, canIgnoreOffset = false, style, children }: Props) {
  const isAlwaysShown = canIgnoreOffset && OS === 'android';
  const fading = useAnimatedStyle(() => ({
    opacity: isAlwaysShown ? 1 : clamp(offset.get() / FULLY_SHOWN_AT, 0, 1),
  }));
  return (
    <View style={[styles.bar, style]}>
      <Animated.View style={[StyleSheet.absoluteFill, fading]}>
        {OS === 'ios' ? (
          <BlurView tint="dark" intensity={64} style={StyleSheet.absoluteFill} />
        ) : (
          // Thins out only below the bar's own texts, or those of the page would show between them.
          <LinearGradient
            colors={[Colors.darkPurple, Colors.darkPurple80]}
            locations={[0.75, 1]}
            style={StyleSheet.absoluteFill}
          />
        )}
      </Animated.View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, width: '100%', zIndex: 1, paddingBottom: rem(16) },
});
