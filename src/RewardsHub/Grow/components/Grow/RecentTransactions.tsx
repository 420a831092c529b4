import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Transaction } from 'src/Dashboard/components/DetailedBalance/Transaction';
import { Button, ButtonColor, Colors, IconType, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { EmptyFace, ErrorFace } from 'src/shared/ui/StateFace';
import { useRecentTransactions } from '../../hooks/useRecentTransactions';
import { Block, Card } from './Block';

const messages = {
  title: { id: 'RewardsHub.Grow.components.Grow.RecentTransactions.title', defaultMessage: 'Transactions' },
  caption: { id: 'RewardsHub.Grow.components.Grow.RecentTransactions.caption', defaultMessage: 'Latest' },
  cta: { id: 'RewardsHub.Grow.components.Grow.RecentTransactions.cta', defaultMessage: 'See all' },
  empty: {
    id: 'RewardsHub.Grow.components.Grow.RecentTransactions.empty',
    defaultMessage: 'No transactions yet',
  },
};

export const RecentTransactions = () => (
  <Block title={messages.title}>
    <Card testID="hubTransactions">
      <Latest />
    </Card>
  </Block>
);

function Latest() {
  const { navigate } = useAppNavigation();
  const { items, loading, hasFailed, refresh } = useRecentTransactions();
  if (items.length === 0) {
    if (loading) return <Loading />;
    if (hasFailed) return <ErrorFace onRetry={refresh} style={styles.face} />;
    return (
      <EmptyFace
        icon={IconType.HISTORY}
        title={<FormattedMessage {...messages.empty} />}
        style={styles.face}
      />
    );
  }
  return (
    <>
      <TextStyles.FootnoteCaps style={styles.caption}>
        <FormattedMessage {...messages.caption} />
      </TextStyles.FootnoteCaps>
      {items.map((item) => (
        <Transaction key={item.id} item={item} verboseTimestamp style={styles.row} />
      ))}
      <Button color={ButtonColor.SEMIWHITE} onPress={() => navigate('Feed')} style={styles.button}>
        <FormattedMessage {...messages.cta} />
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  face: { padding: rem(8) },
  caption: { color: Colors.white60 },
  row: { marginHorizontal: rem(-16), borderRadius: 0, backgroundColor: 'transparent' },
  button: { marginTop: rem(8) },
});
