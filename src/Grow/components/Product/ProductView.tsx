import { memo } from 'react';
import { useActiveJarsLengthPerProduct, useClosedJarsLengthPerProduct } from '../../hooks/usePerProduct';
import type { JarProduct } from '../../model/records';
import { Header } from './Header';
import { JarsList } from './JarsList';
import { Summary } from './Summary';
import { ZeroState } from './ZeroState';

interface Props {
  product: JarProduct;
  onScrollOffset: (y: number) => void;
}

export const ProductView = memo(function ProductView({ product, onScrollOffset }: Props) {
  const active = useActiveJarsLengthPerProduct(product.product_id);
  const closed = useClosedJarsLengthPerProduct(product.product_id);
  if (active + closed === 0) return <ZeroState product={product} />;
  return (
    <JarsList product={product} onScrollOffset={onScrollOffset}>
      <Header product={product} />
      <Summary product={product} />
    </JarsList>
  );
});
