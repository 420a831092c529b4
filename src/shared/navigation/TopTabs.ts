import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';

/** Pages side by side under a bar of their titles, such as `TopBar`. */
export const TopTabs = createMaterialTopTabNavigator();

/** Pages stand on the ground of their screen. */
export const topTabOptions: MaterialTopTabNavigationOptions = {
  sceneStyle: { backgroundColor: 'transparent' },
};

/** What a bar does at a press on a title: its page hears of it, and comes to the front unless it objects. */
export function pressTab(
  navigation: MaterialTopTabBarProps['navigation'],
  { key, name }: { key: string; name: string },
  isSelected: boolean,
): void {
  const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
  if (!isSelected && !event.defaultPrevented) navigation.navigate(name);
}
