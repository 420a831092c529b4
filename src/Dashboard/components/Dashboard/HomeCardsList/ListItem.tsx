import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { rem } from 'src/shared/design';
import { cardSpacing } from '../HomeCard';
import type { Fold } from './foldDeck';

const UNFOLDED: Fold = { translateY: 0, scale: 1, isVisible: true };
const UNFOLDING_TIME = 300;

interface Props {
  kind: string;
  index: number;
  /** Absent while the deck is unfolded. */
  fold?: Fold;
  isAnimated: boolean;
  onHeight: (kind: string, height: number) => void;
  children: ReactNode;
}

/** It keeps its place in the layout and is only moved, so that the list is as long folded as unfolded. */
export function ListItem({ kind, index, fold = UNFOLDED, isAnimated, onHeight, children }: Props) {
  const { translateY, scale, isVisible } = fold;
  const transition = {
    transitionDuration: isAnimated ? UNFOLDING_TIME : 0,
    transitionTimingFunction: 'ease-in-out',
  } as const;

  return (
    <Animated.View
      onLayout={({ nativeEvent }) => onHeight(kind, nativeEvent.layout.height)}
      style={{
        zIndex: -index,
        opacity: isVisible ? 1 : 0,
        pointerEvents: isVisible ? 'auto' : 'none',
        transform: [{ translateY }, { scale }],
        transitionProperty: ['transform', 'opacity'],
        ...transition,
      }}
      testID={`homeCard-${kind}`}
    >
      {children}
      {/* A card that lies behind another is in its shade. */}
      <Animated.View
        style={[
          styles.shade,
          {
            opacity: scale < 1 ? Math.min(1, 0.3 + 0.25 * index) : 0,
            transitionProperty: 'opacity',
            ...transition,
          },
        ]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  shade: {
    ...StyleSheet.absoluteFill,
    ...cardSpacing,
    borderRadius: rem(16),
    backgroundColor: '#2A0F58',
    pointerEvents: 'none',
  },
});
