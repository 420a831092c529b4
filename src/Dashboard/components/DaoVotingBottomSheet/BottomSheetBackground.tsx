import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { createContext, use } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import errorBackground from 'assets/images/polls/sheet_error.webp';
import { Colors, rem } from 'src/shared/design';
import { BackgroundImage, SuccessBackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { entrance } from 'src/shared/ui/motion';
import { DaoVotingBottomSheetState as State } from './state';

const FADE_TIME = 300;

/** Tells the background in which state its sheet is. */
export const SheetState = createContext(State.LOADING);

/** Dark ground that stays as long as the sheet, under the picture of its state: they fade into each other. */
export function BottomSheetBackground({ style }: Pick<BottomSheetBackgroundProps, 'style'>) {
  const shown = use(SheetState);
  return (
    <View style={[style, styles.ground]}>
      <Animated.View style={[StyleSheet.absoluteFill, entrance({ duration: FADE_TIME })]}>
        {pictures.map(([state, picture]) => (
          <Animated.View
            key={state}
            style={[StyleSheet.absoluteFill, fading, { opacity: state === shown ? 1 : 0 }]}
          >
            {picture}
          </Animated.View>
        ))}
      </Animated.View>
    </View>
  );
}

const fading = { transitionProperty: 'opacity', transitionDuration: FADE_TIME } as const;

const styles = StyleSheet.create({
  ground: {
    borderRadius: rem(16),
    overflow: 'hidden',
    backgroundColor: Colors.darkPurple,
    boxShadow: '0 -8px 40px rgba(0, 0, 0, 0.3)',
  },
  // A blurred picture fades at its edges.
  picture: { position: 'absolute', top: '-10%', start: '-10%', width: '120%', height: '120%' },
});

const look = { resizeMode: 'stretch', blurRadius: 10, style: styles.picture } as const;

/** All of them are there from the start: one that is loaded only for its state would come late. */
const pictures = [
  [State.LOADING, <BackgroundImage {...look} />],
  [State.ERROR, <FastImage source={errorBackground} {...look} />],
  [State.SUCCESS, <SuccessBackgroundImage {...look} />],
] as const;
