import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';

export type ArrowPosition = 'top' | 'bottom';

interface Props {
  arrowPosition: ArrowPosition;
  /** Where the arrow points, from the bubble's left edge, in widths of the bubble. */
  arrowOffset: number;
}

/** How far the bubble's body stays away from the edge that has the arrow. */
export const ARROW_ROOM = 9;
const HALF_ARROW = 9.4;
/** How far from the arrow's middle the edge begins to bend. */
const BEND = 14;

function getOutline(width: number, height: number, { arrowPosition, arrowOffset }: Props): string {
  const [left, right] = [0.5, width - 0.5];
  const top = arrowPosition === 'top' ? ARROW_ROOM : 0.5;
  const bottom = height - (arrowPosition === 'bottom' ? ARROW_ROOM : 0.5);
  const nearest = BEND + HALF_ARROW;
  const x = Math.min(Math.max(arrowOffset * width, nearest), width - nearest);
  const arrow = (y: number, direction: 1 | -1) =>
    `H${x - direction * HALF_ARROW}L${x - direction * 1.8} ${y - direction * 7.4}` +
    `Q${x} ${y - direction * 8.8} ${x + direction * 1.8} ${y - direction * 7.4}L${x + direction * HALF_ARROW} ${y}`;
  return (
    `M${left} ${top + 6}Q${left} ${top} ${left + 6} ${top}${arrowPosition === 'top' ? arrow(top, 1) : ''}` +
    `H${right - 12}Q${right - 10.5} ${top} ${right - 9.5} ${top + 0.9}L${right - 0.8} ${top + 9}Q${right} ${top + 9.8} ${right} ${top + 11}` +
    `V${bottom - 6}Q${right} ${bottom} ${right - 6} ${bottom}${arrowPosition === 'bottom' ? arrow(bottom, -1) : ''}` +
    `H${left + 12}Q${left + 10.5} ${bottom} ${left + 9.5} ${bottom - 0.9}L${left + 0.8} ${bottom - 9}Q${left} ${bottom - 9.8} ${left} ${bottom - 11}Z`
  );
}

/** The outline of a speech bubble, as large as the bubble. */
export function TipBackground(props: Props) {
  const [{ width, height }, onLayout] = useOnLayout();
  return (
    <View onLayout={onLayout} style={styles.ground}>
      {width > 0 && height > 0 && (
        <Svg width={width} height={height}>
          <Path d={getOutline(width, height, props)} fill="#181429" stroke={Colors.white30} />
        </Svg>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
