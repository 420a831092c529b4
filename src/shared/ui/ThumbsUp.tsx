/*
 * Shows the thumbs-up picture tilted by 12 degrees, with a shadow under it on request. The tilt is
 * on the picture and `mirrored` on a wrapper around it, so neither style replaces the other.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import shadow from 'assets/images/shadow.webp';
import thumbsUp from 'assets/images/thumbs_up.webp';
import { mirrored } from 'libs/design-kit/mirrored';
import { rem } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';
import { FastImage } from './FastImage/FastImage';

interface Props {
  /** The picture's height. */
  size: number;
  dropShadow?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const ThumbsUp = ({ size, dropShadow = false, style }: Props) => (
  <View style={[styles.column, style]}>
    <View style={mirrored}>
      <FastImage
        source={thumbsUp}
        resizeMode="contain"
        style={[styles.hand, { width: 1.2 * size, height: size }]}
        testID={jarCreation.styledThumbsUp}
      />
    </View>
    {dropShadow && <FastImage source={shadow} style={styles.shadow} />}
  </View>
);

/**
 * The shadow doesn't follow `size`. It overlaps the hand's box by 16, and its scale enlarges the
 * drawing to about 227 by 97 while the layout still counts 189 by 81.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  hand: { transform: [{ rotate: '-12deg' }] },
  shadow: { width: rem(189), height: rem(81), marginTop: rem(-16), transform: [{ scale: 1.2 }] },
});
