/*
 * Shows a row of text tabs with an underline that moves to the selected one. The parent owns the
 * selection: a press just reports the index, and the line moves when the new value comes back as a
 * prop. Each tab stores its measured frame here, and the line is placed from the frame of the
 * selected tab.
 */
import { useState } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, TouchableOpacity, View, type LayoutRectangle, type ViewStyle } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';
import { touchReach } from 'libs/design-kit/touchReach';
import { triggerHaptic } from 'platform/haptics';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';

interface Props<Index extends number> {
  tabs: readonly { index: Index; text: MessageDescriptor }[];
  selected: Index;
  onChange: (index: Index) => void;
}

/** How far beyond its text a tab can be touched. */
const REACH = rem(12);

/** Tabs over a line that glides to the selected one. */
export function MaterialTabs<Index extends number>({ tabs, selected, onChange }: Props<Index>) {
  // Filled as the tabs report their layout, and again when a text changes its width. The updater
  // form matters, because several tabs report in a row and each must keep what the others stored.
  const [places, setPlaces] = useState<Partial<Record<number, LayoutRectangle>>>({});
  const { x = 0, width = 0 } = places[selected] ?? {};
  // The frame counts REACH on both sides, which the line leaves out: with a REACH of 12, a tab at
  // 96 that is 84 wide gets a line at 108 that is 60 wide. Before the first layout the width would
  // be negative, so it is held at 0 and no line shows.
  const line = { width: Math.max(0, width - 2 * REACH), transform: [{ translateX: x + REACH }] };

  const select = (index: Index) => {
    // A press on the open tab gives no haptic and no call.
    if (index === selected) return;
    triggerHaptic('selection');
    onChange(index);
  };

  return (
    <View role="tablist" style={styles.row}>
      {tabs.map(({ index, text }) => (
        <TouchableOpacity
          key={index}
          role="tab"
          aria-selected={index === selected}
          activeOpacity={0.7}
          onPress={() => select(index)}
          onLayout={({ nativeEvent: { layout } }) => setPlaces((known) => ({ ...known, [index]: layout }))}
          style={touchReach(REACH)}
        >
          <Animated.View style={[brightening, { opacity: index === selected ? 1 : 0.6 }]}>
            <TextStyles.CalloutL>
              <FormattedMessage {...text} />
            </TextStyles.CalloutL>
          </Animated.View>
        </TouchableOpacity>
      ))}
      <Animated.View style={[styles.indicator, gliding, line]} testID={heroScreen.indicator} />
    </View>
  );
}

const gliding: CSSStyle<ViewStyle> = {
  transitionProperty: ['transform', 'width'],
  transitionDuration: 200,
  transitionTimingFunction: 'ease-out',
};

const brightening = { transitionProperty: 'opacity', transitionDuration: 100 } as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rem(20), marginHorizontal: rem(16), paddingVertical: rem(12) },
  // Places are measured from the left in every language.
  indicator: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    height: rem(3),
    borderRadius: rem(2),
    backgroundColor: Colors.white,
  },
});
