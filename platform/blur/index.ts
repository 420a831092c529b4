/*
 * In a browser, views always count as able to blur.
 */
import type { CanBlur } from './types';

export const canBlur: CanBlur = true;
