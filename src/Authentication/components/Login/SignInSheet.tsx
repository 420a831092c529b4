import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useEffect, useRef, type ReactNode, type RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { triggerHaptic } from 'platform/haptics';
import { rem } from 'src/shared/design';
import { BottomSheetBackground } from 'src/shared/ui/BottomSheet/BottomSheetBackground';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';

interface Props {
  name?: string;
  /** The sheet opens when this turns true, and closes when it turns false. The user may close it in between. */
  isDue: boolean;
  children: ReactNode;
  /** Opens it at another moment too. */
  ref?: RefObject<SheetHandle | null>;
}

/** Asks the user something in the middle of a sign-in. As high as its content, and stacked on what is open. */
export function SignInSheet({ name, isDue, children, ref }: Props) {
  const insets = useSafeAreaInsets();
  const ownRef = useRef<SheetHandle>(null);
  const sheet = ref ?? ownRef;

  useEffect(() => {
    if (isDue) {
      triggerHaptic('impactMedium');
      sheet.current?.present();
    } else {
      sheet.current?.close();
    }
  }, [isDue, sheet]);

  return (
    <OverlaySheet
      ref={sheet}
      name={name}
      detached
      stackBehavior="push"
      topInset={insets.top + rem(16)}
      backgroundComponent={BottomSheetBackground}
    >
      <BottomSheetScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + rem(24) }]}
      >
        {children}
      </BottomSheetScrollView>
    </OverlaySheet>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: rem(16) } });
