import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFrameSize } from 'platform/frame';
import { LinearGradient } from 'platform/gradient';
import { getTextGrowth } from 'platform/textGrowth';
import { Colors, rem } from 'src/shared/design';
import { PressableScale } from 'src/shared/ui/PressableScale';

/** The room between the screen's edge and a list of cards. Each card keeps a margin of its own besides. */
export const EXTERNAL_MARGIN = rem(10);

/** The small width leaves room for the edge of a carousel's next card. */
export function useCardWidths() {
  const full = useFrameSize().width - Math.round(2 * EXTERNAL_MARGIN);
  return { full, small: full + Math.round(rem(-32)) };
}

/** How far a card's texts grow with the phone's. */
export const MAX_GROWTH = 1.2;

interface RowMeasures {
  /** Of the whole row at the usual text size, in design points. */
  height: number;
  /** What the lines of text take of it. */
  textHeight: number;
}

/** Rows of a list have fixed heights: with large letters they are higher by what their texts need. */
export function getRowHeight({ height, textHeight }: RowMeasures) {
  const growth = Math.min(Math.max(getTextGrowth(), 1), MAX_GROWTH);
  return Math.round(rem(height + textHeight * (growth - 1)));
}

interface Props {
  title: string;
  isFullWidth?: boolean;
  height?: number;
  /** The card is disabled without it. */
  onPress?: () => void;
  children: ReactNode;
}

/** What the cards of prize draws and of redeemable offers have in common. */
export function CardFrame({ title, isFullWidth, height, onPress, children }: Props) {
  const { full, small } = useCardWidths();
  return (
    <View
      style={[{ width: isFullWidth ? full : small }, height ? { height } : styles.grow]}
      testID={`rewardCardContainer-${title}`}
    >
      <PressableScale
        weight="light"
        delayAnimation
        disabled={!onPress}
        onPress={onPress}
        style={[styles.grow, styles.card]}
      >
        <LinearGradient colors={['rgba(255, 255, 255, 0)', Colors.white10]} style={styles.grow}>
          {children}
        </LinearGradient>
      </PressableScale>
    </View>
  );
}

const styles = StyleSheet.create({
  grow: { flexGrow: 1 },
  card: { flexShrink: 1, margin: rem(6), borderRadius: rem(16), overflow: 'hidden' },
});
