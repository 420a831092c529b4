import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { rem, TextStyles } from 'src/shared/design';
import { general } from 'src/shared/testIds';
import { toastCard } from './toastCard';

interface ToastViewProps {
  backgroundColor?: string;
  message?: ReactNode;
}

export const ToastView = ({ backgroundColor, message }: ToastViewProps) => (
  <View style={[toastCard.card, styles.card, { backgroundColor }]} testID={general.toastContainer}>
    <TextStyles.CalloutM style={styles.message}>{message}</TextStyles.CalloutM>
  </View>
);

const styles = StyleSheet.create({
  card: { justifyContent: 'center', paddingVertical: rem(12), paddingHorizontal: rem(16) },
  message: { textAlign: 'center' },
});
