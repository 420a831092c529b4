import { useId } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Circle, Defs, G, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { Colors, rem } from 'src/shared/design';

const EDGE = '#9C0650';

/** A warning triangle with the depth of the pictures around it, as large as its style says. */
export function ErrorIcon({ style }: { style?: StyleProp<ViewStyle> }) {
  const face = useId();
  return (
    <View style={[styles.icon, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 150 147">
        <Defs>
          <LinearGradient id={face} gradientUnits="userSpaceOnUse" x1="40" y1="10" x2="100" y2="135">
            <Stop offset="0" stopColor="#FF6FAE" />
            <Stop offset="0.6" stopColor={Colors.pink} />
            <Stop offset="1" stopColor="#E00A68" />
          </LinearGradient>
        </Defs>
        <Triangle color={EDGE} x={5} y={8} />
        <Triangle color="#FFB3D6" x={-1} y={-1.5} />
        <Triangle color={`url(#${face})`} />
        <Mark color={EDGE} x={1.5} y={3} />
        <Mark color={Colors.white} />
      </Svg>
    </View>
  );
}

interface LayerProps {
  color: string;
  x?: number;
  y?: number;
}

const Triangle = ({ color, x = 0, y = 0 }: LayerProps) => (
  <Path
    d="M73 24L128 118H18Z"
    transform={`translate(${x} ${y})`}
    fill={color}
    stroke={color}
    strokeWidth={30}
    strokeLinejoin="round"
  />
);

const Mark = ({ color, x = 0, y = 0 }: LayerProps) => (
  <G transform={`translate(${x} ${y})`}>
    <Path d="M73 48V82" stroke={color} strokeWidth={14} strokeLinecap="round" />
    <Circle cx={73} cy={106} r={8.5} fill={color} />
  </G>
);

const styles = StyleSheet.create({
  icon: { width: rem(150), height: rem(147) },
});
