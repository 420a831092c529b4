import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';

/** Takes the room that a `KeyboardAvoidingView` leaves. Its controls take taps while the keyboard is up. */
export const KeyboardAvoidingScrollView = ({ contentContainerStyle, ...props }: ScrollViewProps) => (
  <ScrollView
    bounces={false}
    keyboardShouldPersistTaps="always"
    {...props}
    contentContainerStyle={[styles.content, contentContainerStyle]}
  />
);

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
