import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import errorBackground from 'assets/images/polls/sheet_error.webp';
import { Colors, rem } from 'src/shared/design';
import { BackgroundImage, SuccessBackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

type Props = Pick<BottomSheetBackgroundProps, 'style'>;

const blurred = { resizeMode: 'stretch', blurRadius: 10 } as const;

/** Makes the background for a state of the sheet: the old one fades out while the next fades in. */
const createBackground = (picture: React.ReactNode) =>
  function BottomSheetBackground({ style }: Props) {
    return (
      <Animated.View entering={FadeIn} exiting={FadeOut} style={[style, styles.box]}>
        {picture}
      </Animated.View>
    );
  };

const styles = StyleSheet.create({
  box: {
    borderRadius: rem(16),
    overflow: 'hidden',
    backgroundColor: Colors.darkPurple,
    boxShadow: '0 -8px 40px rgba(0, 0, 0, 0.3)',
  },
  // A blurred picture fades at its edges.
  picture: { position: 'absolute', top: '-10%', start: '-10%', width: '120%', height: '120%' },
});

export const DefaultBackground = createBackground(<BackgroundImage {...blurred} style={styles.picture} />);
export const ErrorBackground = createBackground(
  <FastImage source={errorBackground} {...blurred} style={styles.picture} />,
);
export const SuccessBackground = createBackground(
  <SuccessBackgroundImage {...blurred} style={styles.picture} />,
);
