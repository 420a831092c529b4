import { BottomSheetModal, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { triggerHaptic } from 'platform/haptics';
import { rem } from 'src/shared/design';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { BottomSheetBackground } from 'src/shared/ui/BottomSheet/BottomSheetBackground';
import { BottomSheetHandle } from 'src/shared/ui/BottomSheet/BottomSheetHandle';
import { ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';

export interface SheetHandle {
  show(): void;
}

interface Props {
  name?: string;
  /** The sheet opens when this turns true, and closes when it turns false. The user may close it in between. */
  isDue: boolean;
  children: ReactNode;
  ref?: Ref<SheetHandle>;
}

/** Asks the user something in the middle of a sign-in. As high as its content, and stacked on what is open. */
export function SignInSheet({ name, isDue, children, ref }: Props) {
  const insets = useSafeAreaInsets();
  const sheet = useRef<BottomSheetModal>(null);
  const isPresented = useRef(false);
  const [isOpen, setOpen] = useState(false);

  const show = () => {
    isPresented.current = true;
    sheet.current?.present();
  };
  useImperativeHandle(ref, () => ({ show }));

  useEffect(() => {
    if (isDue) {
      triggerHaptic('impactMedium');
      show();
    } else if (isPresented.current) {
      sheet.current?.dismiss();
    }
  }, [isDue]);

  useBackPress(isOpen, () => sheet.current?.dismiss());

  return (
    <BottomSheetModal
      ref={sheet}
      name={name}
      accessible={false}
      detached
      enableOverDrag={false}
      enablePanDownToClose
      stackBehavior="push"
      topInset={insets.top + rem(16)}
      backdropComponent={ModalBackdrop}
      backgroundComponent={BottomSheetBackground}
      handleComponent={BottomSheetHandle}
      onChange={(index) => setOpen(index >= 0)}
      onDismiss={() => {
        isPresented.current = false;
        setOpen(false);
      }}
    >
      <BottomSheetScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + rem(24) }]}
      >
        {children}
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: rem(16) } });
