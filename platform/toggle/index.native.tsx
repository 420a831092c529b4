/*
 * Gives iOS the off colour as the switch's background too.
 */
import { Switch } from 'react-native';
import type { ToggleProps } from './types';

export const Toggle = (props: ToggleProps) => (
  <Switch {...props} ios_backgroundColor={props.trackColor.false} />
);
