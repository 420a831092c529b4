/*
 * Holds the gradients, panels and styles that the result cards share. Both containers apply the
 * caller's `style` after their own, so a caller can override the defaults.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import cup from 'assets/images/rewards/winner_cup.webp';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Runs from the top left corner to the bottom right, in fractions of the box's size.
 */
export const diagonal = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };
export const PURPLE = [Colors.darkPurple, 'rgb(58, 11, 61)'] as const;

export const FadingPanel = ({ children, style }: Props) => (
  <LinearGradient colors={['rgba(255, 255, 255, 0)', Colors.white5]} style={[styles.panel, style]}>
    {children}
  </LinearGradient>
);

/** A golden block under the winner's cup, which rises above it by `rise`. */
export const GoldBlock = ({ rise, children, style }: Props & { rise: number }) => (
  <View>
    <LinearGradient
      colors={['#B97A12', '#6B3A0C', '#351A12']}
      {...diagonal}
      style={[{ paddingTop: CUP_HEIGHT - rise }, style]}
    >
      {children}
    </LinearGradient>
    <FastImage source={cup} style={[styles.cup, { top: -rise }]} />
  </View>
);

/**
 * Must stand above `styles`, which reads it while the module loads; `GoldBlock` reads it on
 * rendering. With a rise of 40, the cup reaches 80 units into the block, exactly the top padding
 * that keeps the children clear of it.
 */
const CUP_HEIGHT = rem(120);

const styles = StyleSheet.create({
  panel: { gap: rem(4), padding: rem(16) },
  cup: { position: 'absolute', alignSelf: 'center', width: CUP_HEIGHT * 1.78, height: CUP_HEIGHT },
});

export const resultLooks = StyleSheet.create({
  /** The frame of a card that stands alone on the screen. */
  frame: {
    marginHorizontal: rem(30),
    borderWidth: 2,
    borderColor: Colors.white10,
    borderRadius: rem(16),
    overflow: 'hidden',
  },
  picture: { height: rem(210) },
  title: { textAlign: 'center' },
  text: { textAlign: 'center', color: Colors.white80 },
});
