import { Circle, Path, type SvgProps } from 'react-native-svg';
import { tokenSign } from 'libs/design-kit/icons/signs';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from './ScalableSvg';

/** The token's sign on a pink disc. */
export const RozivLogoRoundSymbol = ({ tint = Colors.white, ...props }: SvgProps & { tint?: string }) => (
  <ScalableSvg size={[10, 10]} {...props}>
    <Circle cx={5} cy={5} r={5} fill={Colors.pink} />
    <Path d={tokenSign.path} fill={tint} transform="translate(3.15 2.5) scale(0.05)" />
  </ScalableSvg>
);
