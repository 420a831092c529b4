import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { Colors, rem } from 'src/shared/design';

/** Celebrates once, behind the contents of a sheet whose work is done. */
export const BottomSheetBackgroundSuccess = ({ style }: Pick<BottomSheetBackgroundProps, 'style'>) => (
  <View style={[style, styles.box]}>
    <Animation
      source={lazyAnimations.rozivSuccess}
      images={imageFolders.roziv}
      autoPlay
      fit="cover"
      style={styles.animation}
    />
  </View>
);

const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    borderTopLeftRadius: rem(20),
    borderTopRightRadius: rem(20),
    overflow: 'hidden',
    // The animation's own ground: until it is loaded, the screen below must not show through.
    backgroundColor: Colors.darkPurple,
  },
  animation: { width: '100%', height: '100%' },
});
