import type { FitLine } from './types';

export const fitLine: FitLine = () => undefined;
