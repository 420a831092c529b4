import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useStepperJarMaxApy } from '../../hooks/useStepperJar';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { chunk } from 'src/shared/ui/chunk';
import { looks } from '../shared/looks';

const messages = {
  title: { id: 'Grow.components.StepsRate.About.title', defaultMessage: 'About Reward Rate' },
  body: {
    id: 'Grow.components.StepsRate.About.body',
    defaultMessage:
      'Your Reward Rate today is based on the steps you walked yesterday. Reward Rates range from 0% to a maximum of {maxApy, number, ::.}%. The more steps you take, the greater your rewards!{br}{br}{br}<Bold>For example, walking 5,000 steps today will set your Reward Rate at 5% tomorrow. Keep moving to maximize your earnings!</Bold>',
  },
};

const Bold = chunk(TextStyles.BodyS, [looks.dim, TextStyles.BoldFont]);

/** How steps turn into a rate. */
export const About = () => (
  <View style={styles.column}>
    <TextStyles.CalloutL role="heading">
      <FormattedMessage {...messages.title} />
    </TextStyles.CalloutL>
    <View style={styles.box}>
      <TextStyles.BodyS style={looks.dim}>
        <FormattedMessage {...messages.body} values={{ maxApy: useStepperJarMaxApy(), Bold }} />
      </TextStyles.BodyS>
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { gap: rem(10), marginTop: rem(10) },
  box: { padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.white5 },
});
