import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { rem } from '../units';

export interface PopUpPicture {
  source?: ImageSourcePropType;
  /** Width through height. */
  aspectRatio?: number;
}

export function PopUpImage({ image }: { image?: PopUpPicture }) {
  if (!image?.source) return null;
  return (
    <View style={[styles.box, { aspectRatio: image.aspectRatio ?? 1.75 }]}>
      <Image resizeMode="cover" source={image.source} style={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    borderTopStartRadius: rem(16),
    borderTopEndRadius: rem(16),
    overflow: 'hidden',
  },
});
