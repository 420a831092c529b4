import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';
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
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => onHeight(kind, nativeEvent.layout.height)}
      style={{
        zIndex: -index,
        opacity: isVisible ? 1 : 0,
        pointerEvents: isVisible ? 'auto' : 'none',
        transform: [{ translateY }, { scale }],
        transitionProperty: ['transform', 'opacity'],
        transitionDuration: isAnimated ? UNFOLDING_TIME : 0,
        transitionTimingFunction: 'ease-in-out',
      }}
      testID={`homeCard-${kind}`}
    >
      {children}
    </Animated.View>
  );
}
