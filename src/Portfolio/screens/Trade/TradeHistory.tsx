import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { SectionList } from 'platform/sectionList';
import type { RootState } from 'src/App/store/rootReducer';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { useAppSelector } from 'src/shared/store/hooks';
import { general } from 'src/shared/testIds';
import { Collapsable } from 'src/shared/ui/Collapsable';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { PullToRefresh } from 'src/shared/ui/PullToRefresh';
import { ErrorFace } from 'src/shared/ui/StateFace';
import { spinnerColors } from '../../components/spinnerColors';
import { SectionHeader } from '../../components/Trade/History/SectionHeader';
import { TradeItem } from '../../components/Trade/History/TradeItem';
import { ListEmptyComponent } from '../../components/Trade/ListEmptyComponent';
import { ListLoadingComponent } from '../../components/Trade/ListLoadingComponent';
import { usePagedList } from '../../hooks/useFeed';
import { useProgressViewOffset } from '../../hooks/useProgressViewOffset';
import { getTradeHistory } from '../../store/feed/feedRequests';
import { getFeed } from '../../store/feed/feedSlice';
import type { FeedSection, TradeHistoryItem } from '../../store/feed/types';

const messages = {
  title: { id: 'Portfolio.screens.Trade.TradeHistory.title', defaultMessage: 'Trade history' },
};

const getNextPage = (state: RootState) => getFeed(state).nextTradePage;
const keyExtractor = ({ timestamp }: TradeHistoryItem, index: number) => `${index}_${timestamp}`;
const renderItem = ({ item }: { item: TradeHistoryItem }) => <TradeItem item={item} />;
const renderSectionHeader = ({ section }: { section: FeedSection<TradeHistoryItem> }) => (
  <SectionHeader section={section} />
);

/** The user's trades, day by day. */
export function TradeHistory() {
  const { goBack } = useAppNavigation();
  const items = useAppSelector((state) => getFeed(state).tradeItems);
  const { sections, load, loading, refresh, hasFailed } = usePagedList(getTradeHistory, items, getNextPage);
  const progressViewOffset = useProgressViewOffset();
  const paddingBottom = useTabBarInset() + rem(20);
  const face = hasFailed ? <ErrorFace onRetry={refresh} /> : <ListEmptyComponent />;

  return (
    <>
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        testID={general.navigationBarTitle}
      />
      <SectionList
        {...{ sections, keyExtractor, renderItem, renderSectionHeader }}
        showsVerticalScrollIndicator={false}
        initialNumToRender={14}
        ListEmptyComponent={loading ? <ListLoadingComponent /> : face}
        ListFooterComponent={
          <Collapsable expanded={loading && sections.length > 0}>
            <Loading size={70} />
          </Collapsable>
        }
        onEndReached={load}
        onEndReachedThreshold={0.2}
        refreshControl={
          <PullToRefresh {...spinnerColors} onRefresh={refresh} progressViewOffset={progressViewOffset} />
        }
        contentContainerStyle={[styles.content, { paddingBottom }]}
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
