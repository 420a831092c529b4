import { View, type ViewStyle } from 'react-native';
import type { NotchedProps } from './types';

/** A square out of which a circle is cut, so that what lies behind shows through. */
export function Notched({ size, notch: { x, y, radius }, children }: NotchedProps) {
  const mask = `radial-gradient(circle at ${x}px ${y}px, transparent ${radius - 0.5}px, #000 ${radius + 0.5}px)`;
  const style: object = { width: size, height: size, maskImage: mask };
  return <View style={style as ViewStyle}>{children}</View>;
}
