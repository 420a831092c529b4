export * from './sessionSlice';
export * from './sessionSelectors';
