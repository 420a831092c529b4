import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseButton, Colors, rem } from 'src/shared/design';
import { general } from 'src/shared/testIds';

/** The body of a popup as a card, with a cross in its corner. */
export const PopupCard = ({ onClose, children }: { onClose: () => void; children: ReactNode }) => (
  <View style={styles.card}>
    <View style={styles.corner}>
      <CloseButton onPress={onClose} testID={general.closeButton} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { width: '90%', borderRadius: rem(24), overflow: 'hidden', backgroundColor: Colors.darkPurple },
  corner: { position: 'absolute', top: rem(4), end: rem(4), zIndex: 1 },
});
