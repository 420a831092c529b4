import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useFeed } from 'src/Portfolio/hooks/useFeed';
import { isDrawn } from 'src/Portfolio/store/feed/describeItem';
import { useAccount } from 'src/shared/hooks/useAccount';

const SHOWN_ITEMS = 2;

/** The newest entries of the feed, read again whenever the page comes to the front: a claim may have added one. */
export function useRecentTransactions() {
  const account = useAccount();
  const { items, loading, hasFailed, refresh } = useFeed();
  useFocusEffect(useCallback(() => void refresh(), [refresh]));
  return {
    items: items.filter((item) => isDrawn(item, account)).slice(0, SHOWN_ITEMS),
    loading,
    hasFailed,
    refresh,
  };
}
