/*
 * Draws a blurred picture, stretched and enlarged, as the backdrop of a bottom sheet. The box
 * clips it to the rounded top corners.
 */
import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { Image, StyleSheet, View } from 'react-native';
import { Colors, rem } from 'src/shared/design';

/**
 * The box styles come last in the array, so they win over the passed style.
 */
export const Background = ({
  source,
  style,
}: { source: number } & Pick<BottomSheetBackgroundProps, 'style'>) => (
  <View style={[style, styles.box]}>
    <Image source={source} resizeMode="stretch" blurRadius={10} style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    borderTopLeftRadius: rem(16),
    borderTopRightRadius: rem(16),
    overflow: 'hidden',
    backgroundColor: Colors.darkPurple,
  },
  // A browser's blur fades the edges out.
  picture: { width: '100%', height: '100%', transform: [{ scale: 1.2 }] },
});
