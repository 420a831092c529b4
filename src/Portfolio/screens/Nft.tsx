/*
 * Shows the stored NFTs and asks for them anew each time the page gains focus. What is drawn
 * depends on two things, the items in the store and the outcome of the last finished request.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { nftEvent } from 'src/Nft/events';
import { getNfts } from 'src/Nft/store/heroRequests';
import { getExternalNfts } from 'src/Nft/store/nftsSelectors';
import type { ExternalNftItem } from 'src/Nft/store/records';
import { analytics } from 'src/shared/analytics/analytics';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { ErrorFace } from 'src/shared/ui/StateFace';
import { NftList } from '../components/NFT/NftList';
import { useTabPressEvent } from '../hooks/useTabPressEvent';

export function Nft() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const paddingBottom = useTabBarInset();
  const nfts = useAppSelector(getExternalNfts);
  const [outcome, setOutcome] = useState<'fulfilled' | 'rejected'>();

  // Must keep its identity between renders, or `useFocusEffect` would run it again after each one
  // and request without end.
  const load = useCallback(() => {
    // A retry after a failure goes back to the loading face, while an earlier success stays, so an
    // empty gallery doesn't flicker on refocus.
    setOutcome((last) => (last === 'rejected' ? undefined : last));
    // The thunk's promise resolves on failure too, so the status is read from `meta` and no catch
    // is needed.
    void dispatch(getNfts()).then(({ meta }) => setOutcome(meta.requestStatus));
  }, [dispatch]);
  useFocusEffect(load);
  useTabPressEvent('nft');

  const open = (item: ExternalNftItem) => {
    analytics.trackEvent(nftEvent.NFT_GALLERY_ITEM_CLICKED);
    navigate('NftItemDetails', { item });
  };

  // Only the server's word tells that the gallery is empty.
  if (nfts.length > 0 || outcome === 'fulfilled') return <NftList nfts={nfts} onNftItemTap={open} />;
  // Here `outcome` is either 'rejected' or still undefined.
  return (
    <View style={[styles.face, { paddingBottom }]}>
      {outcome ? <ErrorFace onRetry={load} /> : <Loading />}
    </View>
  );
}

const styles = StyleSheet.create({ face: { flex: 1, justifyContent: 'center' } });
