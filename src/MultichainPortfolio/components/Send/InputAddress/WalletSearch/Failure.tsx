/*
 * Shows a red chip that says why the input can't be used: it is no valid address, or the selected
 * token doesn't support it.
 */
import { FormattedMessage } from 'react-intl';
import { Colors, Icon, IconType } from 'src/shared/design';
import type { AddressSearchState } from '../../../../hooks/useRecipientField';
import { Chip } from './Chip';

const messages = {
  notValid: {
    id: 'MultichainPortfolio.components.Send.InputAddress.WalletSearch.Failure.notValid',
    defaultMessage: 'Your input is not a valid address',
  },
  notSupported: {
    id: 'MultichainPortfolio.components.Send.InputAddress.WalletSearch.Failure.notSupported',
    defaultMessage: 'Your input address is not supported by selected token',
  },
};

/**
 * Just these two search states are accepted, which is why the test below can treat whatever isn't
 * 'unknown' as not supported.
 */
type Type = Extract<AddressSearchState, 'unknown' | 'not_supported'>;

export const Failure = ({ type }: { type: Type }) => (
  <Chip look="bad" icon={<Icon type={IconType.ALERT} color={Colors.lightRed} />}>
    <FormattedMessage {...(type === 'unknown' ? messages.notValid : messages.notSupported)} />
  </Chip>
);
