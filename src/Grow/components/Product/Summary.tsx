import { FormattedMessage } from 'react-intl';
import { StyleSheet, Text, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { useDurationOfProduct } from '../../hooks/useDurationOfProduct';
import { useEarnedInterest } from '../../hooks/useJar';
import { useTotalJarsPerProduct } from '../../hooks/usePerProduct';
import { getProductApy } from '../../model/maths';
import type { JarProduct } from '../../model/records';
import { Colors, TextStyles } from 'src/shared/design';
import { chunk } from 'src/shared/ui/chunk';
import { HeaderStrip } from '../shared/HeaderStrip';
import { looks } from '../shared/looks';

const messages = {
  reward: { id: 'Grow.components.Product.Summary.reward', defaultMessage: 'Total reward' },
  amount: {
    id: 'Grow.components.Product.Summary.amount',
    defaultMessage: '{roziv} {amount, number, ::.######}',
  },
  duration: { id: 'Grow.components.Product.Summary.duration', defaultMessage: '<Bold>{duration}</Bold> Jar' },
  apy: {
    id: 'Grow.components.Product.Summary.apy',
    defaultMessage: '{apy, number, ::.##}% <Callout>per year</Callout>',
  },
};

const Bold = chunk(Text, [TextStyles.BoldFont, { color: Colors.white }]);
const Callout = chunk(TextStyles.CalloutS, looks.dim);

/** What the product's jars have earned, beside its terms. */
export function Summary({ product }: { product: JarProduct }) {
  const amount = useEarnedInterest(useTotalJarsPerProduct(product.product_id));
  const duration = useDurationOfProduct(product, true);
  return (
    <HeaderStrip>
      <View style={styles.reward}>
        <TextStyles.FootnoteCaps style={looks.dim}>
          <FormattedMessage {...messages.reward} />
        </TextStyles.FootnoteCaps>
        <FittedLine as={TextStyles.TitleS} style={styles.amount} testID="totalReward">
          <FormattedMessage {...messages.amount} values={{ amount }} />
        </FittedLine>
      </View>
      <View style={styles.terms}>
        <TextStyles.FootnoteCaps style={looks.dim}>
          <FormattedMessage {...messages.duration} values={{ duration, Bold }} />
        </TextStyles.FootnoteCaps>
        <TextStyles.TitleS>
          <FormattedMessage {...messages.apy} values={{ apy: getProductApy(product), Callout }} />
        </TextStyles.TitleS>
      </View>
    </HeaderStrip>
  );
}

const styles = StyleSheet.create({
  reward: { flex: 1, alignItems: 'flex-start' },
  amount: { fontVariant: ['tabular-nums'] },
  terms: { alignItems: 'flex-end' },
});
