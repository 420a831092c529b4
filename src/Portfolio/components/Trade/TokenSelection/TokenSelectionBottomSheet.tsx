import { BottomSheetModal, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextStyles, rem } from 'src/shared/design';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { tradeScreen } from 'src/shared/testIds';
import { BottomSheetHandle } from 'src/shared/ui/BottomSheet/BottomSheetHandle';
import { ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { BottomSheetBackground } from '../../BottomSheetBackground';

export interface SheetHandle {
  open(): void;
  close(): void;
}

interface Props {
  title: MessageDescriptor;
  children: ReactNode;
  snapPoints?: string[];
  /** Opens it by itself whenever this turns true. */
  isDue?: boolean;
  titleTestID?: string;
  ref?: Ref<SheetHandle>;
}

const HALF = ['50%'];

/** A sheet from which a token or currency is chosen. */
export function TokenSelectionBottomSheet({
  title,
  children,
  snapPoints = HALF,
  isDue = false,
  titleTestID,
  ref,
}: Props) {
  const sheet = useRef<BottomSheetModal>(null);
  const [isPresented, setPresented] = useState(false);
  const { top, bottom } = useSafeAreaInsets();
  const open = () => {
    setPresented(true);
    sheet.current?.present();
  };
  // A sheet that is dismissed before it was shown never opens.
  const close = () => {
    if (isPresented) sheet.current?.dismiss();
  };
  useImperativeHandle(ref, () => ({ open, close }));
  useBackPress(isPresented, close);
  const openByItself = useEffectEvent(open);
  useEffect(() => {
    if (isDue) openByItself();
  }, [isDue]);

  return (
    <BottomSheetModal
      ref={sheet}
      accessible={false}
      enableOverDrag={false}
      enableDynamicSizing={false}
      enablePanDownToClose
      snapPoints={snapPoints}
      topInset={top}
      handleComponent={BottomSheetHandle}
      backdropComponent={ModalBackdrop}
      backgroundComponent={BottomSheetBackground}
      onDismiss={() => setPresented(false)}
    >
      <TextStyles.CalloutL role="heading" style={styles.title} testID={titleTestID}>
        <FormattedMessage {...title} />
      </TextStyles.CalloutL>
      <BottomSheetScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + rem(24) }]}
        testID={tradeScreen.bottomSheetScrollView}
      >
        {children}
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center', marginBottom: rem(16) },
  content: { paddingHorizontal: rem(16), gap: rem(6) },
});
