/*
 * Puts the registration content into a bottom sheet and wraps its two ways out, so that the sheet
 * slides away as well. The parent owns the sheet's ref and the registration state; nothing is
 * stored here. On success the sheet changes its background and drops its handle.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { BottomSheetHandle } from 'src/shared/ui/BottomSheet/BottomSheetHandle';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { RegistrationState } from '../../../hooks/Trade/useRegisterOrderlyAccount';
import { BottomSheetBackground, SuccessSheetBackground } from '../../BottomSheetBackground';
import { RegistrationContent, type RegistrationProps } from './RegistrationContent';

/** The content must not change while the sheet slides away. */
const SLIDING_TIME = 250;

interface Props extends RegistrationProps {
  sheet: RefObject<SheetHandle | null>;
}

/** Follows a registration for trading. It goes on when the sheet is put away. */
export function RegistrationBottomSheet({ sheet, close: forget, onCancel, ...props }: Props) {
  const { bottom } = useSafeAreaInsets();
  const hasSucceeded = props.state === RegistrationState.SUCCESS;
  // Order matters: the sheet starts to close first, and the parent's own close runs 250
  // milliseconds later. Called at once, it could change the state and swap the content in full
  // view.
  const close = () => {
    sheet.current?.close();
    setTimeout(forget, SLIDING_TIME);
  };
  // Unlike closing, this tells the parent at once, without waiting for the slide.
  const cancel = () => {
    sheet.current?.close();
    onCancel();
  };

  // The wrapped functions come after the spread props, so the content cannot reach the parent's
  // unwrapped ones.
  return (
    <OverlaySheet
      ref={sheet}
      // The rings around the tick reach up to the edge.
      handleComponent={hasSucceeded ? null : BottomSheetHandle}
      backgroundComponent={hasSucceeded ? SuccessSheetBackground : BottomSheetBackground}
    >
      <BottomSheetView>
        <View style={[styles.content, { paddingBottom: bottom + rem(24) }]}>
          <RegistrationContent {...props} close={close} onCancel={cancel} />
        </View>
      </BottomSheetView>
    </OverlaySheet>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: rem(24), paddingHorizontal: rem(16) } });
