/*
 * Paints the sheet's ground as a gradient with rounded upper corners and a shadow. Its own box
 * style comes after the one it is given, and so wins.
 */
import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { rem } from 'src/shared/design';

/**
 * The fade over the sheet's text ends in the second colour and starts from the same colour at zero
 * opacity, written out as `rgba(14, 10, 28, 0)`. Change both together, or the fade will show
 * against the ground.
 */
export const SHEET_COLORS = ['#270A4D', '#0E0A1C'] as const;

export const BottomSheetBackground = ({ style }: Pick<BottomSheetBackgroundProps, 'style'>) => (
  <LinearGradient colors={SHEET_COLORS} style={[style, styles.box]} />
);

const styles = StyleSheet.create({
  box: {
    borderTopLeftRadius: rem(20),
    borderTopRightRadius: rem(20),
    overflow: 'hidden',
    boxShadow: '0 -6px 24px rgba(0, 0, 0, 0.4)',
  },
});
