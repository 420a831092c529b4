import { G, Path, type SvgProps } from 'react-native-svg';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

const HALF = 'M4 13.5V4H13.5V7.2H7.2V13.5ZM9 9H12.2V12.2H9Z';

/** The mark of the LNR token: two angles that interlock. */
export const LinearLogoSymbol = ({ tint = 'white', ...props }: SvgProps & { tint?: string }) => (
  <ScalableSvg size={[24, 24]} {...props}>
    <Path d={HALF} fill={tint} />
    <G transform="rotate(180 12 12)">
      <Path d={HALF} fill={tint} />
    </G>
  </ScalableSvg>
);
