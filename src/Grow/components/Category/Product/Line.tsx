import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { looks } from '../../shared/looks';
import { rem } from 'src/shared/design';

/** A row below the header of a product's card. */
export const Line = ({ children }: { children: ReactNode }) => (
  <View style={[looks.row, styles.line]}>{children}</View>
);

const styles = StyleSheet.create({ line: { paddingHorizontal: rem(16), paddingVertical: rem(12) } });
