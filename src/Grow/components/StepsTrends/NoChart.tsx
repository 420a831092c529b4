import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import step from 'assets/images/grow/step.webp';
import zeroGraph from 'assets/images/grow/zero-graph.webp';
import { rem, TextStyles } from 'src/shared/design';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { looks } from '../shared/looks';

const messages = {
  title: {
    id: 'Grow.components.StepsTrends.NoChart.title',
    defaultMessage: 'The trends appear when{br}all the steps reach the wallet',
  },
};

export const NoChart = () => (
  <View style={styles.graph}>
    <BackgroundImage source={zeroGraph} />
    <FastImage source={step} aria-hidden style={styles.step} />
    <TextStyles.CalloutL style={looks.centred}>
      <FormattedMessage {...messages.title} />
    </TextStyles.CalloutL>
  </View>
);

const styles = StyleSheet.create({
  graph: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    width: '100%',
    aspectRatio: 359 / 271,
  },
  step: { width: rem(120), height: rem(120) },
});
