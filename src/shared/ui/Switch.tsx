/*
 * Gives the platform's toggle its fixed colours: the props type omits both, and they stand after
 * the spread.
 */
import { Toggle } from 'platform/toggle';
import type { ToggleProps } from 'platform/toggle/types';
import { Colors } from 'src/shared/design';

const trackColor = { true: Colors.pink, false: Colors.white10 };

export const Switch = (props: Omit<ToggleProps, 'thumbColor' | 'trackColor'>) => (
  <Toggle {...props} thumbColor={Colors.white} trackColor={trackColor} />
);
