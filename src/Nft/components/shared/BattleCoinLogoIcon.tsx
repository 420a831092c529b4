import { useIntl } from 'react-intl';
import { Circle, Path, type SvgProps } from 'react-native-svg';
import { battleCoinSign } from 'libs/design-kit/icons/signs';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

const messages = {
  name: { id: 'Nft.components.shared.BattleCoinLogoIcon.name', defaultMessage: 'Battle Coins' },
};

/** The battle coins' emblem, before amounts of them. Elsewhere it takes an empty label. */
export const BattleCoinLogoIcon = ({ tint = Colors.white, ...props }: SvgProps & { tint?: string }) => (
  <ScalableSvg size={[25, 24]} aria-label={useIntl().formatMessage(messages.name)} {...props}>
    <Circle cx={12.5} cy={12} r={11} stroke={tint} strokeWidth={2} fill="none" />
    <Path d={battleCoinSign.path} fill={tint} transform="translate(7.7 5.8) scale(0.124)" />
  </ScalableSvg>
);
