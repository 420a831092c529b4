import { BottomSheetModal, BottomSheetView } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { BottomSheetHandle } from 'src/shared/ui/BottomSheet/BottomSheetHandle';
import { ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { BottomSheetBackground } from '../../BottomSheetBackground';
import type { SheetHandle } from '../TokenSelection/TokenSelectionBottomSheet';
import { RegistrationContent, type RegistrationProps } from './RegistrationContent';

/** The content must not change while the sheet slides away. */
const SLIDING_TIME = 250;

/** Follows a registration for trading. It goes on when the sheet is put away. */
export function RegistrationBottomSheet({
  ref,
  close: forget,
  onCancel,
  ...props
}: RegistrationProps & { ref?: Ref<SheetHandle> }) {
  const sheet = useRef<BottomSheetModal>(null);
  const [isPresented, setPresented] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const dismiss = () => sheet.current?.dismiss();
  const open = () => {
    setPresented(true);
    sheet.current?.present();
  };
  useImperativeHandle(ref, () => ({ open, close: dismiss }));
  useBackPress(isPresented, dismiss);
  const close = () => {
    dismiss();
    setTimeout(forget, SLIDING_TIME);
  };
  const cancel = () => {
    dismiss();
    onCancel();
  };

  return (
    <BottomSheetModal
      ref={sheet}
      accessible={false}
      enableOverDrag={false}
      enablePanDownToClose
      handleComponent={BottomSheetHandle}
      backdropComponent={ModalBackdrop}
      backgroundComponent={BottomSheetBackground}
      onDismiss={() => setPresented(false)}
    >
      <BottomSheetView>
        <View style={[styles.content, { paddingBottom: bottom + rem(24) }]}>
          <RegistrationContent {...props} close={close} onCancel={cancel} />
        </View>
      </BottomSheetView>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: rem(24), paddingHorizontal: rem(16) } });
