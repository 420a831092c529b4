import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { PlainView } from 'platform/plainView';
import { SectionList } from 'platform/sectionList';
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
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { general, portfolioScreen } from 'src/shared/testIds';
import { Collapsable } from 'src/shared/ui/Collapsable';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { PullToRefresh } from 'src/shared/ui/PullToRefresh';
import { ErrorFace } from 'src/shared/ui/StateFace';
import { spinnerColors } from '../components/spinnerColors';
import { useFeed } from '../hooks/useFeed';
import { useProgressViewOffset } from '../hooks/useProgressViewOffset';
import { isDrawn } from '../store/feed/describeItem';
import type { FeedItem, FeedSection } from '../store/feed/types';

const messages = {
  title: { id: 'Portfolio.screens.Feed.title', defaultMessage: 'All Transactions' },
};

/** A phone's list draws all its cells again at each step of a scroll: what they hold must stay out of that. */
const Row = memo(function Row({ item }: { item: FeedItem }) {
  if (!isDrawn(item, useAccount())) return null;
  return (
    <PlainView style={styles.row}>
      <Transaction item={item} />
    </PlainView>
  );
});

const keyExtractor = ({ timestamp }: FeedItem, index: number) => `${index}_${timestamp}`;
const renderItem = ({ item }: { item: FeedItem }) => <Row item={item} />;
const renderSectionHeader = ({ section }: { section: FeedSection<FeedItem> }) => (
  <SectionHeader section={section} />
);

/** The user's whole history, day by day. */
export function Feed() {
  const { goBack } = useAppNavigation();
  const { sections, load, loading, refresh, hasFailed } = useFeed();
  const showUpsell = useShowEarnMoreRozivUpsell();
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
      {showUpsell && <EarnMoreRozivCardSmall style={CardStyle.pink} />}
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
        testID={portfolioScreen.sectionList}
      />
      <LinearGradient colors={['rgba(23, 7, 60, 0)', 'rgb(31, 6, 45)']} style={styles.fade} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  row: { marginBottom: rem(8) },
  fade: { position: 'absolute', bottom: 0, width: '100%', height: '10%', pointerEvents: 'none' },
});
