import { useMemo, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { usePageScroll } from '../../../hooks/usePageScroll';
import {
  useClosedJarsPerProduct,
  useIdleJarsPerProduct,
  useRunningJarsPerProduct,
} from '../../../hooks/usePerProduct';
import { getJarKey } from '../../../model/legacy';
import type { Jar, JarProduct } from '../../../model/records';
import { rem } from 'src/shared/design';
import { JarView } from '../Jar';
import { SectionHeader } from './SectionHeader';

interface Props {
  product: JarProduct | undefined;
  onScrollOffset: (y: number) => void;
  /** What stands above the jars, and scrolls with them. */
  children: ReactNode;
}

const FINISHED = 'finished';
type Row = Jar | typeof FINISHED;

const keyOf = (row: Row) => (row === FINISHED ? row : getJarKey(row));
const renderRow = ({ item }: { item: Row }) =>
  item === FINISHED ? <SectionHeader /> : <JarView jar={item} />;

/** A page that ends in the user's jars of a product: the running ones, then the idle and the closed ones. */
export function JarsList({ product, onScrollOffset, children }: Props) {
  const productId = product?.product_id ?? '';
  const running = useRunningJarsPerProduct(productId);
  const idle = useIdleJarsPerProduct(productId);
  const closed = useClosedJarsPerProduct(productId);
  const rows = useMemo((): Row[] => {
    const finished = [...idle, ...closed];
    return finished.length > 0 ? [...running, FINISHED, ...finished] : running;
  }, [closed, idle, running]);

  return (
    <FlatList
      {...usePageScroll(onScrollOffset)}
      data={rows}
      keyExtractor={keyOf}
      renderItem={renderRow}
      ListHeaderComponent={<View style={styles.top}>{children}</View>}
      initialNumToRender={6}
      windowSize={3}
    />
  );
}

const styles = StyleSheet.create({ top: { paddingBottom: rem(10) } });
