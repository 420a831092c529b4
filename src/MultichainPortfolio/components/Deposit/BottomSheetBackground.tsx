import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import { BottomSheetBackgroundGradient } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundGradient';

/** The surface of the send flow's sheets, with a shadow on the screen behind. */
export const BottomSheetBackground = ({ style }: Pick<BottomSheetBackgroundProps, 'style'>) => (
  <BottomSheetBackgroundGradient style={[style, styles.shadow]} />
);

const styles = StyleSheet.create({ shadow: { boxShadow: '0 -8px 40px rgba(0, 0, 0, 0.3)' } });
