import { BackHandler } from 'react-native';

/** On iOS, where no app may end itself, nothing happens. */
export const exitApp = (): void => BackHandler.exitApp();
