export * from './settingsSlice';
export * from './settingsSelectors';
