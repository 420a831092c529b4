export * from './configSlice';
export * from './configSelectors';
export * from './featureFlag';
