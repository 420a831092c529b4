/*
 * Lays out a bottom panel with an optional centred title above its children, and animates it with
 * `entrance()`.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { entrance } from 'src/shared/ui/motion';
import { rem, TextStyles } from 'src/shared/design';
import { CommonBottomSheetBackground } from '../Security/CommonBottomSheetBackground';

/** The panel at the bottom edge of a screen. */
export function Drawer({ title, children }: { title?: ReactNode; children: ReactNode }) {
  // The inset is added to the usual padding, so an inset of 34 gives 34 + `rem(16)` and the
  // content stays above the system's bottom area.
  const { bottom } = useSafeAreaInsets();
  // The background is the first child so that it is painted behind the rest.
  return (
    <Animated.View style={[styles.drawer, { paddingBottom: bottom + rem(16) }, entrance()]}>
      <CommonBottomSheetBackground style={StyleSheet.absoluteFill} />
      {title ? <TextStyles.CalloutL style={styles.title}>{title}</TextStyles.CalloutL> : null}
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  drawer: { gap: rem(16), padding: rem(16) },
  title: { textAlign: 'center' },
});
