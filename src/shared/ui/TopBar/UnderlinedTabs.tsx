import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useState, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { locales } from 'platform/locales';
import { Colors, rem } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { pressTab } from 'src/shared/navigation/TopTabs';

const ROOMY = { gap: rem(20), padding: rem(8) };
/** Three long titles fit a phone only closer together, the narrower it is. */
const CLOSER = { gap: rem(14), padding: rem(8) };
const TIGHT = { gap: rem(6), padding: rem(4) };
/** Very many Android phones are as wide as this. */
const CLOSER_FROM_WIDTH = 360;
const DIRECTION = locales.isRTL() ? -1 : 1;
const SLIDE = { duration: 200, easing: Easing.out(Easing.ease) };

export type TopTabsProps = Pick<MaterialTopTabBarProps, 'state' | 'descriptors' | 'navigation'>;

interface Props extends TopTabsProps {
  renderLabel: (label: string, isSelected: boolean) => ReactNode;
  getTestID?: (label: string) => string;
  onTabPress?: (routeName: string) => void;
}

/** The titles of a top-tab navigator in one line, with an underline that slides to the selected one. */
export function UnderlinedTabs({
  state,
  descriptors,
  navigation,
  renderLabel,
  getTestID,
  onTabPress,
}: Props) {
  const isNarrow = useIsNarrow();
  const isVeryNarrow = useIsNarrow(CLOSER_FROM_WIDTH);
  const isRoomy = !isNarrow || state.routes.length <= 2;
  const { gap, padding } = isRoomy ? ROOMY : isVeryNarrow ? TIGHT : CLOSER;
  // Places follow from the widths: a title that only moves is not laid out again in a browser.
  const [widths, setWidths] = useState<Record<string, number>>({});
  const measured = state.routes.map(({ name }) => widths[name] ?? 0);
  const width = measured[state.index] ?? 0;
  const x = measured.slice(0, state.index).reduce((before, each) => before + each + gap, 0);
  const underline = useAnimatedStyle(() => ({
    width: withTiming(width, SLIDE),
    transform: [{ translateX: withTiming(x * DIRECTION, SLIDE) }],
  }));

  return (
    <View>
      <View style={[styles.titles, { gap }]}>
        {state.routes.map(({ key, name }, index) => {
          const {
            title = name,
            tabBarAccessibilityLabel,
            tabBarButtonTestID,
          } = descriptors[key]?.options ?? {};
          const isSelected = index === state.index;
          const press = () => {
            onTabPress?.(name);
            pressTab(navigation, { key, name }, isSelected);
          };
          return (
            <TouchableOpacity
              key={key}
              role="button"
              aria-selected={isSelected}
              aria-label={tabBarAccessibilityLabel}
              activeOpacity={0.7}
              onPress={press}
              onLayout={({ nativeEvent: { layout } }) => {
                // A screen out of sight measures nothing.
                if (layout.width > 0) setWidths((known) => ({ ...known, [name]: layout.width }));
              }}
              style={[styles.title, { paddingHorizontal: padding }]}
              testID={getTestID?.(title) ?? tabBarButtonTestID}
            >
              <View style={[styles.reach, { start: -gap / 2, end: -gap / 2 }]} />
              {renderLabel(title, isSelected)}
            </TouchableOpacity>
          );
        })}
      </View>
      <Animated.View style={[styles.underline, underline]} testID="indicator" />
    </View>
  );
}

const styles = StyleSheet.create({
  titles: { flexDirection: 'row' },
  title: { flexShrink: 1 },
  reach: { position: 'absolute', top: rem(-16), bottom: rem(-16) },
  underline: {
    height: rem(2),
    marginTop: rem(6),
    borderRadius: rem(2),
    backgroundColor: Colors.white,
    pointerEvents: 'none',
  },
});
