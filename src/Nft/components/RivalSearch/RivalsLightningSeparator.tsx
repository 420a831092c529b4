/*
 * Paints one outline four times: three wide, faint strokes make the glow, and the filled bolt goes
 * on top.
 */
import { useId } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';

const BOLT = 'M190 0L152 88L175 95L146 178L170 185L156 268L200 164L176 157L206 82L182 76L214 0Z';

/** A lightning that divides two rivals. Lies over both. */
export function RivalsLightningSeparator({ style }: { style?: StyleProp<ViewStyle> }) {
  // Gradients are found by id, and on the web ids are shared by the whole page, so each mounted
  // bolt needs its own.
  const [fill, glow] = [useId(), useId()];
  const shade = (id: string, strength: number) => (
    <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
      <Stop offset={0} stopColor="#FF57A0" stopOpacity={0} />
      <Stop offset={0.25} stopColor="#FF57A0" stopOpacity={strength} />
      <Stop offset={0.7} stopColor="#B81FFF" stopOpacity={strength} />
      <Stop offset={1} stopColor="#35D6FF" stopOpacity={0} />
    </LinearGradient>
  );
  // The glow's strokes overlap. At 0.16 each, the middle reaches about 0.41 (1 - 0.84³), and the
  // rim stays at 0.16.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 343 320" style={[styles.layer, style]}>
      <Defs>
        {shade(fill, 0.95)}
        {shade(glow, 0.16)}
      </Defs>
      {[22, 14, 7].map((width) => (
        <Path
          key={width}
          d={BOLT}
          fill="none"
          stroke={`url(#${glow})`}
          strokeWidth={width}
          strokeLinejoin="round"
        />
      ))}
      <Path d={BOLT} fill={`url(#${fill})`} stroke="rgba(255, 255, 255, 0.35)" strokeWidth={0.8} />
    </Svg>
  );
}

/**
 * Touches pass through to what lies below.
 */
const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
