/*
 * On phones the touchable is React Native's own `Pressable`, with nothing added.
 */
import { Pressable } from 'react-native';
import type { PlainPressable as Plain } from './types';

export const PlainPressable: Plain = Pressable;
