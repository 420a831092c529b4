/*
 * Draws a two-colour gradient with rounded top corners as a sheet's background, or as a surface
 * around children.
 */
import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { rem } from 'src/shared/design';

/**
 * Both extras go on to the gradient itself, so children are clipped at its rounded corners.
 */
type Props = Pick<BottomSheetBackgroundProps, 'style'> & { testID?: string; children?: ReactNode };

/** The violet surface of the sheets of the send flow. */
export const BottomSheetBackgroundGradient = ({ style, ...props }: Props) => (
  <LinearGradient colors={['#270A4D', '#0E0A1C']} style={[style, styles.box]} {...props} />
);

const styles = StyleSheet.create({
  box: { borderTopLeftRadius: rem(20), borderTopRightRadius: rem(20), overflow: 'hidden' },
});
