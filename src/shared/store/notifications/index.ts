export * from './notificationsSlice';
export * from './notificationsSelectors';
export * from './userPermission';
