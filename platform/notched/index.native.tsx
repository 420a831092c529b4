import MaskedView from '@react-native-masked-view/masked-view';
import { Path, Svg } from 'react-native-svg';
import type { NotchedProps } from './types';

export function Notched({ size, notch: { x, y, radius }, children }: NotchedProps) {
  const square = `M0 0H${size}V${size}H0Z`;
  const circle = `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`;
  const mask = (
    <Svg width={size} height={size}>
      <Path d={square + circle} fill="#fff" fillRule="evenodd" />
    </Svg>
  );
  return (
    <MaskedView maskElement={mask} style={{ width: size, height: size }}>
      {children}
    </MaskedView>
  );
}
