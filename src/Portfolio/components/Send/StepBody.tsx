import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { rem } from 'src/shared/design';

/** What stands between the header and the bottom bar of a step. Its controls take taps while the keyboard is up. */
export const StepBody = ({ gap = 16, children }: { gap?: number; children: ReactNode }) => (
  <ScrollView
    bounces={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={[styles.content, { gap: rem(gap) }]}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({ content: { flexGrow: 1, padding: rem(16), paddingTop: rem(20) } });
