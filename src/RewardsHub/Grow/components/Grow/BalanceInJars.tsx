import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useJarsReading } from 'src/Grow/hooks/useJarReads';
import { useStakedBalance } from 'src/Grow/hooks/useStakedBalance';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useWorth } from '../../hooks/useWorth';
import { Card } from './Block';
import { UnreadAmount } from 'src/shared/ui/Unread';
import { cut } from 'src/utils/decimal';

const messages = {
  title: {
    id: 'RewardsHub.Grow.components.Grow.BalanceInJars.title',
    defaultMessage: 'Total amount in jars',
  },
  roziv: {
    id: 'RewardsHub.Grow.components.Grow.BalanceInJars.roziv',
    defaultMessage: '{roziv}{amount, number, ::.##}',
  },
  fiat: {
    id: 'RewardsHub.Grow.components.Grow.BalanceInJars.fiat',
    // eslint-disable-next-line no-template-curly-in-string
    defaultMessage: '(${amount, number, ::.##})',
  },
};

export function BalanceInJars() {
  const reading = useJarsReading();
  const { human } = useStakedBalance();
  const worth = useWorth(human);
  return (
    <Card testID="hubInJars">
      <TextStyles.BodyS style={styles.dim}>
        <FormattedMessage {...messages.title} />
      </TextStyles.BodyS>
      {reading.isKnown ? (
        <View style={styles.line}>
          <TextStyles.TitleS>
            <FormattedMessage {...messages.roziv} values={{ amount: cut(human, 2).toNumber() }} />
          </TextStyles.TitleS>
          {worth !== undefined && (
            <TextStyles.BodyS style={styles.dim}>
              <FormattedMessage {...messages.fiat} values={{ amount: worth }} />
            </TextStyles.BodyS>
          )}
        </View>
      ) : (
        <UnreadAmount reading={reading} style={styles.placeholder} />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  dim: { color: Colors.white60 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: rem(8) },
  placeholder: { width: rem(140), height: rem(28) },
});
