import { StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import type { JarProduct } from '../../model/records';
import { rem, TextStyles } from 'src/shared/design';
import { Pager } from 'src/shared/ui/Pager';

interface Props {
  product: JarProduct;
  index: number;
  total: number;
}

export const Title = ({ product, index, total }: Props) => (
  <View style={styles.title}>
    <FittedLine as={TextStyles.TitleS} role="heading" testID="productTitle">
      {product.name}
    </FittedLine>
    {total > 1 && <Pager current={index} total={total} />}
  </View>
);

const styles = StyleSheet.create({ title: { flex: 1, alignItems: 'flex-start', gap: rem(4) } });
