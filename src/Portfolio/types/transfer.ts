import type { ComponentType } from 'react';
import type { MessageDescriptor } from 'react-intl';
import type { ViewProps } from 'react-native';
import {
  CrossIcon,
  EmptyIcon,
  LoadingIcon,
  TickIcon,
} from 'src/Authentication/components/UniversalLogin/StateIcons';
import { Colors } from 'src/shared/design';
import { SearchState } from './SearchState';

const messages = {
  disabled: { id: 'Portfolio.types.transfer.disabled', defaultMessage: 'Search a wallet name or address' },
  searchAction: { id: 'Portfolio.types.transfer.searchAction', defaultMessage: 'Search' },
  loading: { id: 'Portfolio.types.transfer.loading', defaultMessage: 'Searching' },
  continueAction: { id: 'Portfolio.types.transfer.continueAction', defaultMessage: 'Continue' },
  noAddress: { id: 'Portfolio.types.transfer.noAddress', defaultMessage: 'Incorrect wallet name or address' },
  inputDescription: {
    id: 'Portfolio.types.transfer.inputDescription',
    defaultMessage: 'Type a ROZIV wallet name or a wallet address',
  },
  validInputDescription: {
    id: 'Portfolio.types.transfer.validInputDescription',
    defaultMessage: 'We found a wallet with this name',
  },
  validAddressInputDescription: {
    id: 'Portfolio.types.transfer.validAddressInputDescription',
    defaultMessage: 'We found a wallet with this address',
  },
  noUserError: {
    id: 'Portfolio.types.transfer.noUserError',
    defaultMessage: 'No match with the user name. Try pasting in the wallet address instead.',
  },
  noAddressError: {
    id: 'Portfolio.types.transfer.noAddressError',
    defaultMessage: 'Wallet address not found. Make sure you are using a Near address',
  },
};

interface SearchConfig {
  button: { isDisabled: boolean; title: MessageDescriptor };
  input: {
    icon: ComponentType<ViewProps & { onPress?: () => void }>;
    description: MessageDescriptor;
    descriptionColor: string;
    borderColor: string;
  };
}

type Input = SearchConfig['input'];

const enabled = (title: MessageDescriptor) => ({ isDisabled: false, title });
const disabled = (title: MessageDescriptor) => ({ isDisabled: true, title });

const plain = (icon: Input['icon']): Input => ({
  icon,
  description: messages.inputDescription,
  descriptionColor: Colors.white60,
  borderColor: 'transparent',
});
const coloured = (icon: Input['icon'], description: MessageDescriptor, color: string): Input => ({
  icon,
  description,
  descriptionColor: color,
  borderColor: color,
});

const configs: Record<SearchState, SearchConfig> = {
  [SearchState.EMPTY]: { button: disabled(messages.disabled), input: plain(EmptyIcon) },
  [SearchState.DEFAULT]: { button: enabled(messages.searchAction), input: plain(EmptyIcon) },
  [SearchState.LOADING]: { button: disabled(messages.loading), input: plain(LoadingIcon) },
  [SearchState.USER_FOUND]: {
    button: enabled(messages.continueAction),
    input: coloured(TickIcon, messages.validInputDescription, Colors.tealGreen),
  },
  [SearchState.USER_NOT_FOUND]: {
    button: disabled(messages.noAddress),
    input: coloured(CrossIcon, messages.noUserError, Colors.red),
  },
  [SearchState.ADDRESS_FOUND]: {
    button: enabled(messages.continueAction),
    input: coloured(TickIcon, messages.validAddressInputDescription, Colors.tealGreen),
  },
  [SearchState.ADDRESS_NOT_FOUND]: {
    button: disabled(messages.noAddress),
    input: coloured(CrossIcon, messages.noAddressError, Colors.red),
  },
  [SearchState.ADDRESS_CONFIRMED]: {
    button: enabled(messages.continueAction),
    input: coloured(EmptyIcon, messages.noAddressError, Colors.orange),
  },
};

export const getConfigByState = (state: SearchState): SearchConfig => configs[state];
