/*
 * Draws a panel behind its children, shaped to their measured size, with two round and two slanted
 * corners.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';

/**
 * For 100 by 50 and a radius of 12, right is 99.5, bottom 49.5 and cut 15. The top left and bottom
 * right corners are round, and the slants run from (84.5, 0.5) to (99.5, 15) and from (15, 49.5)
 * to (0.5, 34.5).
 */
const getOutline = (w: number, h: number, radius: number) => {
  // The half unit keeps a stroke of width 1 inside the Svg's edges.
  const [right, bottom] = [w - 0.5, h - 0.5];
  const cut = radius * 1.25;
  return (
    `M0.5 ${radius}Q0.5 0.5 ${radius} 0.5H${right - cut}L${right} ${cut}V${bottom - radius}` +
    `Q${right} ${bottom} ${right - radius} ${bottom}H${cut}L0.5 ${bottom - cut}Z`
  );
};

interface Props {
  /** The radius of two corners. The other two are cut off. */
  radius?: number;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A faint panel around what it holds. */
export function PrizeInfoBackground({ radius = 12, children, style }: Props) {
  const [{ width, height }, onLayout] = useOnLayout();
  return (
    <View onLayout={onLayout} style={style}>
      {width > 0 && height > 0 && (
        <Svg width={width} height={height} style={styles.panel}>
          <Path d={getOutline(width, height, radius)} fill={Colors.white5} stroke={Colors.white5} />
        </Svg>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ panel: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
