import type { StartUpHook, WarmUp } from 'src/shared/startUp';

export const hooks: StartUpHook[] = [];

export const warmUp: WarmUp[] = [];
