/*
 * Draws the icon for a slice that covers several tokens: a white badge with their number in front
 * of a translucent disc.
 */
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, cfs, rem } from 'src/shared/design';

const DISC = ['rgba(255, 255, 255, 0.1)', 'rgba(255, 255, 255, 0.6)'] as const;

/** How many tokens a slice stands for. */
export const BatchIcon = ({ count }: { count: number }) => (
  <View style={styles.box}>
    <LinearGradient colors={DISC} style={styles.disc} />
    <View style={styles.badge}>
      <TextStyles.CalloutM allowFontScaling={false} style={styles.count}>
        {count}
      </TextStyles.CalloutM>
    </View>
  </View>
);

/**
 * The badge of rem(20) sits at the bottom of the rem(24) box and the disc of rem(16) at its top
 * right, so they overlap; the badge is rendered later and covers the disc. The number ignores font
 * scaling because the badge can't grow.
 */
const styles = StyleSheet.create({
  box: { width: rem(24), height: rem(24), justifyContent: 'flex-end' },
  disc: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: rem(16),
    height: rem(16),
    borderRadius: rem(8),
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(20),
    height: rem(20),
    borderRadius: rem(10),
    backgroundColor: Colors.white,
  },
  count: { fontSize: cfs(11), lineHeight: cfs(14), color: Colors.darkPurple },
});
