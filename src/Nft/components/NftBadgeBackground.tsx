/*
 * Draws a badge's plate as an SVG outline with a gradient stroke and a soft glow behind its lower
 * edge. It fills its parent, measures itself, and draws the outline from that size.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { toStop } from 'platform/toStop';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';

interface Props {
  /** The outline's colours, from the left to the right. */
  colors: readonly string[];
  /**
   * Paired with the colours by index, so both arrays need the same length.
   */
  positions: readonly number[];
  /** Shines under the lower edge. */
  glowColor: string;
}

/** Two corners are round, the other two cut off. */
const getOutline = (w: number, h: number) =>
  `M0 3C0 1.5 1.5 0 3 0H${w - 10}C${w - 9} 0 ${w - 8.5} 0.5 ${w - 8} 1L${w - 0.5} 9.75C${w} 10.5 ${w} 11 ${w} 11.5` +
  `V${h - 3}C${w} ${h - 1.5} ${w - 1.5} ${h} ${w - 3} ${h}H10C9 ${h} 8.5 ${h - 0.5} 8 ${h - 1}L0.5 ${h - 9.75}` +
  `C0 ${h - 10.5} 0 ${h - 11} 0 ${h - 11.5}Z`;

/** The plate of a badge, as large as the badge. */
export function NftBadgeBackground({ colors, positions, glowColor }: Props) {
  // Gives each badge its own gradient ID, so that several on one screen do not refer to each
  // other's.
  const line = useId();
  const [{ width, height }, onLayout] = useOnLayout();
  // Whole units only: 100.6 becomes 100. Until the layout is measured the size check holds the
  // outline back, as its path needs a real width and height.
  const [w, h] = [Math.floor(width), Math.floor(height)];
  return (
    <View onLayout={onLayout} style={styles.plate}>
      <View style={[styles.glow, { boxShadow: `0 0 8px 1px ${glowColor}` }]} />
      {w > 0 && h > 0 && (
        <Svg width={w} height={h} style={StyleSheet.absoluteFill}>
          <Defs>
            <LinearGradient id={line}>
              {colors.map((color, index) => (
                <Stop key={index} offset={positions[index]} {...toStop(color)} />
              ))}
            </LinearGradient>
          </Defs>
          <Path d={getOutline(w, h)} fill="rgba(38, 30, 62, 0.92)" stroke={`url(#${line})`} />
        </Svg>
      )}
    </View>
  );
}

/**
 * The side offsets keep the glow clear of the cut corner at the lower left and the round one at
 * the lower right.
 */
const styles = StyleSheet.create({
  plate: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  glow: { position: 'absolute', bottom: 2, left: 20, right: 15, height: 1, opacity: 0.7 },
});
