import { useBottomSheet } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { CloseButton, rem } from 'src/shared/design';
import { BottomSheetHandle } from './BottomSheetHandle';

/** A handle with a cross, for a sheet in which no button leads out: a screen reader can neither drag nor find the backdrop. */
export function ClosingHandle() {
  const { close } = useBottomSheet();
  return (
    <View>
      <BottomSheetHandle />
      <View style={styles.corner}>
        <CloseButton onPress={() => close()} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: rem(4), end: rem(4) },
});
