/*
 * Draws the complete transaction history as a sectioned list under a navigation bar, with an
 * optional upsell card between them. `useFeed` supplies the list, and `HistoryList` gets it
 * together with the row and header renderers and the faces for loading and empty. Each row decides
 * for itself, from the item and the current account, whether it shows anything.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { PlainView } from 'platform/plainView';
import {
  ListEmptyComponent,
  ListLoadingComponent,
} from 'src/Dashboard/components/DetailedBalance/ListEmptyComponent';
import { SectionHeader } from 'src/Dashboard/components/DetailedBalance/SectionHeader';
import { Transaction } from 'src/Dashboard/components/DetailedBalance/Transaction';
import {
  CardStyle,
  EarnMoreRozivCardSmall,
} from 'src/Dashboard/components/MintingCurve/EarnMoreRozivCardSmall';
import { useShowEarnMoreRozivUpsell } from 'src/Dashboard/hooks/useCardOffers';
import { rem } from 'src/shared/design';
import { useAccount } from 'src/shared/hooks/useAccount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { general, portfolioScreen } from 'src/shared/testIds';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { HistoryList } from '../components/HistoryList';
import { useFeed } from '../hooks/useFeed';
import { isDrawn } from '../store/feed/describeItem';
import type { FeedItem, FeedSection } from '../store/feed/types';

const messages = {
  title: { id: 'Portfolio.screens.Feed.title', defaultMessage: 'All Transactions' },
};

/** A phone's list draws all its cells again at each step of a scroll: what they hold must stay out of that. */
const Row = memo(function Row({ item }: { item: FeedItem }) {
  // The account is read here and not passed as a prop, so a change of account still redraws a
  // memoized row. A hidden item returns before the wrapper, so it leaves no stray margin.
  if (!isDrawn(item, useAccount())) return null;
  return (
    <PlainView style={styles.row}>
      <Transaction item={item} />
    </PlainView>
  );
});

/**
 * Both renderers live outside the component to keep one identity across renders. `Row` skips a
 * redraw just when `item` is the same object, so unchanged items must not be copied on the way
 * here.
 */
const renderItem = ({ item }: { item: FeedItem }) => <Row item={item} />;
const renderSectionHeader = ({ section }: { section: FeedSection<FeedItem> }) => (
  <SectionHeader section={section} />
);

/** The user's whole history, day by day. */
export function Feed() {
  const { goBack } = useAppNavigation();
  const showUpsell = useShowEarnMoreRozivUpsell();

  return (
    <>
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        testID={general.navigationBarTitle}
      />
      {showUpsell && <EarnMoreRozivCardSmall style={CardStyle.pink} />}
      <HistoryList
        {...{ renderItem, renderSectionHeader }}
        list={useFeed()}
        loadingFace={<ListLoadingComponent />}
        emptyFace={<ListEmptyComponent />}
        testID={portfolioScreen.sectionList}
      />
      <LinearGradient colors={['rgba(23, 7, 60, 0)', 'rgb(31, 6, 45)']} style={styles.fade} />
    </>
  );
}

/**
 * The fade lies over the list's last tenth; without `pointerEvents: 'none'` it would swallow
 * touches meant for the rows beneath.
 */
const styles = StyleSheet.create({
  row: { marginBottom: rem(8) },
  fade: { position: 'absolute', bottom: 0, width: '100%', height: '10%', pointerEvents: 'none' },
});
