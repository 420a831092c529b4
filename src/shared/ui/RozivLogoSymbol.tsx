import { memo } from 'react';
import { G, Path, type SvgProps } from 'react-native-svg';
import { tokenSign } from 'libs/design-kit/icons/signs';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from './ScalableSvg';

/** The token's sign with its upper stroke drawn out. */
const mark = `${tokenSign.path}M1 0V17.5H-47L-57 0Z`;

interface Props extends SvgProps {
  tint?: string;
}

/** The logo mark before large Roziv amounts. */
export const RozivLogoSymbol = memo(function RozivLogoSymbol({ tint = Colors.white, ...props }: Props) {
  return (
    <ScalableSvg size={[98, 72]} {...props}>
      <G transform="scale(0.72) translate(57 0)">
        <Path d={mark} fill={tint} />
      </G>
    </ScalableSvg>
  );
});
