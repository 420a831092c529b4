/*
 * Draws the sheet's backdrop, an image over a dark colour. The box's own styles come after the
 * ones passed in, so they win.
 */
import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { Colors, rem } from 'src/shared/design';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';

export const Background = ({ style }: Pick<BottomSheetBackgroundProps, 'style'>) => (
  <View style={[style, styles.box]}>
    <BackgroundImage resizeMode="stretch" />
  </View>
);

/**
 * Hiding the overflow rounds the image's top corners too; the shadow's offset of -8px casts it
 * upwards.
 */
const styles = StyleSheet.create({
  box: {
    borderTopLeftRadius: rem(20),
    borderTopRightRadius: rem(20),
    overflow: 'hidden',
    backgroundColor: Colors.darkPurple,
    boxShadow: '0 -8px 40px rgba(0, 0, 0, 0.5)',
  },
});
