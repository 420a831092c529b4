import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFrameSize } from 'platform/frame';
import { LinearGradient } from 'platform/gradient';
import type { PictureProps } from 'platform/picture/types';
import { Colors, rem } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { BorderPath } from '../../shared/BorderPath';
import { GlowCard } from '../../shared/GlowCard';

interface Props {
  /** Stands in both upper corners. */
  sticker: PictureProps['source'];
  children: ReactNode;
  /** Lies over the card. */
  overlay?: ReactNode;
}

const MARGIN = rem(16);
const PADDING = rem(20);
/** The room between the side of the screen and what the card holds. */
export const CARD_INSET = MARGIN + 1 + PADDING;
/** What the screen needs for the card with all its gaps. */
const ROOMY_HEIGHT = 700;

/** Whether small gaps have to keep the swipe at the card's foot in view. A narrow phone's texts take more lines. */
const useIsTight = () => {
  const { top, bottom } = useSafeAreaInsets();
  const isLow = useFrameSize().height - top - bottom < ROOMY_HEIGHT;
  return useIsNarrow() || isLow;
};

export function CardFrame({ sticker, children, overlay }: Props) {
  const [{ width, height }, onLayout] = useOnLayout();
  return (
    <GlowCard style={styles.card}>
      <View style={[styles.body, useIsTight() && styles.tightBody]} onLayout={onLayout}>
        {width > 0 && (
          <View style={styles.frame}>
            <BorderPath frameWidth={width - 20} frameHeight={height} />
          </View>
        )}
        <FastImage source={sticker} aria-hidden style={[styles.sticker, styles.atStart]} />
        <FastImage source={sticker} aria-hidden style={[styles.sticker, styles.atEnd]} />
        {children}
      </View>
      {overlay}
    </GlowCard>
  );
}

/** Holds the prize, and what goes with it. */
export const PrizePanel = ({ children }: { children: ReactNode }) => (
  <LinearGradient
    colors={['rgba(229, 76, 244, 0.2)', Colors.white10]}
    start={{ x: 1, y: 0 }}
    end={{ x: 0, y: 1 }}
    style={[styles.panel, useIsTight() && styles.tightPanel]}
  >
    {children}
  </LinearGradient>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: MARGIN, borderRadius: rem(16) },
  body: { gap: rem(24), padding: PADDING, paddingTop: rem(32), backgroundColor: Colors.darkPurple30 },
  tightBody: { gap: rem(12), paddingBottom: rem(12) },
  frame: { position: 'absolute', top: 16, left: 10, pointerEvents: 'none' },
  sticker: { position: 'absolute', top: 16, width: 20, height: 20 },
  atStart: { start: 10, transform: [{ rotate: '-19deg' }] },
  atEnd: { end: 10 },
  panel: {
    gap: rem(16),
    paddingVertical: rem(14),
    borderWidth: 1,
    borderColor: Colors.white30,
    borderRadius: rem(16),
    overflow: 'hidden',
  },
  tightPanel: { gap: rem(8), paddingVertical: rem(10) },
});
