import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation, loadAhead } from 'platform/animation';
import type { AnimationProps } from 'platform/animation/types';
import { Colors, rem } from 'src/shared/design';

type Props = Pick<BottomSheetBackgroundProps, 'style'> & Pick<AnimationProps, 'onDrawn'>;

/** Celebrates once, behind the contents of a sheet whose work is done. */
export const BottomSheetBackgroundSuccess = (props: Props) => (
  <Result {...props} source={lazyAnimations.rozivSuccess} />
);

/** Loads the celebration while the work runs. Otherwise it would begin seconds after the success. */
export const useSuccessAhead = (isWorking: boolean) =>
  useEffect(() => {
    if (isWorking) loadAhead(lazyAnimations.rozivSuccess, imageFolders.roziv);
  }, [isWorking]);

/** Its twin, for work that has failed. */
export const BottomSheetBackgroundFailure = (props: Props) => (
  <Result {...props} source={lazyAnimations.rozivFailure} />
);

const Result = ({ style, source, onDrawn }: Props & Pick<AnimationProps, 'source'>) => (
  <View style={[style, styles.box]}>
    <Animation
      source={source}
      images={imageFolders.roziv}
      autoPlay
      fit="cover"
      onDrawn={onDrawn}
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
