/*
 * Scrolls the battles of one tab, or the empty message in their place, and reloads on a pull in
 * both cases. Its children are all mounted at once, with no recycling, so it suits short lists.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { PullToRefresh } from 'src/shared/ui/PullToRefresh';
import { ListEmptyComponent } from './ListEmptyComponent';

interface Props {
  isEmpty: boolean;
  onRefresh: () => Promise<unknown>;
  children: ReactNode;
}

/** A tab of the log. A player has twenty battles at most. */
export const BattleList = ({ isEmpty, onRefresh, children }: Props) => (
  <ScrollView
    refreshControl={<PullToRefresh onRefresh={onRefresh} />}
    contentContainerStyle={[styles.list, { paddingBottom: useSafeAreaInsets().bottom + rem(18) }]}
  >
    {isEmpty ? <ListEmptyComponent /> : children}
  </ScrollView>
);

/**
 * Without flexGrow the content would be as tall as the empty message, which could then not be
 * centred.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: rem(6), paddingTop: rem(18), paddingHorizontal: rem(16) },
});
