import { Circle, G, Path, type SvgProps } from 'react-native-svg';
import { stepsSign } from 'libs/design-kit/icons/signs';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';
import { WORD_MARK } from './wordMark';

/** Footprints in a ring, 26 across. */
const Emblem = ({ color }: Pick<SvgProps, 'color'>) => (
  <G>
    <Circle cx={13} cy={13} r={11.8} fill="none" stroke={color} strokeWidth={2.2} />
    <Path d={stepsSign.path} fill={color} transform="translate(7.7 6.2) scale(0.136)" />
  </G>
);

/** The companion app's emblem and name, 137 by 26 unless a style says otherwise. */
export const RavovozodLogo = ({ color = Colors.orange, ...props }: SvgProps) => (
  <ScalableSvg size={[137, 26]} role="img" aria-label="Ravovozod" {...props}>
    <Emblem color={color} />
    <Path d={WORD_MARK} fill={color} />
  </ScalableSvg>
);

export const RavovozodLogoWhite = (props: SvgProps) => <RavovozodLogo color={Colors.white} {...props} />;

/** The emblem alone, 17 by 17 unless a style says otherwise. */
export const RavovozodIcon = ({ color = Colors.white, ...props }: SvgProps) => (
  <ScalableSvg size={[17, 17]} viewBox="0 0 26 26" {...props}>
    <Emblem color={color} />
  </ScalableSvg>
);

/** The footprints without their ring, for small labels. */
export const RavovozodSignIcon = ({ opacity }: { opacity?: number }) => (
  <ScalableSvg size={[17, 16]}>
    <Path
      d={stepsSign.path}
      fill={Colors.white}
      opacity={opacity}
      transform="translate(2.6 0.5) scale(0.15)"
    />
  </ScalableSvg>
);
