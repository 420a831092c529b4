import { encodeQR } from 'qr';
import { useMemo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { Colors } from 'src/shared/design';

/** How wide the three patterns are by which readers find a code, in modules. */
const EYE = 7;
/** How far the dots lie apart, in points. */
const GAP = 1;

const ring = (x: number, y: number, side: number, radius: number) => {
  const straight = side - 2 * radius;
  const corner = (dx: number, dy: number) => `a${radius} ${radius} 0 0 1 ${dx} ${dy}`;
  return [
    `M${x + radius} ${y}h${straight}${corner(radius, radius)}v${straight}${corner(-radius, radius)}`,
    `h${-straight}${corner(-radius, -radius)}v${-straight}${corner(radius, -radius)}Z`,
  ].join('');
};

function draw(value: string, size: number, logoAreaSize: number): string {
  // The encoder always adds a border.
  const modules = encodeQR(value, 'raw', { ecc: 'quartile', border: 1 })
    .slice(1, -1)
    .map((line) => line.slice(1, -1));
  const count = modules.length;
  const unit = size / count;
  const radius = (unit - GAP) / 2;
  const isInEye = (row: number, column: number) =>
    (row < EYE && (column < EYE || column >= count - EYE)) || (row >= count - EYE && column < EYE);
  const isUnderLogo = (row: number, column: number) =>
    [row, column].every((place) => Math.abs((place + 0.5) * unit - size / 2) < logoAreaSize / 2);

  const dots = modules.flatMap((line, row) =>
    line.map((isSet, column) => {
      if (!isSet || isInEye(row, column) || isUnderLogo(row, column)) return '';
      return ring(column * unit + GAP / 2, row * unit + GAP / 2, 2 * radius, radius);
    }),
  );
  const far = (count - EYE) * unit;
  const eyes = [
    [0, 0],
    [far, 0],
    [0, far],
  ].flatMap(([x = 0, y = 0]) => [
    ring(x, y, 7 * unit, 2 * unit),
    ring(x + unit, y + unit, 5 * unit, 1.2 * unit),
    ring(x + 2 * unit, y + 2 * unit, 3 * unit, unit),
  ]);
  return [...dots, ...eyes].join('');
}

interface Props {
  value: string;
  size: number;
  /** Stands in the middle, where no dots are. */
  logo: ReactNode;
  logoAreaSize: number;
}

/** A QR code of dots. So much of it is redundant that the logo may cover a part. */
export function QRCode({ value, size, logo, logoAreaSize }: Props) {
  const code = useMemo(() => draw(value, size, logoAreaSize), [value, size, logoAreaSize]);
  return (
    <View accessible role="img" aria-label={value} style={[styles.code, { width: size, height: size }]}>
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <Path d={code} fill={Colors.white} fillRule="evenodd" />
      </Svg>
      {logo}
    </View>
  );
}

const styles = StyleSheet.create({
  code: { alignItems: 'center', justifyContent: 'center', direction: 'ltr' },
});
