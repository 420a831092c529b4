/*
 * Lays out a ticked badge beside a text that the caller supplies.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Icon, IconSize, IconType, TextStyles, rem } from 'src/shared/design';

/** Says behind a green tick what has lowered the fee. */
export const Applied = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    <LinearGradient colors={['#65A696', '#91E6BC']} style={styles.badge}>
      <Icon type={IconType.TICK} size={IconSize.SMALL} />
    </LinearGradient>
    <TextStyles.BodyS style={styles.text}>{children}</TextStyles.BodyS>
  </View>
);

/**
 * Both the row and the text may shrink, so a long text wraps instead of pushing past the edge. The
 * badge's radius is half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(8), flexShrink: 1 },
  badge: {
    width: rem(24),
    height: rem(24),
    borderRadius: rem(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { flexShrink: 1 },
});
