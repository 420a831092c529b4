/*
 * Hands out React Native's own text component unchanged, under the type shared with the native
 * side.
 */
import { Text } from 'react-native';
import type * as Types from './types';

export const FittingText: Types.FittingText = Text;
