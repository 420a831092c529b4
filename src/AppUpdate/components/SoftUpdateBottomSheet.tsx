import BottomSheet, { BottomSheetScrollView, type BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import ground from 'assets/images/appUpdate/bottomsheet_bg.webp';
import { Colors, rem } from 'src/shared/design';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { BottomSheetHandle } from 'src/shared/ui/BottomSheet/BottomSheetHandle';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { SoftUpdate, type SoftUpdateProps } from './SoftUpdate';

/** However the sheet is left, the offer counts as skipped: it is not made again. */
export function SoftUpdateBottomSheet({ onUpdatePress, onSkipPress }: SoftUpdateProps) {
  const { top } = useSafeAreaInsets();
  const sheet = useRef<BottomSheet>(null);

  // A skipped offer may stay mounted.
  const [isOpen, setOpen] = useState(true);
  const noteSkipped = () => {
    setOpen(false);
    onSkipPress?.();
  };
  const skip = () => {
    noteSkipped();
    sheet.current?.close();
  };
  useBackPress(isOpen, skip);
  const update = () => {
    onUpdatePress?.();
    // Not left to the end of the closing: a quick download takes the sheet away before that.
    skip();
  };

  return (
    <BottomSheet
      ref={sheet}
      accessible={false}
      animateOnMount={false}
      enablePanDownToClose
      overDragResistanceFactor={9}
      topInset={top}
      handleComponent={BottomSheetHandle}
      backgroundComponent={BottomSheetBackground}
      onClose={noteSkipped}
    >
      <BottomSheetScrollView bounces={false}>
        <SoftUpdate onUpdatePress={update} onSkipPress={skip} />
      </BottomSheetScrollView>
    </BottomSheet>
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
