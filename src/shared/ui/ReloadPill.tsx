/*
 * Draws a pill-shaped button with a one-line caption and a round icon of circling arrows at its
 * end. It keeps no state: a press goes straight to the caller, who does the reloading.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { innerTouchReach } from 'libs/design-kit/touchReach';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { circlingArrows } from './circlingArrows';
import { StrokedIcon } from './StrokedIcon';

interface Props {
  children: ReactNode;
  /**
   * May return a promise, but the pill ignores it, so the handler must deal with its own failures.
   * It gets no press event.
   */
  onPress: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Stands in a figure's place and has it read again. */
export const ReloadPill = ({ children, onPress, style }: Props) => (
  <TouchableOpacity
    role="button"
    activeOpacity={0.7}
    onPress={() => void onPress()}
    style={[styles.pill, style]}
  >
    <View style={styles.reach} />
    <TextStyles.CalloutM numberOfLines={1} style={styles.caption}>
      {children}
    </TextStyles.CalloutM>
    <View style={styles.holder}>
      <StrokedIcon
        size={[14, 14]}
        viewBox="0 0 17 16"
        path={circlingArrows.path + circlingArrows.faintPath}
      />
    </View>
  </TouchableOpacity>
);

/**
 * The holder is a circle: 14 for the icon plus 5 on each side makes 24, twice its radius. In a
 * pill 32 high that leaves 4 above and below, matching the end padding. A long caption shrinks and
 * is cut, so the icon keeps its room.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: rem(8),
    minHeight: rem(32),
    paddingStart: rem(14),
    paddingEnd: rem(4),
    borderRadius: rem(16),
    backgroundColor: Colors.white10,
  },
  reach: innerTouchReach(rem(6)),
  caption: { flexShrink: 1 },
  holder: { padding: rem(5), borderRadius: rem(12), backgroundColor: Colors.white10 },
});
