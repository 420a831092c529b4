import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFrameSize } from 'platform/frame';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { FirmBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { getIsShown, wheelActions } from '../store';
import { Background } from './Background';
import { Content } from './Content';

/**
 * Opens whenever somebody has asked for it. The sheet is as high as the screen, and its panel stands on the lower edge:
 * there it grows upwards when a prize comes, and the wheel stays where it is.
 */
export function SpinTheWheelSheet() {
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(getIsShown);
  const { height } = useFrameSize();
  const { top } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  const [isLeaving, setLeaving] = useState(false);
  const [isClaiming, setClaiming] = useState(false);

  return (
    <OverlaySheet
      ref={sheet}
      isDue={isShown}
      isFirm={isClaiming}
      detached
      topInset={top}
      handleComponent={null}
      backdropComponent={FirmBackdrop}
      // The panel draws it.
      backgroundComponent={null}
      onAnimate={(_, to) => setLeaving(to === -1)}
      // A link that closes it may lead to it again.
      onClosing={() => dispatch(wheelActions.setShown(false))}
      onDismiss={() => setLeaving(false)}
    >
      <BottomSheetView style={[styles.room, { minHeight: height - top }]}>
        <View>
          <Background style={StyleSheet.absoluteFill} />
          <Content
            isFocused={isShown && !isLeaving}
            onClose={() => sheet.current?.close()}
            {...{ isClaiming, setClaiming }}
          />
        </View>
      </BottomSheetView>
    </OverlaySheet>
  );
}

const styles = StyleSheet.create({ room: { justifyContent: 'flex-end', pointerEvents: 'box-none' } });
