export * from './records';
export * from './wheelSelectors';
export { wheelActions } from './wheelSlice';
