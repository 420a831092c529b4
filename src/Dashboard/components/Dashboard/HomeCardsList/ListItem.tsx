import { memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { movedOften } from 'platform/motion';
import { rem } from 'src/shared/design';
import { cardSpacing } from '../HomeCard';
import type { Fold } from './foldDeck';

interface Props extends Fold {
  kind: string;
  index: number;
  /** 0 in the deck, 1 in the column. */
  progress: Readonly<SharedValue<number>>;
  onHeight: (kind: string, height: number) => void;
  children: ReactNode;
}

/** It keeps its place in the layout and is only moved, so that the list is as long folded as unfolded. */
export const ListItem = memo(function ListItem(props: Props) {
  const { kind, index, progress, translateY, scale, isVisible, onHeight, children } = props;
  const moves = translateY !== 0 || scale !== 1 || !isVisible;
  // The style of a card that stays is not worked out again in every frame.
  const followed = moves ? progress : undefined;

  const folding = useAnimatedStyle(() => {
    const folded = 1 - (followed?.get() ?? 1);
    // What can't be seen has no size, and so takes no taps.
    const size = !isVisible && folded === 1 ? 0 : 1 - folded * (1 - scale);
    return {
      opacity: isVisible ? 1 : 1 - folded,
      transform: [{ translateY: folded * translateY }, { scale: size }],
    };
  });

  return (
    <Animated.View
      onLayout={({ nativeEvent }) => onHeight(kind, nativeEvent.layout.height)}
      style={[{ zIndex: -index }, moves && movedOften, folding]}
      testID={`homeCard-${kind}`}
    >
      {children}
      {scale < 1 && isVisible && <Shade depth={Math.min(1, 0.3 + 0.25 * index)} progress={progress} />}
    </Animated.View>
  );
});

/** A card that lies behind another is in its shade. */
function Shade({ depth, progress }: Pick<Props, 'progress'> & { depth: number }) {
  const fading = useAnimatedStyle(() => ({ opacity: depth * (1 - progress.get()) }));
  return <Animated.View style={[styles.shade, movedOften, fading]} />;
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
