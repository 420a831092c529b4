export * from './claimingsSelectors';
export * from './claimingsSlice';
export * from './types';
