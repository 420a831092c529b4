import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PictureProps } from 'platform/picture/types';
import { Colors, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { CarouselCard, type AnimationValue } from './CarouselCard';

interface Props {
  animationValue: AnimationValue;
  background: PictureProps['source'];
  /** How far the background reaches below the card. */
  lower?: number;
  onPress: () => void;
  disabled?: boolean;
  testID?: string;
  /** Move in front of the background. */
  pictures: ReactNode;
  children: ReactNode;
}

/** A game as a tall card of the carousel. Its texts stand among the pictures, so they don't grow. */
export const GameCard = ({ animationValue, background, lower = 0, pictures, children, ...press }: Props) => (
  <CarouselCard animationValue={animationValue}>
    <PressableScale delayAnimation {...press} role="button" style={styles.card}>
      <View aria-hidden style={styles.pictures}>
        <FastImage
          source={background}
          resizeMode="cover"
          style={[StyleSheet.absoluteFill, { bottom: -lower }]}
        />
        {pictures}
      </View>
      <View style={styles.content}>{children}</View>
      <View style={styles.rim} />
    </PressableScale>
  </CarouselCard>
);

const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: rem(16), overflow: 'hidden', backgroundColor: Colors.darkPurple },
  pictures: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  content: { flex: 1 },
  rim: {
    ...StyleSheet.absoluteFill,
    borderRadius: rem(16),
    borderWidth: 1,
    borderColor: Colors.white10,
    pointerEvents: 'none',
  },
});
