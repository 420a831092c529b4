import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { pressTab } from 'src/shared/navigation/TopTabs';
import type { TopTabsProps } from 'src/shared/ui/TopBar/UnderlinedTabs';

/** A pill for each page. */
export const Bar = ({ state, descriptors, navigation }: TopTabsProps) => (
  <View role="tablist" style={styles.bar}>
    {state.routes.map((route, index) => {
      const { tabBarLabel, title = route.name } = descriptors[route.key]?.options ?? {};
      const isSelected = index === state.index;
      return (
        <TouchableOpacity
          key={route.key}
          role="tab"
          aria-selected={isSelected}
          activeOpacity={0.7}
          onPress={() => pressTab(navigation, route, isSelected)}
          style={[styles.tab, isSelected && styles.selected]}
          testID={`${route.name}-${isSelected}`}
        >
          <FittedLine
            as={TextStyles.CalloutM}
            style={{ color: isSelected ? Colors.darkPurple : Colors.white }}
          >
            {typeof tabBarLabel === 'string' ? tabBarLabel : title}
          </FittedLine>
        </TouchableOpacity>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: rem(8), paddingHorizontal: rem(16) },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: rem(44),
    paddingHorizontal: rem(8),
    borderRadius: rem(22),
    backgroundColor: Colors.white30,
  },
  selected: { backgroundColor: Colors.white },
});
