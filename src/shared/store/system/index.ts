export * from './systemSlice';
export * from './systemSelectors';
