/*
 * Slides a gradient panel in from below when it mounts and out again when it unmounts. The lower
 * padding grows with the device's inset. The caller's `style` comes last, so it can override the
 * panel's own values, that padding included.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinearGradient } from 'platform/gradient';
import { rem } from 'src/shared/design';

/** What the questionnaire earns, in Roziv. */
export const DEMOGRAPHIC_DATA_REWARD = 0.5;

/** A panel along the lower edge of a topic's screens. */
export const BottomDrawer = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <Animated.View entering={SlideInDown} exiting={SlideOutDown} style={styles.shadow}>
    <LinearGradient
      colors={['rgb(39, 10, 77)', 'rgb(14, 10, 28)']}
      style={[styles.panel, { paddingBottom: useSafeAreaInsets().bottom + rem(16) }, style]}
    >
      {children}
    </LinearGradient>
  </Animated.View>
);

/**
 * Shared because the shadow and the panel are separate views: with different corners the shadow
 * would not follow the panel's outline.
 */
const corners = { borderTopLeftRadius: rem(20), borderTopRightRadius: rem(20) };

const styles = StyleSheet.create({
  shadow: { ...corners, boxShadow: '0 -8px 24px rgba(0, 0, 0, 0.35)' },
  panel: { ...corners, padding: rem(16) },
});
