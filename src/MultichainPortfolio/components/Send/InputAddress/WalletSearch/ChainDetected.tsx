/*
 * Shows a green chip that says which kind of chain was detected.
 */
import { FormattedMessage } from 'react-intl';
import { Colors } from 'src/shared/design';
import type { ChainInterface } from '../../../../store/networksOfToken';
import { Chip } from './Chip';
import { CheckIcon } from './icons';

/**
 * The keys have to match the values of ChainInterface, because the message is looked up by the
 * chain itself; a chain without an entry would have no text.
 */
const messages = {
  evm: {
    id: 'MultichainPortfolio.components.Send.InputAddress.WalletSearch.ChainDetected.evm',
    defaultMessage: 'EVM chain detected',
  },
  near: {
    id: 'MultichainPortfolio.components.Send.InputAddress.WalletSearch.ChainDetected.near',
    defaultMessage: 'NEAR chain detected',
  },
};

export const ChainDetected = ({ chain }: { chain: ChainInterface }) => (
  <Chip look="good" icon={<CheckIcon color={Colors.tealGreen} />}>
    <FormattedMessage {...messages[chain]} />
  </Chip>
);
