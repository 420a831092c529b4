import { StyleSheet, View } from 'react-native';
import { useRestakable } from '../../../hooks/useRestakable';
import { getProductApy } from '../../../model/maths';
import { Colors, rem } from 'src/shared/design';
import { joinWithBuilder } from 'src/utils/lists';
import { Product } from './Product';

export function Products() {
  const rows = Object.entries(useRestakable().jarsByProduct).flatMap(([id, jars]) => {
    const product = jars?.[0]?.product;
    return product ? (
      <Product key={id} name={product.name} apy={getProductApy(product)} count={jars.length} />
    ) : (
      []
    );
  });
  return (
    <View style={styles.list}>
      {joinWithBuilder(rows, (position) => (
        <View key={`line-${position}`} style={styles.line} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: rem(16), backgroundColor: Colors.darkPurple30 },
  line: { height: 1, backgroundColor: Colors.white10 },
});
