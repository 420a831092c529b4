export * from './legacy';
export * from './maths';
export * from './records';
export * from './transferAmount';
