/*
 * Stacks one card per product that the hook returns for the category, in the hook's order. An
 * empty result still leaves the stack itself, with its top margin.
 */
import { StyleSheet, View } from 'react-native';
import { useProductsPerCategory } from '../../hooks/usePerCategory';
import { JarProductCategory } from '../../model/records';
import { rem } from 'src/shared/design';
import { Product } from './Product';

export const Products = ({ category }: { category: JarProductCategory }) => (
  <View style={styles.stack}>
    {useProductsPerCategory(category).map((product) => (
      <Product key={product.product_id} product={product} />
    ))}
  </View>
);

const styles = StyleSheet.create({ stack: { gap: rem(10), marginTop: rem(10), marginHorizontal: rem(16) } });
