import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import type { ComponentProps } from 'react';
import { clipped } from 'platform/clipping';

const { Navigator, Screen } = createMaterialTopTabNavigator();

// Scrolled sideways, the pages and their bar would stay askew: nothing scrolls them back.
const ClippedNavigator = ({ style, ...props }: ComponentProps<typeof Navigator>) => (
  <Navigator {...props} style={[clipped, style]} />
);

/** Pages side by side under a bar of their titles, such as `TopBar`. */
export const TopTabs = { Navigator: ClippedNavigator, Screen };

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
