import type { Scope } from '../Scope';
import { Category } from './Category';
import { Product } from './Product';
import { Total } from './Total';

/** How much is locked in jars. */
export function Growing({ category, productId }: Scope) {
  if (category) return <Category category={category} />;
  return productId ? <Product productId={productId} /> : <Total />;
}
