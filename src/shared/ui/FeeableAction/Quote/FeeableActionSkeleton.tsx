import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, rem } from 'src/shared/design';

interface Props {
  isLoading: boolean;
  children: ReactNode;
}

/** Stands in the widget's place as long as there is no quote. */
export const FeeableActionSkeleton = ({ isLoading, children }: Props) =>
  isLoading ? <View aria-busy style={styles.placeholder} /> : children;

const styles = StyleSheet.create({
  placeholder: { height: rem(160), borderRadius: rem(16), backgroundColor: Colors.white5 },
});
