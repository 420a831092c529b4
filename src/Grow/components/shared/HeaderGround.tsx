import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { rem } from 'src/shared/design';
import { PAGE_GRADIENT } from './looks';

/** What the headers of the home, a category and a product stand on. */
export const HeaderGround = ({ style, ...props }: ViewProps) => (
  <LinearGradient colors={PAGE_GRADIENT} style={[styles.ground, style]} {...props} />
);

/** The widgets of a header, below its picture. */
export const HeaderWidgets = ({ children }: { children: ReactNode }) => (
  <View style={styles.widgets}>{children}</View>
);

const styles = StyleSheet.create({
  ground: { borderBottomLeftRadius: rem(16), borderBottomRightRadius: rem(16), overflow: 'hidden' },
  widgets: { gap: rem(16), paddingHorizontal: rem(16), paddingBottom: rem(16) },
});
