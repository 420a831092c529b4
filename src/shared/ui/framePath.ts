import type { ViewStyle } from 'react-native';

export interface Size {
  width: number;
  height: number;
}

type Radii = [topLeft: number, topRight: number, bottomRight: number, bottomLeft: number];

const firstNumber = (...values: unknown[]) =>
  values.find((value): value is number => typeof value === 'number') ?? 0;

function getRadii(style: ViewStyle, isRTL: boolean): Radii {
  const { borderRadius: all } = style;
  const top = [style.borderTopStartRadius, style.borderTopEndRadius];
  const bottom = [style.borderBottomStartRadius, style.borderBottomEndRadius];
  if (isRTL) [top, bottom].forEach((corners) => corners.reverse());
  return [
    firstNumber(top[0], style.borderTopLeftRadius, all),
    firstNumber(top[1], style.borderTopRightRadius, all),
    firstNumber(bottom[1], style.borderBottomRightRadius, all),
    firstNumber(bottom[0], style.borderBottomLeftRadius, all),
  ];
}

/** Corners too large for their side shrink together, as those of plain views do. */
function fit(radii: Radii, { width, height }: Size): Radii {
  const [topLeft, topRight, bottomRight, bottomLeft] = radii;
  const factor = Math.min(
    1,
    width / (topLeft + topRight),
    width / (bottomLeft + bottomRight),
    height / (topLeft + bottomLeft),
    height / (topRight + bottomRight),
  );
  return radii.map((radius) => radius * factor) as Radii;
}

function getRoundedPath(inset: number, size: Size, radii: Radii): string {
  const [right, bottom] = [size.width - inset, size.height - inset];
  const [topLeft, topRight, bottomRight, bottomLeft] = radii.map((radius) =>
    Math.max(0, radius - inset),
  ) as Radii;
  const corner = (radius: number, x: number, y: number) => `A${radius} ${radius} 0 0 1 ${x} ${y}`;
  return [
    `M${inset + topLeft} ${inset}H${right - topRight}${corner(topRight, right, inset + topRight)}`,
    `V${bottom - bottomRight}${corner(bottomRight, right - bottomRight, bottom)}`,
    `H${inset + bottomLeft}${corner(bottomLeft, inset, bottom - bottomLeft)}`,
    `V${inset + topLeft}${corner(topLeft, inset + topLeft, inset)}Z`,
  ].join('');
}

/** The outline of a view's border: its outer and its inner edge. */
export function getFramePath(size: Size, style: ViewStyle, isRTL: boolean): string {
  const radii = fit(getRadii(style, isRTL), size);
  return getRoundedPath(0, size, radii) + getRoundedPath(firstNumber(style.borderWidth), size, radii);
}
