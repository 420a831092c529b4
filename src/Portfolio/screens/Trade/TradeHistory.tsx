/*
 * Lists past trades in sections, loading them page by page. The rows come from the feed in the
 * store, while a paging hook ties them to the request that fetches more and to the selector for
 * the next page. The resulting list object goes to a shared history component together with the
 * renderers and the faces for loading and for no trades.
 */
import { FormattedMessage } from 'react-intl';
import type { RootState } from 'src/App/store/rootReducer';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppSelector } from 'src/shared/store/hooks';
import { general } from 'src/shared/testIds';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { HistoryList } from '../../components/HistoryList';
import { SectionHeader } from '../../components/Trade/History/SectionHeader';
import { TradeItem } from '../../components/Trade/History/TradeItem';
import { ListEmptyComponent } from '../../components/Trade/ListEmptyComponent';
import { ListLoadingComponent } from '../../components/Trade/ListLoadingComponent';
import { usePagedList } from '../../hooks/useFeed';
import { getTradeHistory } from '../../store/feed/feedRequests';
import { getFeed } from '../../store/feed/feedSlice';
import type { FeedSection, TradeHistoryItem } from '../../store/feed/types';

const messages = {
  title: { id: 'Portfolio.screens.Trade.TradeHistory.title', defaultMessage: 'Trade history' },
};

/**
 * Kept outside the component, like the two renderers below, so that its identity is the same on
 * every render. Defined inline, it would be a new function each time and defeat memoisation that
 * compares references.
 */
const getNextPage = (state: RootState) => getFeed(state).nextTradePage;
const renderItem = ({ item }: { item: TradeHistoryItem }) => <TradeItem item={item} />;
const renderSectionHeader = ({ section }: { section: FeedSection<TradeHistoryItem> }) => (
  <SectionHeader section={section} />
);

/** The user's trades, day by day. */
export function TradeHistory() {
  const { goBack } = useAppNavigation();
  const items = useAppSelector((state) => getFeed(state).tradeItems);
  // The request, the items and the page selector must belong to the same feed; mixing in another
  // feed's selector would page by the wrong position.
  const list = usePagedList(getTradeHistory, items, getNextPage);

  return (
    <>
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        testID={general.navigationBarTitle}
      />
      <HistoryList
        {...{ list, renderItem, renderSectionHeader }}
        loadingFace={<ListLoadingComponent />}
        emptyFace={<ListEmptyComponent />}
      />
    </>
  );
}
