import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { mirrored } from 'libs/design-kit/mirrored';
import { Colors, rem } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';

const CORNER = rem(16);
const NOTCH = rem(18);
/** How far beside the card the notch has its centre. */
const NOTCH_DISTANCE = rem(8);

/** A rounded card, drawn `inset` within its box, with a notch in the left or the right edge. */
function getOutline(width: number, height: number, inset: number, isNotchLeft: boolean): string {
  const [left, top, right, bottom] = [inset, inset, width - inset, height - inset];
  const reach = Math.sqrt(NOTCH ** 2 - (NOTCH_DISTANCE + inset) ** 2);
  const corner = (x: number, y: number) => `A${CORNER} ${CORNER} 0 0 1 ${x} ${y}`;
  const notch = (x: number, way: number) =>
    `V${height / 2 - way * reach}A${NOTCH} ${NOTCH} 0 0 0 ${x} ${height / 2 + way * reach}`;
  return [
    `M${left + CORNER} ${top}H${right - CORNER}${corner(right, top + CORNER)}`,
    isNotchLeft ? '' : notch(right, 1),
    `V${bottom - CORNER}${corner(right - CORNER, bottom)}H${left + CORNER}${corner(left, bottom - CORNER)}`,
    isNotchLeft ? notch(left, -1) : '',
    `V${top + CORNER}${corner(left + CORNER, top)}Z`,
  ].join('');
}

/** The ground of one of two cards side by side. Their notches face each other; "buy" is the second card. */
export function ExchangeInfoItemBackground({ side }: { side?: string }) {
  const [{ width, height }, onLayout] = useOnLayout();
  const gradient = useId();
  const isBuy = side === 'buy';
  return (
    <View onLayout={onLayout} style={[StyleSheet.absoluteFill, mirrored]}>
      {width > 0 && height > 0 && (
        <Svg width={width} height={height}>
          <Defs>
            <LinearGradient
              id={gradient}
              gradientUnits="userSpaceOnUse"
              x1={168.5}
              y1={0}
              x2={19.6229}
              y2={89.8536}
            >
              <Stop offset={0} stopColor={Colors.white} stopOpacity={isBuy ? 0.2 : 0.1} />
              <Stop offset={1} stopColor={Colors.white} stopOpacity={isBuy ? 0.1 : 0.06} />
            </LinearGradient>
          </Defs>
          <Path d={getOutline(width, height, 0, isBuy)} fill={`url(#${gradient})`} />
          <Path
            d={getOutline(width, height, 1, isBuy)}
            fill="none"
            stroke={Colors.white5}
            strokeLinejoin="round"
          />
        </Svg>
      )}
    </View>
  );
}
