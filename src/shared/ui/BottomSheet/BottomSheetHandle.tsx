import type { BottomSheetHandleProps } from '@gorhom/bottom-sheet';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { rem } from 'libs/design-kit/units';
import { Colors } from 'src/shared/design/Colors';

type Props = ViewProps & Partial<BottomSheetHandleProps>;

/** The sheet hands its animated place to its handle, which has no use for it. */
export const BottomSheetHandle = ({ animatedIndex: _, animatedPosition: __, style, ...props }: Props) => (
  <View {...props} style={[styles.bar, style]} />
);

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    width: rem(40),
    height: rem(4),
    marginVertical: rem(10),
    borderRadius: rem(4),
    backgroundColor: Colors.white30,
  },
});
