/*
 * Paints the background of a bottom sheet in layers: a gradient at the bottom, the children over
 * it, and a thin rim on top. It is purely visual and lets touches through.
 */
import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';

/**
 * Where the rim's gradient starts, at the middle of the top edge; it ends at 0.03 of the height,
 * so on a sheet 600 high the line has faded out after 18.
 */
const TOP = { x: 0.5, y: 0 };

/** Violet at the top, with a faint rim. Children lie on it, within its corners. */
export const CommonBottomSheetBackground = ({
  style,
  children,
}: Pick<BottomSheetBackgroundProps, 'style'> & { children?: ReactNode }) => (
  <View style={[style, styles.box]}>
    <LinearGradient
      colors={['rgba(39, 10, 77, 1)', 'rgba(14, 10, 28, 1)']}
      locations={[0, 0.25]}
      style={StyleSheet.absoluteFill}
    />
    {children}
    <GradientBorderedView
      colors={[Colors.white10, 'transparent']}
      startPoint={TOP}
      endPoint={{ x: 0.5, y: 0.03 }}
      borderTopStartRadius={16}
      borderTopEndRadius={16}
      style={styles.rim}
    />
  </View>
);

/**
 * The box comes after the sheet's own style and so wins where both set the same property. Clipping
 * is what keeps the gradient and children within the rounded top corners. The rim draws its
 * corners itself, so its radius of 16 has to change along with the ones here.
 */
const styles = StyleSheet.create({
  box: {
    borderTopLeftRadius: rem(16),
    borderTopRightRadius: rem(16),
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  rim: { ...StyleSheet.absoluteFill, borderWidth: 1 },
});
