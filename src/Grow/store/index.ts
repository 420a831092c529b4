export * from './cacheSelectors';
export * from './growApi';
export * from './jarCache';
export * from './jarListSelectors';
export * from './jarsSelectors';
export * from './jarsSlice';
export * from './productSelectors';
export * from './stepSelectors';
