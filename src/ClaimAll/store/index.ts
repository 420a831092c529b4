export * from './claimAllSlice';
export * from './claimAllSelectors';
