/*
 * Draws a paged history in sections and asks for more as the end comes near. The paged list given
 * by the caller supplies both the rows and the functions to load and refresh them, so nothing is
 * fetched or stored here. While there are no sections, one of three faces stands in: loading,
 * failed or empty. Once there are some, further loading shows only as a spinner below them.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { SectionList } from 'platform/sectionList';
import { rem } from 'src/shared/design';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { Collapsable } from 'src/shared/ui/Collapsable';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { PullToRefresh } from 'src/shared/ui/PullToRefresh';
import { ErrorFace } from 'src/shared/ui/StateFace';
import type { usePagedList } from '../hooks/useFeed';
import { useProgressViewOffset } from '../hooks/useProgressViewOffset';
import type { FeedSection, Timed } from '../store/feed/types';
import { spinnerColors } from './spinnerColors';

interface Props<Item extends Timed> {
  list: ReturnType<typeof usePagedList<Item>>;
  renderItem: (row: { item: Item }) => ReactElement;
  renderSectionHeader: (row: { section: FeedSection<Item> }) => ReactElement;
  /** Instead of the list, while its first page is read and when there is nothing on it. */
  loadingFace: ReactElement;
  emptyFace: ReactElement;
  testID?: string;
}

/**
 * Items may share a timestamp, so the index keeps their keys apart: two at 1700 become `0_1700`
 * and `1_1700`.
 */
const keyExtractor = ({ timestamp }: Timed, index: number) => `${index}_${timestamp}`;

/** What has happened, day by day. It reads on as it is scrolled. */
export function HistoryList<Item extends Timed>({
  list: { sections, load, loading, refresh, hasFailed },
  loadingFace,
  emptyFace,
  ...options
}: Props<Item>) {
  const progressViewOffset = useProgressViewOffset();
  // Lets the last row scroll clear of the tab bar.
  const paddingBottom = useTabBarInset() + rem(20);
  // Seen only while the list is empty. If a later page fails, the rows already read stay on screen
  // and this face doesn't appear.
  const face = hasFailed ? <ErrorFace onRetry={refresh} /> : emptyFace;
  return (
    <SectionList
      {...{ sections, keyExtractor }}
      {...options}
      showsVerticalScrollIndicator={false}
      initialNumToRender={14}
      ListEmptyComponent={loading ? loadingFace : face}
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
  );
}

/**
 * Makes the content at least as tall as the list, so that a face shown in place of the rows has
 * the full height to lay itself out in.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
