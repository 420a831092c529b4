import { useEffect, useEffectEvent, useRef } from 'react';
import { AdState } from 'src/shared/relayer/AdState';
import { QUOTE_AD_PLACEMENT, metaApi, type Quote } from 'src/shared/relayer/metaApi';
import { getAdState } from 'src/shared/relayer/metaSelectors';
import { useIronSource } from 'src/shared/relayer/useIronSource';
import { useAccount } from 'src/shared/hooks/useAccount';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getSessionNetwork } from 'src/shared/store/session/sessionSelectors';
import { useCanSkipAds } from '../../settings';

export interface AdEvents {
  /** An ad has ended or was given up: the server may have lowered the fee. */
  onAdClose: () => void;
  /** The server has counted an ad. */
  onAdViewed: () => void;
  /** The user has given up an ad that would not load. */
  onAdError: () => void;
}

/** Plays the rewarded ads that lower a quote's fee. */
export function useDiscountAd({ id, ad_views }: Quote, events: AdEvents) {
  const dispatch = useAppDispatch();
  const canSkipAds = useCanSkipAds();
  const network = useAppSelector(getSessionNetwork);
  const accountId = useAccount()?.account_id;
  const adState = useAppSelector(getAdState(id));
  const [, { show, cancel }, listen] = useIronSource(undefined, QUOTE_AD_PLACEMENT, id);
  const countedViews = useRef(ad_views);

  const tellClosed = useEffectEvent(() => events.onAdClose());
  const tellViewed = useEffectEvent(() => events.onAdViewed());

  useEffect(() => {
    if (adState === AdState.CLOSED) tellClosed();
  }, [adState, id]);
  useEffect(() => {
    if (ad_views <= countedViews.current) return;
    countedViews.current = ad_views;
    tellViewed();
  }, [ad_views]);

  const isLoading = adState === AdState.LOADING;

  const play = async () => {
    if (canSkipAds) {
      const ad = { user: `${network}:${accountId}`, quoteId: id };
      await dispatch(metaApi.endpoints.watchAd.initiate(ad, { track: false }));
      events.onAdClose();
    } else if (isLoading) {
      events.onAdError();
      cancel();
    } else {
      // Another view that shows ads may have opened since.
      listen();
      // The ad network passes it on, so that the server knows which fee to lower.
      await show({ payload: encodeURI(JSON.stringify({ quote_id: id })) });
    }
  };

  return { adState, isLoading, play: () => void play() };
}
