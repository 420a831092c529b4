/*
 * Draws the backdrop of a bottom sheet: an SVG gradient stretched over a rounded box.
 */
import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, RadialGradient, Rect, Stop, Svg } from 'react-native-svg';
import { Colors, rem } from 'src/shared/design';

/** A green glow from the top left corner. */
export function Background({ style }: Pick<BottomSheetBackgroundProps, 'style'>) {
  // The fill finds the gradient by this id, so both places have to use the same value. `useId`
  // keeps it different between mounted instances.
  const id = useId();
  // The box comes after the style handed in by the sheet, so its colour, radius and clipping win.
  // The clipping cuts the square SVG to the rounded corners.
  return (
    <View style={[style, styles.box]}>
      <Svg width="100%" height="100%">
        <Defs>
          <RadialGradient
            id={id}
            cx={0}
            cy={0}
            r={1}
            gradientUnits="userSpaceOnUse"
            gradientTransform="rotate(49.879 -.538 .25) scale(581.936 372.422)"
          >
            <Stop offset={0} stopColor="#278556" />
            <Stop offset={0.53} stopColor="#2E6D71" />
            <Stop offset={1} stopColor="#132C2A" />
          </RadialGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    backgroundColor: Colors.darkPurple,
    borderRadius: rem(16),
    overflow: 'hidden',
    boxShadow: '0 -2px 20px rgba(0, 0, 0, 0.5)',
  },
});
