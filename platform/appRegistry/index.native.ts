import { AppRegistry } from 'react-native';
import type { RegisterApp } from './types';

/** The name under which the phone projects that the toolkit generates start an app. */
const GENERATED_NAME = 'main';

export const registerApp: RegisterApp = (name, getComponent) => {
  AppRegistry.registerComponent(name, getComponent);
  AppRegistry.registerComponent(GENERATED_NAME, getComponent);
};
