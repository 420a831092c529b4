export { ScreenLock } from './ScreenLock';
export { ScreenLockProvider, useScreenLock } from './ScreenLockProvider';
