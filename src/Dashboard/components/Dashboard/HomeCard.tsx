// What the cards of the home column have in common. @shared
import type { ComponentProps } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { useFrameSize } from 'platform/frame';
import type { PictureProps } from 'platform/picture/types';
import { Button, ButtonColor, Colors, rem } from 'src/shared/design';
import type { ButtonProps } from 'src/shared/design/Button/Button';
import { DESIGN_WIDTH } from 'src/shared/hooks/useIsNarrow';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { PressableScale } from 'src/shared/ui/PressableScale';

/** The room around a card of the column. */
export const cardSpacing = { marginHorizontal: rem(16), marginVertical: rem(8) };

/** A card's surface. It is opaque, since folded cards lie on each other. */
export const HomeCard = ({ style, children, ...props }: ComponentProps<typeof PressableScale>) => (
  <PressableScale delayAnimation weight="light" {...props} style={[styles.card, style]}>
    {children}
    <View style={styles.rim} />
  </PressableScale>
);

/** Fills the card behind its content. Its subject stands at the end of the lines, in every language. */
export const CardPicture = ({ isMirrored = true, ...props }: PictureProps & { isMirrored?: boolean }) => (
  <View aria-hidden style={[styles.fill, isMirrored && mirrored]}>
    <FastImage resizeMode="cover" {...props} style={styles.picture} />
  </View>
);

interface MotifProps extends Omit<PictureProps, 'style'> {
  /** Width to height. */
  ratio: number;
  style?: StyleProp<ViewStyle>;
}

/** A picture at the card's end, as high as the card unless its style says otherwise. */
export function CardMotif({ ratio, style, ...props }: MotifProps) {
  // On a narrow screen the picture makes way for the text.
  const marginEnd = Math.min(0, useFrameSize().width - DESIGN_WIDTH) * 0.7;
  const { maxHeight } = StyleSheet.flatten(style) ?? {};
  // Phones would limit the height alone, and the picture would stand apart from the card's edge.
  const maxWidth = typeof maxHeight === 'number' ? maxHeight * ratio : undefined;
  return (
    // Phones leave the card's padding out of a share of its height, but for what lies in a view that fills it.
    <View aria-hidden style={styles.fill}>
      <View style={[styles.motif, { aspectRatio: ratio, marginEnd, maxWidth }, style]}>
        <FastImage resizeMode="contain" {...props} style={styles.picture} />
      </View>
    </View>
  );
}

export const CardButton = ({ style, ...props }: ButtonProps) => (
  <Button color={ButtonColor.WHITE} {...props} style={[styles.button, style]} />
);

const styles = StyleSheet.create({
  card: { borderRadius: rem(16), overflow: 'hidden', backgroundColor: Colors.darkPurple },
  rim: {
    ...StyleSheet.absoluteFill,
    borderRadius: rem(16),
    borderWidth: 1,
    borderColor: Colors.white10,
    pointerEvents: 'none',
  },
  fill: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
  motif: { position: 'absolute', end: 0, bottom: 0, height: '100%' },
  button: { alignSelf: 'flex-start', maxWidth: '100%' },
});
