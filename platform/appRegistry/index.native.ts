import { AppRegistry } from 'react-native';
import { beginLaunch } from './oncePerLaunch';
import type { RegisterApp } from './types';

/** The name under which the phone projects that the toolkit generates start an app. */
const GENERATED_NAME = 'main';

export const registerApp: RegisterApp = (name, getComponent) => {
  const launch = () => {
    beginLaunch();
    return getComponent();
  };
  AppRegistry.registerComponent(name, launch);
  AppRegistry.registerComponent(GENERATED_NAME, launch);
};
