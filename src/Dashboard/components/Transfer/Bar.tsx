/*
 * Draws one tab for each route of the navigator, all in a single rounded row. A tab's options are
 * found by its route's key, and its index against `state.index` tells whether it is focused. That
 * decides its colours and test id, and goes to `pressTab` along with the press.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { pressTab } from 'src/shared/navigation/TopTabs';
import { transferScreen } from 'src/shared/testIds';
import type { TopTabsProps } from 'src/shared/ui/TopBar/UnderlinedTabs';

/** The tabs of a top-tab navigator as equal parts of one pill. */
export const Bar = ({ state, descriptors, navigation }: TopTabsProps) => (
  <View role="tablist" style={styles.bar}>
    {state.routes.map((route, index) => {
      // A route without a descriptor still gets a tab, named after the route. `tabBarLabel` is
      // used below only when it is a text; in its other forms the title takes its place.
      const { tabBarLabel, title = route.name, tabBarIcon } = descriptors[route.key]?.options ?? {};
      const focused = index === state.index;
      const color = focused ? Colors.white : Colors.white60;
      return (
        <TouchableOpacity
          key={route.key}
          role="tab"
          aria-selected={focused}
          activeOpacity={0.7}
          onPress={() => pressTab(navigation, route, focused)}
          style={[styles.tab, focused && styles.focused]}
          testID={focused ? transferScreen.barButtonFocused : transferScreen.barButtonNotFocused}
        >
          {tabBarIcon?.({ focused, color })}
          <TextStyles.FootnoteCaps
            numberOfLines={1}
            style={[styles.label, { color }]}
            testID={transferScreen.barButtonTitle}
          >
            {typeof tabBarLabel === 'string' ? tabBarLabel : title}
          </TextStyles.FootnoteCaps>
        </TouchableOpacity>
      );
    })}
  </View>
);

/**
 * The radius is half the minimum height, 22 of 44, which makes the ends round. A taller tab would
 * need a larger one.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    marginHorizontal: rem(16),
    borderRadius: rem(22),
    backgroundColor: Colors.white5,
  },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    minHeight: rem(44),
    paddingHorizontal: rem(12),
    borderRadius: rem(22),
  },
  focused: { backgroundColor: Colors.white10 },
  label: { flexShrink: 1 },
});
