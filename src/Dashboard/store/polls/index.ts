export * from './daoSelectors';
export { daoActions } from './daoSlice';
export * from './records';
