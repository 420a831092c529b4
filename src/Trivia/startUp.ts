import type { StartUpHook } from 'src/shared/startUp';

export const hooks: StartUpHook[] = [];
