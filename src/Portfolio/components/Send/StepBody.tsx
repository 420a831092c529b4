import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { rem } from 'src/shared/design';
import { KeyboardAvoidingScrollView } from 'src/shared/ui/KeyboardAvoidingScrollView';

/** What stands between the header and the bottom bar of a step. */
export const StepBody = ({ gap = 16, children }: { gap?: number; children: ReactNode }) => (
  <KeyboardAvoidingScrollView
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={[styles.content, { gap: rem(gap) }]}
  >
    {children}
  </KeyboardAvoidingScrollView>
);

const styles = StyleSheet.create({ content: { padding: rem(16), paddingTop: rem(20) } });
