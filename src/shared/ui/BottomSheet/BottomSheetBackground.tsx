/*
 * Paints a sheet's background as a gradient with three round lights over it, drawn as SVG in a
 * space of 375 by 560 units. "slice" scales that space until it covers the sheet and cuts off the
 * excess at the bottom: a sheet of 375 by 280 shows the upper half at full scale.
 */
import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Defs, G, RadialGradient, Stop, Svg } from 'react-native-svg';
import { rem } from 'libs/design-kit/units';
import { LinearGradient } from 'platform/gradient';

/** The background of the sheet that offers to connect the companion app: soft lights in violet-black. */
export const BottomSheetBackground = ({ style }: Pick<BottomSheetBackgroundProps, 'style'>) => (
  <View style={[style, styles.box]}>
    <LinearGradient colors={['#270A4D', '#140A2C', '#0A051C']} style={styles.ground}>
      <Svg width="100%" height="100%" viewBox="0 0 375 560" preserveAspectRatio="xMidYMin slice">
        <Light color="#FF0D75" cx={345} cy={-22} r={281} opacity={0.42} />
        <Light color="#7A2CFF" cx={19} cy={38} r={300} opacity={0.5} />
        <Light color="#5A12B8" cx={262} cy={356} r={262} opacity={0.35} />
      </Svg>
    </LinearGradient>
  </View>
);

/**
 * A circle that fades towards its rim. Its opacity multiplies that of the stops: for 0.42, the
 * colour at 45% of the radius is 0.42 × 0.38 ≈ 0.16 strong. The id ties the fill to its own
 * gradient, so it must differ for each light.
 */
function Light({ color, ...circle }: { color: string } & Record<'cx' | 'cy' | 'r' | 'opacity', number>) {
  const id = useId();
  return (
    <G>
      <Defs>
        <RadialGradient id={id}>
          <Stop offset={0} stopColor={color} />
          <Stop offset={0.45} stopColor={color} stopOpacity={0.38} />
          <Stop offset={0.75} stopColor={color} stopOpacity={0.11} />
          <Stop offset={1} stopColor={color} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Circle {...circle} fill={`url(#${id})`} />
    </G>
  );
}

const styles = StyleSheet.create({
  box: {
    borderTopLeftRadius: rem(20),
    borderTopRightRadius: rem(20),
    overflow: 'hidden',
    boxShadow: '0 -8px 40px rgba(0, 0, 0, 0.3)',
  },
  ground: { flex: 1 },
});
