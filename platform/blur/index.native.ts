/*
 * Among the phones, only iOS counts as able to blur.
 */
import { OS } from '../os';
import type { CanBlur } from './types';

export const canBlur: CanBlur = OS === 'ios';
