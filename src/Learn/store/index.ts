export * from './learnSelectors';
export { learnActions } from './learnSlice';
