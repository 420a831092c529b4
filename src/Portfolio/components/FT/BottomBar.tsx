/*
 * Frames the buttons at the foot of a step, on a gradient with rounded top corners, and slides
 * them in together. The gradient comes before the children and fills the bar, so it lies behind
 * them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { SlidingView } from 'platform/motion';
import { Colors, rem } from 'src/shared/design';

interface Props {
  /**
   * Added to a fixed `rem(24)`, which replaces the bar's general padding at the bottom.
   */
  bottomInset?: number;
  children: ReactNode;
  testID?: string;
}

const GROUND = ['#340C3C', Colors.darkPurple] as const;

/** Holds the way on from a step of the send flow, and slides in from below. */
export const BottomBar = ({ bottomInset = 0, children, testID }: Props) => (
  <SlidingView from={rem(160)}>
    <View style={[styles.bar, { paddingBottom: bottomInset + rem(24) }]} testID={testID}>
      <LinearGradient colors={GROUND} style={styles.ground} />
      {children}
    </View>
  </SlidingView>
);

/**
 * Shared by the bar and the gradient: the bar doesn't clip its content, so the gradient has to
 * round its own corners.
 */
const corners = { borderTopLeftRadius: rem(20), borderTopRightRadius: rem(20) };

const styles = StyleSheet.create({
  bar: { ...corners, gap: rem(16), padding: rem(16), boxShadow: '0 -2px 40px rgba(0, 0, 0, 0.4)' },
  ground: { ...StyleSheet.absoluteFill, ...corners },
});
