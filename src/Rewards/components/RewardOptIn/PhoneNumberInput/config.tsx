/*
 * Gives the phone field its icon, colours and error text for each state. The record is keyed by
 * the state type, so a state added without a config fails to compile.
 */
import type { ComponentType } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { Colors } from 'src/shared/design';
import { CrossIcon, EditIcon } from './icons';

const messages = {
  invalidInputDescription: {
    id: 'Rewards.components.RewardOptIn.PhoneNumberInput.config.invalidInputDescription',
    defaultMessage: 'Phone number is invalid',
  },
};

export const PhoneNumberState = { DEFAULT: 'default', INVALID: 'invalid' } as const;
export type PhoneNumberState = (typeof PhoneNumberState)[keyof typeof PhoneNumberState];

interface Config {
  /**
   * `EditIcon` takes no props and still fits this type, so an `onPress` handed to it does nothing.
   */
  Icon: ComponentType<{ onPress: () => void }>;
  description?: MessageDescriptor;
  color: string;
  borderColor: string;
}

const configs: Record<PhoneNumberState, Config> = {
  default: { Icon: EditIcon, color: Colors.white60, borderColor: 'transparent' },
  invalid: {
    Icon: CrossIcon,
    description: messages.invalidInputDescription,
    color: Colors.red,
    borderColor: Colors.red,
  },
};

export const getConfigByState = (state: PhoneNumberState) => configs[state];
