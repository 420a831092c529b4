/*
 * Shows a bright chip that asks for an EVM chain and leaves the tap to its caller, with both icons
 * in the dark purple of the chip's text.
 */
import { FormattedMessage } from 'react-intl';
import { Colors, Icon, IconType } from 'src/shared/design';
import { Chip } from './Chip';
import { LinkIcon } from './icons';

const messages = {
  title: {
    id: 'MultichainPortfolio.components.Send.InputAddress.WalletSearch.ChainSelect.title',
    defaultMessage: 'Select EVM chain',
  },
};

export const ChainSelect = ({ onPress }: { onPress: () => void }) => (
  <Chip
    look="bright"
    icon={<LinkIcon color={Colors.darkPurple} />}
    endIcon={<Icon type={IconType.CHEVERON_UP} color={Colors.darkPurple} />}
    onPress={onPress}
  >
    <FormattedMessage {...messages.title} />
  </Chip>
);
