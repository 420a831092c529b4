import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import type { PictureProps } from 'platform/picture/types';
import { FastImage } from './FastImage';

interface Props extends Omit<PictureProps, 'style'> {
  style?: ComponentProps<typeof Animated.View>['style'];
}

/** A picture whose style may be animated. The box moves, so that it works with either of the picture views. */
export const AnimatedVazImage = ({ style, testID, ...picture }: Props) => (
  <Animated.View style={[styles.box, style]} testID={testID}>
    <FastImage {...picture} style={styles.picture} />
  </Animated.View>
);

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
