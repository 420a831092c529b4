import BottomSheet, {
  BottomSheetScrollView,
  type BottomSheetProps,
  type BottomSheetScrollViewMethods,
} from '@gorhom/bottom-sheet';
import { memo, useCallback, useEffect, useMemo, useRef, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { useFrameSize } from 'platform/frame';
import { movedOften } from 'platform/motion';
import { isLegacyDeposit } from 'src/Grow/model/legacy';
import { rem } from 'src/shared/design';
import { PAGING_DIRECTION } from 'src/shared/hooks/usePaging';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { DefiJarDescription } from '../DefiJarDescription';
import { JarDescription } from '../JarDescription';
import { NewJarDescription } from '../NewJarDescription';
import { Background, cardCorners, PlaceholderBackground } from './backgrounds';
import { keyOf, type Entry } from './ring';

/** The direction in which a finger first goes this far decides whether it lifts the card or turns the page. */
const firstMove = { activeOffsetY: [-10, 10], failOffsetX: [-10, 10] } satisfies Partial<BottomSheetProps>;

interface CardProps {
  item: Entry;
  /** The height of the card at rest. */
  snapPoint: number;
  onCreateNewJar: () => void;
}

/** One page of the carousel. */
export function CarouselItem({
  slot,
  position,
  active,
  ...card
}: CardProps & { active: boolean; slot: number; position: SharedValue<number> }) {
  const { width } = useFrameSize();
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: PAGING_DIRECTION * (slot - position.get()) * width }],
  }));

  const sheet = useRef<BottomSheet>(null);
  const list = useRef<BottomSheetScrollViewMethods>(null);
  const reset = useCallback(() => {
    list.current?.scrollTo({ y: 0, animated: false });
    sheet.current?.collapse({ duration: 1 });
  }, []);
  const key = keyOf(card.item);
  // A card that has left the view, or now tells of another jar, starts from its resting place again.
  useEffect(() => {
    if (active) return reset;
  }, [active, key, reset]);

  return (
    <Animated.View
      aria-hidden={!active}
      // Or a browser's tab key would lead into a card that is out of sight.
      {...{ inert: !active }}
      pointerEvents="box-none"
      style={[StyleSheet.absoluteFill, movedOften, place]}
      testID={active ? 'activeJarPage' : undefined}
    >
      <Card {...card} {...{ sheet, list }} />
    </Animated.View>
  );
}

interface Handles {
  sheet: Ref<BottomSheet>;
  list: Ref<BottomSheetScrollViewMethods>;
}

/** A sheet that can be pulled up over the pictures. It is not drawn again for coming into view. */
const Card = memo(function Card({ item, snapPoint, onCreateNewJar, sheet, list }: CardProps & Handles) {
  const snapPoints = useMemo(() => [snapPoint, '100%'], [snapPoint]);
  const paddingBottom = useTabBarInset() + rem(16);

  return (
    <BottomSheet
      ref={sheet}
      accessible={false}
      snapPoints={snapPoints}
      enableDynamicSizing={false}
      animateOnMount={false}
      // Room for it would be laid out anew at every frame of a drag.
      enableOverDrag={false}
      overDragResistanceFactor={0}
      handleComponent={null}
      backgroundComponent={item ? Background : PlaceholderBackground}
      {...firstMove}
    >
      <BottomSheetScrollView
        ref={list}
        showsVerticalScrollIndicator={false}
        style={cardCorners}
        contentContainerStyle={[styles.content, { paddingBottom }]}
      >
        <Description item={item} onCreateNewJar={onCreateNewJar} />
      </BottomSheetScrollView>
    </BottomSheet>
  );
});

const Description = memo(function Description({
  item,
  onCreateNewJar,
}: Pick<CardProps, 'item' | 'onCreateNewJar'>) {
  if (!item) return <NewJarDescription />;
  if (isLegacyDeposit(item)) return <JarDescription data={item} onCreateNewJar={onCreateNewJar} />;
  return <DefiJarDescription jar={item} onCreateNewJar={onCreateNewJar} />;
});

const styles = StyleSheet.create({ content: { gap: rem(12), padding: rem(16) } });
