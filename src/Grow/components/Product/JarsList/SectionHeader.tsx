import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { looks } from '../../shared/looks';
import { useDeFiJarsConfig } from '../../../hooks/useDeFiJarsConfig';
import { rem, TextStyles } from 'src/shared/design';
import { EmptyButton } from '../EmptyButton';

const messages = {
  completed: {
    id: 'Grow.components.Product.JarsList.SectionHeader.completed',
    defaultMessage: 'Completed Jars',
  },
  empty: { id: 'Grow.components.Product.JarsList.SectionHeader.empty', defaultMessage: 'Empty All' },
};

export const SectionHeader = () => (
  <View style={[looks.row, styles.row]}>
    <TextStyles.TitleS role="heading" style={looks.shrink}>
      <FormattedMessage {...messages.completed} />
    </TextStyles.TitleS>
    {useDeFiJarsConfig().isEmptyAllEnabled && <EmptyButton label={messages.empty} />}
  </View>
);

const styles = StyleSheet.create({
  row: { marginTop: rem(16), marginBottom: rem(2), marginHorizontal: rem(16) },
});
