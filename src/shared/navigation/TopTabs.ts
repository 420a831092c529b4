import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';

/** Pages side by side under a bar of their titles, such as `TopBar`. */
export const TopTabs = createMaterialTopTabNavigator();

/** Pages stand on the ground of their screen. */
export const topTabOptions: MaterialTopTabNavigationOptions = {
  sceneStyle: { backgroundColor: 'transparent' },
};
