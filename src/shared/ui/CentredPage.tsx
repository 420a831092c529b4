import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';

/** A column in the middle of the screen, which scrolls where the phone is too small for it. */
export function CentredPage({ children }: { children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  const padding = { paddingTop: top + rem(16), paddingBottom: bottom + rem(16) };
  return (
    <ScrollView bounces={false} contentContainerStyle={[styles.column, padding]}>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: rem(16) },
});
