/*
 * Shows the camera in a sheet and hands the text of a scanned code to the caller. The ref belongs
 * to the parent, which opens the sheet through it, while this component uses the same ref to close
 * it.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CodeScanner } from 'platform/codeScanner';
import { useFrameSize } from 'platform/frame';
import { BottomSheetBackgroundGradient } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundGradient';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { RightButtonType } from 'src/shared/ui/NavigationBar/types';

interface Props {
  modalRef: RefObject<SheetHandle | null>;
  onScan: (text: string) => void;
}

/** The camera, until it has seen a code. */
export function QRScannerBottomSheet({ modalRef, onScan }: Props) {
  // The sheet's limit and the window inside it both use height less top: a frame of 800 with an
  // inset of 50 gives 750 for each, so the camera stays clear of the status bar.
  const { height } = useFrameSize();
  const { top } = useSafeAreaInsets();
  const close = () => modalRef.current?.close();
  // Asks the sheet to close before passing the text on, so the caller acts on it with the sheet
  // already told to leave.
  const take = (text: string) => {
    close();
    onScan(text);
  };
  return (
    <OverlaySheet
      ref={modalRef}
      handleComponent={null}
      maxDynamicContentSize={height - top}
      backgroundComponent={BottomSheetBackgroundGradient}
    >
      <BottomSheetView>
        <View style={[styles.window, { height: height - top }]}>
          <CodeScanner onScanned={take} style={StyleSheet.absoluteFill} />
          <NavigationBar ignoreSafeArea rightButtonType={RightButtonType.CLOSE} onRightButtonPress={close} />
        </View>
      </BottomSheetView>
    </OverlaySheet>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden', borderTopLeftRadius: 20, borderTopRightRadius: 20 },
});
