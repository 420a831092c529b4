import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import upsellBackground from 'assets/images/upsell_background.webp';
import { rem } from 'libs/design-kit/units';
import { FastImage } from '../FastImage/FastImage';

/** The background of the sheet that offers to connect the companion app. */
export const BottomSheetBackground = ({ style }: Pick<BottomSheetBackgroundProps, 'style'>) => (
  <View style={[style, styles.box]}>
    <FastImage source={upsellBackground} style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    borderTopLeftRadius: rem(20),
    borderTopRightRadius: rem(20),
    overflow: 'hidden',
    boxShadow: '0 -8px 40px rgba(0, 0, 0, 0.3)',
  },
  picture: { width: '100%', height: '100%' },
});
