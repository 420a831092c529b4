import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OS } from 'platform/os';
import { Colors } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';

/** The white ground of the widget. On Android the page keeps its height and scrolls above the keyboard. */
export function Body({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const [{ height }, onLayout] = useOnLayout();
  return (
    <View onLayout={onLayout} style={[styles.body, { paddingBottom: bottom }]}>
      {OS === 'android' ? (
        <>
          <ScrollView keyboardShouldPersistTaps="always" contentContainerStyle={styles.content}>
            <View style={{ height: Math.max(0, height - bottom) }}>{children}</View>
          </ScrollView>
          <KeyboardAvoidingView />
        </>
      ) : (
        children
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1 },
});
