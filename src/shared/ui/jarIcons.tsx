import { G, Path, type SvgProps } from 'react-native-svg';
import { tokenSign } from 'libs/design-kit/icons/signs';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from './ScalableSvg';

// Both outlines fill a square of 24.
const WITH_NECK =
  'M6.5 2H17.5M8 2V4.4C5.4 5.3 3.6 7.6 3.6 10.4V18Q3.6 22.4 8 22.4H16Q20.4 22.4 20.4 18V10.4C20.4 7.6 18.6 5.3 16 4.4V2';
const WITH_LID =
  'M7 1.8H17M8.6 5.4H15.4Q21 5.4 21 11V16.8Q21 22.4 15.4 22.4H8.6Q3 22.4 3 16.8V11Q3 5.4 8.6 5.4Z';

function createJarIcon(width: number, height: number, outline: string, strokeWidth: number) {
  const scale = height / 24;
  return function Jar({ color = Colors.white, children, ...props }: SvgProps) {
    return (
      <ScalableSvg size={[width, height]} {...props}>
        {children}
        <G transform={`translate(${(width - height) / 2} 0) scale(${scale})`}>
          <Path
            d={outline}
            fill="none"
            stroke={color}
            strokeWidth={strokeWidth}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Path d={tokenSign.path} fill={color} transform="translate(8.9 9.8) scale(0.082)" />
        </G>
      </ScalableSvg>
    );
  };
}

export const JarIconBig = createJarIcon(24, 24, WITH_NECK, 1.8);
export const JarIcon = createJarIcon(16, 16, WITH_LID, 2.2);
export const BalanceIcon = createJarIcon(21, 22, WITH_NECK, 1.8);
export const SmallBalanceIcon = createJarIcon(16, 16, WITH_NECK, 2.1);
