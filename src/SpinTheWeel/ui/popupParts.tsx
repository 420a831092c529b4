/*
 * Gives the wheel's popups their common look: centred text and a gradient panel around the prize.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';

/**
 * Passed as a style to the titles and texts of several popups, so a change here shows in each of
 * them.
 */
export const popupText: TextStyle = { textAlign: 'center' };

/** What was won, as the popups show it. */
export const PrizePanel = ({ children }: { children: ReactNode }) => (
  <LinearGradient
    colors={['#170838', '#4A14A8']}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={styles.panel}
  >
    {children}
  </LinearGradient>
);

/**
 * `overflow` clips the children to the rounded corners; without it a child with its own
 * background, such as the conversion band, would show square corners.
 */
const styles = StyleSheet.create({
  panel: {
    alignSelf: 'center',
    minWidth: '60%',
    borderRadius: rem(16),
    borderWidth: 1,
    borderColor: Colors.white10,
    overflow: 'hidden',
  },
});
