export * from './accountSlice';
export * from './accountSelectors';
export * from './setMintingPausesAcknowledge';
