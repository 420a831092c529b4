/*
 * Makes the grounds of bottom sheets: a stretched, blurred picture clipped to the sheet's rounded
 * top corners. One factory serves both variants, which differ in the picture alone.
 */
import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { Colors, rem } from 'src/shared/design';
import { BackgroundImage, SuccessBackgroundImage } from 'src/shared/ui/Background/BackgroundImages';

/**
 * Runs while the module loads, before `styles` below is set. That works because `styles` is read
 * only when the returned component renders.
 */
const createBackground =
  (Picture: typeof BackgroundImage) =>
  ({ style }: Pick<BottomSheetBackgroundProps, 'style'>) => (
    <View style={[style, styles.box]}>
      <Picture resizeMode="stretch" blurRadius={10} style={styles.picture} />
    </View>
  );

/** The app's own ground, blurred, behind a sheet. @shared */
export const BottomSheetBackground = createBackground(BackgroundImage);
export const SuccessSheetBackground = createBackground(SuccessBackgroundImage);

const styles = StyleSheet.create({
  box: {
    borderTopLeftRadius: rem(20),
    borderTopRightRadius: rem(20),
    overflow: 'hidden',
    backgroundColor: Colors.darkPurple,
    boxShadow: '0 -8px 40px rgba(0, 0, 0, 0.3)',
  },
  // A blurred picture fades at its edges.
  picture: { top: '-10%', start: '-10%', width: '120%', height: '120%' },
});
