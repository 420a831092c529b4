import type { FitLine, KeepLinesFitting } from './types';

export const fitLine: FitLine = () => undefined;
export const keepLinesFitting: KeepLinesFitting = () => undefined;
