import type { OS as SystemName } from './types';

export const OS: SystemName = 'android';
