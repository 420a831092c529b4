import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CloseButton, Colors, rem } from 'src/shared/design';
import { general } from 'src/shared/testIds';

interface Props {
  onClose: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  closeTestID?: string;
}

/** The body of a popup as a card, with a cross in its corner. */
export const PopupCard = ({ onClose, children, style, closeTestID = general.closeButton }: Props) => (
  <View style={[popupShape, styles.card, style]}>
    <View style={styles.corner}>
      <CloseButton onPress={onClose} testID={closeTestID} />
    </View>
    {children}
  </View>
);

/** The shape of every popup's card. The hairline tells its dark end from what lies behind. */
export const popupShape: ViewStyle = {
  borderWidth: 1,
  borderRadius: rem(24),
  borderColor: Colors.white10,
  overflow: 'hidden',
  backgroundColor: Colors.darkPurple,
};

const styles = StyleSheet.create({
  card: { width: '90%' },
  corner: { position: 'absolute', top: rem(4), end: rem(4), zIndex: 1 },
});
