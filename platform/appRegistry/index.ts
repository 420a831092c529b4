import { AppRegistry } from 'react-native';
import type { RegisterApp } from './types';

/** A browser has nobody who starts the app: it starts at once. */
export const registerApp: RegisterApp = (name, getComponent) => {
  AppRegistry.registerComponent(name, getComponent);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
};
