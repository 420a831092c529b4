import { FormattedMessage } from 'react-intl';
import { Button, ButtonColor, type ButtonType } from 'src/shared/design';
import { EnergyIcon } from './icons';

const messages = {
  freeRecharge: { id: 'Nft.components.AdRefillButton.freeRecharge', defaultMessage: 'Free recharge' },
  addEnergy: { id: 'Nft.components.AdRefillButton.addEnergy', defaultMessage: 'Add Energy' },
};

interface Props {
  type?: ButtonType;
  freeRecharge?: boolean;
  loading?: boolean;
  onPress: () => void;
}

/** Gets energy back: for nothing, or for an ad. It has its own label, also in a popup that offers one. */
export const AdRefillButton = ({ type, freeRecharge = false, loading, onPress }: Props) => (
  <Button
    type={type}
    color={ButtonColor.WHITE}
    icon={<EnergyIcon aria-label="" size={19} />}
    loading={loading}
    onPress={onPress}
  >
    <FormattedMessage {...(freeRecharge ? messages.freeRecharge : messages.addEnergy)} />
  </Button>
);
