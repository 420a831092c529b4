/*
 * Lists the given transactions under a heading, with a button that leads to the whole feed. The
 * items are drawn in the order received, without sorting or limiting, so the caller decides which
 * are shown and how many.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Transaction } from 'src/Dashboard/components/DetailedBalance/Transaction';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { portfolioScreen } from 'src/shared/testIds';
import { portfolioEvent } from '../../events';
import type { FeedItem } from '../../store/feed/types';
import { CardWithInset } from './CardWithInset';

const messages = {
  title: { id: 'Portfolio.components.FT.RecentTransactions.title', defaultMessage: 'Latest' },
  seeAll: { id: 'Portfolio.components.FT.RecentTransactions.seeAll', defaultMessage: 'See all Transactions' },
};

/**
 * An empty list leaves the heading and the button in place. The item ids serve as keys and must be
 * unique within the list.
 */
export function RecentTransactions({ transactions }: { transactions: FeedItem[] }) {
  const { navigate } = useAppNavigation();
  // The press is tracked before the navigation starts.
  const openFeed = () => {
    analytics.trackEvent(portfolioEvent.ALL_TRANSACTIONS_PRESSED);
    navigate('Feed');
  };
  return (
    <CardWithInset verticalPadding={16} testID={portfolioScreen.recentTransactions}>
      <TextStyles.BodyS style={styles.title} testID={portfolioScreen.recentTransactionsTitle}>
        <FormattedMessage {...messages.title} />
      </TextStyles.BodyS>
      {transactions.map((item) => (
        <Transaction key={item.id} item={item} verboseTimestamp style={styles.row} />
      ))}
      <Button
        color={ButtonColor.SEMIWHITE}
        onPress={openFeed}
        style={styles.button}
        testID={portfolioScreen.seeAllButton}
      >
        <FormattedMessage {...messages.seeAll} />
      </Button>
    </CardWithInset>
  );
}

/**
 * The row's margin of -16 cancels the default horizontal padding of CardWithInset, so rows reach
 * the card's sides; a change to that default has to be repeated here. The transparent background
 * lets the card's own show through.
 */
const styles = StyleSheet.create({
  title: { color: Colors.white60 },
  row: { marginHorizontal: rem(-16), borderRadius: 0, backgroundColor: 'transparent' },
  button: { marginTop: rem(12) },
});
