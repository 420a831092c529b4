/*
 * Presents the step jar product in a centred column: its term, its name, a fixed pitch and the
 * highest yearly rate. The product, its duration and the rate come from hooks, and the component
 * keeps no state of its own.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { looks } from '../../../shared/looks';
import { useDurationOfProduct } from '../../../../hooks/useDurationOfProduct';
import { useStepperJarMaxApy, useStepperJarProduct } from '../../../../hooks/useStepperJar';
import { Colors, rem, TextStyles } from 'src/shared/design';

const messages = {
  body: {
    id: 'Grow.components.Category.ZeroState.Stepper.Body.body',
    defaultMessage: 'Your steps fuel your earnings. Keep walking and let this Jar reward you!',
  },
  apy: { id: 'Grow.components.Category.ZeroState.Stepper.Body.apy', defaultMessage: '*{apy}%' },
  perYear: { id: 'Grow.components.Category.ZeroState.Stepper.Body.perYear', defaultMessage: 'per year' },
};

export function Body() {
  const product = useStepperJarProduct();
  const duration = useDurationOfProduct(product ?? { lockup_seconds: 0 });
  // Turned into a string so that the message prints the rate as it is, without number formatting
  // for the locale.
  const apy = String(useStepperJarMaxApy());
  return (
    <View style={styles.column}>
      <View style={styles.pill}>
        <TextStyles.Footnote style={looks.dim}>{duration}</TextStyles.Footnote>
      </View>
      <TextStyles.TitleL role="heading" style={looks.centred}>
        {product?.name}
      </TextStyles.TitleL>
      <TextStyles.BodyS style={looks.centredDim}>
        <FormattedMessage {...messages.body} />
      </TextStyles.BodyS>
      <View style={styles.rate}>
        <TextStyles.CardM>
          <FormattedMessage {...messages.apy} values={{ apy }} />
        </TextStyles.CardM>
        <TextStyles.BodyM>
          <FormattedMessage {...messages.perYear} />
        </TextStyles.BodyM>
      </View>
    </View>
  );
}

/**
 * Aligning on the baseline sets the large rate and the smaller 'per year' on one line of text.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: rem(10), paddingHorizontal: rem(16) },
  pill: {
    paddingHorizontal: rem(12),
    paddingVertical: rem(4),
    borderRadius: rem(14),
    backgroundColor: Colors.white10,
  },
  rate: { flexDirection: 'row', alignItems: 'baseline', gap: rem(8) },
});
