import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { rem, TextStyles } from 'src/shared/design';
import { drawEmojis } from '../shared/drawEmojis';
import { looks } from '../shared/looks';

const messages = {
  title: { id: 'Grow.components.StepsTrends.Progress.title', defaultMessage: '👋 Hey, your progress today' },
  body: {
    id: 'Grow.components.StepsTrends.Progress.body',
    defaultMessage: 'Take advantage of the minting curve',
  },
};

export const Progress = () => (
  <View style={styles.column}>
    <TextStyles.CalloutL style={looks.dim}>
      {drawEmojis(useIntl().formatMessage(messages.title))}
    </TextStyles.CalloutL>
    <TextStyles.Footnote style={looks.dim}>
      <FormattedMessage {...messages.body} />
    </TextStyles.Footnote>
  </View>
);

const styles = StyleSheet.create({
  column: { gap: rem(10), paddingHorizontal: rem(16), paddingVertical: rem(10) },
});
