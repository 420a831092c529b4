/*
 * Draws the background of a sheet as two layers: an outer box with the colour, corners and shadow,
 * and an inner one that carries the mirroring, so that only the picture is flipped.
 */
import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import type { PictureProps } from 'platform/picture/types';
import { Colors, rem } from 'src/shared/design';
import { FastImage } from '../FastImage/FastImage';

/** Fills a sheet with a picture that changes sides with the layout. */
export const PictureBackground = ({
  source,
  style,
}: Pick<PictureProps, 'source'> & Pick<BottomSheetBackgroundProps, 'style'>) => (
  <View style={[style, styles.box]}>
    <View style={[StyleSheet.absoluteFill, mirrored]}>
      <FastImage source={source} resizeMode="stretch" aria-hidden style={StyleSheet.absoluteFill} />
    </View>
  </View>
);

/**
 * These come after the style handed in and win over it. The hidden overflow cuts the stretched
 * picture to the round corners.
 */
const styles = StyleSheet.create({
  box: {
    backgroundColor: Colors.darkPurple,
    borderTopLeftRadius: rem(16),
    borderTopRightRadius: rem(16),
    overflow: 'hidden',
    boxShadow: '0 -2px 20px rgba(0, 0, 0, 0.5)',
  },
});
