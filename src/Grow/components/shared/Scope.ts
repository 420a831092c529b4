import { JarProductCategory } from '../../model/records';

/** Whose jars a header's widget speaks of: a category's, else a product's, else all. */
export interface Scope {
  category?: JarProductCategory;
  productId?: string;
}
