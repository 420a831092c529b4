import { FormattedMessage, FormattedNumber } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { looks } from '../../shared/looks';
import { Bold } from '../../shared/textChunks';
import { rem, TextStyles } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';

const messages = {
  apy: {
    id: 'Grow.components.JarsRegrow.Restakable.Product.apy',
    defaultMessage: '<Apy>{apy}%</Apy> per year',
  },
  count: {
    id: 'Grow.components.JarsRegrow.Restakable.Product.count',
    defaultMessage: '<Count>{count}</Count> {count, plural, one {Jar} other {Jars}}',
  },
};

const Count = chunk(TextStyles.TitleS);

export const Product = ({ name, apy, count }: { name: string; apy: number; count: number }) => (
  <View style={styles.row} testID={`product-${name}`}>
    <View style={looks.fill}>
      <TextStyles.BodyS testID={jarCreation.productBodyS}>{name}</TextStyles.BodyS>
      <TextStyles.Footnote style={looks.dim} testID={jarCreation.productFootnoteApy}>
        <FormattedMessage {...messages.apy} values={{ apy: <FormattedNumber value={apy} />, Apy: Bold }} />
      </TextStyles.Footnote>
    </View>
    <TextStyles.Footnote style={looks.dim} testID={jarCreation.productFootnote}>
      <FormattedMessage {...messages.count} values={{ count, Count }} />
    </TextStyles.Footnote>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12), paddingVertical: rem(12) },
});
