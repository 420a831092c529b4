import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import ground from 'assets/images/appUpdate/bottomsheet_bg.webp';
import { Colors, rem } from 'src/shared/design';
import type { MountedSheetHandle } from 'src/shared/ui/BottomSheet/MountedSheet';
import { NoticeSheet } from 'src/shared/ui/BottomSheet/NoticeSheet';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { SoftUpdate, type SoftUpdateProps } from './SoftUpdate';

/** However the sheet is left, the offer counts as skipped: it is not made again. */
export function SoftUpdateBottomSheet({ onUpdatePress, onSkipPress }: SoftUpdateProps) {
  const sheet = useRef<MountedSheetHandle>(null);
  const skip = () => sheet.current?.close();
  const update = () => {
    onUpdatePress?.();
    // The offer is skipped here, not at the end of the closing: a quick download takes the sheet away before that.
    skip();
  };
  return (
    <NoticeSheet ref={sheet} backgroundComponent={BottomSheetBackground} onClose={onSkipPress}>
      <SoftUpdate onUpdatePress={update} onSkipPress={skip} />
    </NoticeSheet>
  );
}

const BottomSheetBackground = ({ style }: BottomSheetBackgroundProps) => (
  <View style={[style, styles.box]}>
    <FastImage source={ground} resizeMode="stretch" style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    borderTopLeftRadius: rem(16),
    borderTopRightRadius: rem(16),
    overflow: 'hidden',
    backgroundColor: Colors.darkPurple,
    boxShadow: `0 -2px 20px ${Colors.black60}`,
  },
  // The box reaches far below the screen, for when the sheet is pulled up.
  picture: { width: '100%', height: rem(560) },
});
