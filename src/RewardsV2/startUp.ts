import type { WarmUp } from 'src/shared/startUp';

export const warmUp: WarmUp[] = [];
