import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../Button/Button';
import { ButtonColor, ButtonType } from '../Button/options';
import { Colors } from '../Colors';
import { TextOrView } from '../TextOrView';
import { TextStyles } from '../TextStyles';
import { rem } from '../units';

export interface PopUpBottomContentProps {
  /** Without a label there is no button. */
  primaryButtonText?: ReactNode;
  onPrimaryButtonPress?: () => void;
  secondaryButtonText?: ReactNode;
  onSecondaryButtonPress?: () => void;
  /** What a button does that has no action of its own. */
  close?: () => void;
  footnote?: ReactNode;
}

export const PopUpBottomContent = ({
  primaryButtonText,
  onPrimaryButtonPress,
  secondaryButtonText,
  onSecondaryButtonPress,
  close,
  footnote,
}: PopUpBottomContentProps) => (
  <View style={styles.block}>
    <View style={styles.buttons}>
      {!!secondaryButtonText && (
        <Button
          type={primaryButtonText ? ButtonType.SECONDARY : ButtonType.PRIMARY}
          onPress={onSecondaryButtonPress ?? close}
          style={[styles.button, styles.secondaryPlate]}
        >
          <TextStyles.CalloutL style={styles.secondaryLabel}>{secondaryButtonText}</TextStyles.CalloutL>
        </Button>
      )}
      {!!primaryButtonText && (
        <Button color={ButtonColor.DARK_BLUE} onPress={onPrimaryButtonPress ?? close} style={styles.button}>
          <TextOrView as={TextStyles.CalloutL}>{primaryButtonText}</TextOrView>
        </Button>
      )}
    </View>
    <TextOrView as={TextStyles.BodyS} style={styles.footnote}>
      {footnote}
    </TextOrView>
  </View>
);

const styles = StyleSheet.create({
  block: { marginHorizontal: rem(16), marginTop: rem(30), marginBottom: rem(16), gap: rem(12) },
  buttons: { flexDirection: 'row', gap: rem(8) },
  button: { flex: 1 },
  secondaryPlate: { backgroundColor: Colors.darkBlue10, borderRadius: rem(16) },
  secondaryLabel: { color: Colors.darkBlue },
  footnote: { color: Colors.darkBlue60Fixed, textAlign: 'center' },
});
