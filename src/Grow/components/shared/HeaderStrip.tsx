import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';
import { looks } from './looks';

/** A row of figures that hangs under a header. */
export const HeaderStrip = ({ children }: { children: ReactNode }) => (
  <LinearGradient colors={[Colors.white10, Colors.white5]} style={[looks.row, styles.strip]}>
    {children}
  </LinearGradient>
);

const styles = StyleSheet.create({
  strip: {
    marginHorizontal: rem(16),
    paddingHorizontal: rem(16),
    paddingVertical: rem(14),
    borderBottomLeftRadius: rem(16),
    borderBottomRightRadius: rem(16),
  },
});
