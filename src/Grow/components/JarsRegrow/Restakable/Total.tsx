import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { looks } from '../../shared/looks';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { getHumanAmount, ROZIV_DECIMALS } from 'src/utils/amounts';
import type { UnitsValue } from 'src/utils/decimal';

interface Props {
  messages: Record<'title' | 'amount', MessageDescriptor>;
  amount: UnitsValue;
  color?: string;
  titleTestID: string;
  testID: string;
}

export const Total = ({ messages, amount, color = Colors.white, titleTestID, testID }: Props) => (
  <View style={styles.column}>
    <TextStyles.Footnote style={looks.centredDim} testID={titleTestID}>
      <FormattedMessage {...messages.title} />
    </TextStyles.Footnote>
    <FittedLine as={TextStyles.TitleS} style={[looks.centred, { color }]} testID={testID}>
      <FormattedMessage
        {...messages.amount}
        values={{ amount: getHumanAmount(amount, ROZIV_DECIMALS).toFixed(4) }}
      />
    </FittedLine>
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1, gap: rem(2), paddingHorizontal: rem(12) },
});
