/*
 * Draws a sheet's background as a gradient with rounded top corners. Its last two colours are
 * equal, so the lower half stays even.
 */
import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { rem } from 'src/shared/design';

/** Dark violet that grows darkest from the sheet's middle down. */
export const BottomSheetBackgroundCooldown = ({ style }: Pick<BottomSheetBackgroundProps, 'style'>) => (
  <LinearGradient colors={['#1A1040', '#0A051C', '#0A051C']} style={[style, styles.box]} />
);

/**
 * These come after the sheet's own style and win where both set a property.
 */
const styles = StyleSheet.create({
  box: {
    borderTopLeftRadius: rem(20),
    borderTopRightRadius: rem(20),
    overflow: 'hidden',
    boxShadow: '0 -2px 20px rgba(0, 0, 0, 0.5)',
  },
});
