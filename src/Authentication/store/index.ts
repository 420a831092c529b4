export * from './authenticationSlice';
export * from './authenticationSelectors';
