/*
 * A gradient panel for the top of a page that makes room for the status bar and the navigation bar
 * above its children.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';

/** The head of a page. Its content begins below the bar that lies over it. */
export const HeaderCard = ({ children }: { children: ReactNode }) => {
  // Read from the device, so with an inset of 50 the content starts 50 plus rem(72) below the top
  // edge.
  const { top } = useSafeAreaInsets();
  return (
    <LinearGradient
      colors={[Colors.darkPurple, '#4b2d89']}
      style={[styles.card, { paddingTop: top + rem(72) }]}
    >
      {children}
    </LinearGradient>
  );
};

/**
 * Only the lower corners are round, as the card runs up to the top of the screen.
 */
const styles = StyleSheet.create({
  card: {
    gap: rem(20),
    paddingHorizontal: rem(16),
    paddingBottom: rem(16),
    borderBottomLeftRadius: rem(20),
    borderBottomRightRadius: rem(20),
  },
});
