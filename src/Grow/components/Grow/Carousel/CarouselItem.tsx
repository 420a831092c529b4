/*
 * Draws one carousel page as a sheet that rests at a given height and can be pulled up. The page
 * moves with the reel through a pose worked out from its offset, while the sheet keeps its own
 * vertical position. Memoised layers separate what changes with paging (slot, active, isNear) from
 * the card's content, so a swipe need not redraw the descriptions.
 */
import { memo, useCallback, useEffect, useRef, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useFrameSize } from 'platform/frame';
import { PAGING_DIRECTION } from 'platform/paging/feel';
import { ReelItem, type Reel } from 'platform/reel';
import { TwoStopSheet } from 'platform/twoStopSheet';
import type { TwoStopSheetHandle } from 'platform/twoStopSheet/types';
import { isLegacyDeposit } from '../../../model/legacy';
import { rem } from 'src/shared/design';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { DefiJarDescription } from '../DefiJarDescription';
import { JarDescription } from '../JarDescription';
import { NewJarDescription } from '../NewJarDescription';
import { IsCardNear, Unhurried } from '../Unhurried';
import { Background, cardCorners, PlaceholderBackground } from './backgrounds';
import { keyOf, type Entry } from './ring';

/**
 * These props go on to Card unchanged, and must keep their identity between renders for its memo
 * to help.
 */
interface CardProps {
  item: Entry;
  /** The height of the card at rest. */
  snapPoint: number;
  onCreateNewJar: () => void;
}

/**
 * The paging props stop at CarouselItem; isNear reaches the content through IsCardNear instead of
 * a prop.
 */
interface PageProps extends CardProps {
  reel: Reel;
  slot: number;
  active: boolean;
  isNear: boolean;
}

/** One page of the carousel. */
export const CarouselItem = memo(function CarouselItem({ reel, slot, active, isNear, ...card }: PageProps) {
  const { width } = useFrameSize();
  const getPose = useCallback(
    (offset: number) => {
      'worklet';
      // Offset is counted in pages: at a width of 375, an offset of 1 puts the page 375 to one
      // side, and PAGING_DIRECTION decides which. The 'worklet' mark lets the animation call this
      // off the JavaScript thread.
      return { translateX: PAGING_DIRECTION * offset * width };
    },
    [width],
  );

  const sheet = useRef<TwoStopSheetHandle>(null);
  const key = keyOf(card.item);
  // A card that has left the view, or now tells of another jar, starts from its resting place again.
  useEffect(() => {
    // Returns reset as the effect's cleanup and does not call it here. React runs it when active
    // turns false, when the key changes or on unmount. It is called without its handle, so reset
    // must not rely on 'this'.
    if (active) return sheet.current?.reset;
  }, [active, key]);

  // Pages off view stay mounted but are hidden from screen readers. With 'box-none' the page
  // itself takes no touches, so those beside its card reach the pictures beneath.
  return (
    <ReelItem
      {...{ reel, slot, getPose }}
      aria-hidden={!active}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
      testID={`frontJar-${card.item?.state ?? 'empty'}-${active}`}
    >
      <IsCardNear value={isNear}>
        <Unhurried>
          <Card {...card} sheet={sheet} />
        </Unhurried>
      </IsCardNear>
    </ReelItem>
  );
});

/** A sheet that can be pulled up over the pictures. It is not drawn again for coming into view. */
const Card = memo(function Card({
  item,
  snapPoint,
  onCreateNewJar,
  sheet,
}: CardProps & { sheet: Ref<TwoStopSheetHandle> }) {
  // Keeps the end of the content clear of the tab bar; it overrides the bottom part of the padding
  // set in styles.content.
  const paddingBottom = useTabBarInset() + rem(16);
  return (
    <TwoStopSheet
      ref={sheet}
      restingHeight={snapPoint}
      background={item ? Background : PlaceholderBackground}
      style={cardCorners}
      contentStyle={[styles.content, { paddingBottom }]}
    >
      <Description item={item} onCreateNewJar={onCreateNewJar} />
    </TwoStopSheet>
  );
});

const Description = memo(function Description({
  item,
  onCreateNewJar,
}: Pick<CardProps, 'item' | 'onCreateNewJar'>) {
  // The empty entry has to go first, since the legacy test needs an item. What passes both checks
  // is a Jar.
  if (!item) return <NewJarDescription />;
  if (isLegacyDeposit(item)) return <JarDescription data={item} onCreateNewJar={onCreateNewJar} />;
  return <DefiJarDescription jar={item} onCreateNewJar={onCreateNewJar} />;
});

const styles = StyleSheet.create({ content: { gap: rem(12), padding: rem(16) } });
