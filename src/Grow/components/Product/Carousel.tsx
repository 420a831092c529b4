import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedReaction, useSharedValue, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useFrameSize } from 'platform/frame';
import { usePagedItem, usePaging } from 'platform/paging/usePaging';
import type { JarProduct } from '../../model/records';
import { useLatest } from 'src/shared/hooks/useLatest';
import { jarCreation } from 'src/shared/testIds';
import { wrap } from 'src/utils/lists';
import { ProductView } from './ProductView';

interface Props {
  products: JarProduct[];
  /** Names the product in front. */
  index: number;
  /** Follows how far the page nearest the middle is scrolled. */
  backdropOffset: SharedValue<number>;
  onSwiped: (product: JarProduct) => void;
}

/** The products side by side and without end. Pages are counted on past the last; three of them are drawn. */
export function Carousel({ products, index, backdropOffset, onSwiped }: Props) {
  const { width } = useFrameSize();
  const count = products.length;
  const [middle, setMiddle] = useState(index);
  const restingPage = useRef(index);
  const latest = useLatest({ products, onSwiped });

  const onSettled = useCallback(
    (page: number) => {
      if (page === restingPage.current) return;
      restingPage.current = page;
      const product = latest.current.products[wrap(page, count)];
      if (product) latest.current.onSwiped(product);
    },
    [count, latest],
  );
  const { position, gesture } = usePaging({
    count,
    interval: width,
    oneAtATime: true,
    initialPage: index,
    loops: count > 1,
    onSettled,
  });

  useAnimatedReaction(
    () => Math.round(position.get()),
    (page, before) => {
      if (page !== before) scheduleOnRN(setMiddle, page);
    },
  );

  // A link has named another product, or the list has changed: the page stays the one that the title names.
  useEffect(() => {
    if (count > 1 && wrap(restingPage.current, count) === index) return;
    restingPage.current = index;
    position.set(index);
  }, [count, index, position]);

  return (
    <GestureDetector gesture={gesture.enabled(count > 1)} touchAction="pan-y">
      <View style={styles.window} testID={jarCreation.carousel}>
        {(count > 1 ? [middle - 1, middle, middle + 1] : [0]).map((page) => {
          const product = products[wrap(page, count)];
          return (
            product && (
              <Page
                key={`${page} ${product.product_id}`}
                product={product}
                page={page}
                position={position}
                width={width}
                isInFront={page === middle}
                backdropOffset={backdropOffset}
              />
            )
          );
        })}
      </View>
    </GestureDetector>
  );
}

interface PageProps extends Pick<Props, 'backdropOffset'> {
  product: JarProduct;
  page: number;
  position: SharedValue<number>;
  width: number;
  isInFront: boolean;
}

function Page({ product, page, position, width, isInFront, backdropOffset }: PageProps) {
  const moved = usePagedItem(position, width, page);
  const offset = useSharedValue(0);
  const onScrollOffset = useCallback((y: number) => offset.set(y), [offset]);
  useAnimatedReaction(
    () => (isInFront ? offset.get() : undefined),
    (y) => {
      if (y !== undefined) backdropOffset.set(y);
    },
  );
  return (
    <Animated.View
      aria-hidden={!isInFront}
      style={[StyleSheet.absoluteFill, moved]}
      testID={isInFront ? 'productPage' : undefined}
    >
      <ProductView product={product} onScrollOffset={onScrollOffset} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ window: { flex: 1, overflow: 'hidden', userSelect: 'none' } });
