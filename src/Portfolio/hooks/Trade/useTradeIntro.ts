/*
 * Decides whether to show the introduction from two marks: one in the account and one in the local
 * trade state. Either of them is enough to hide it.
 */
import { createApiThunk } from 'src/shared/api/apiThunk';
import { httpClient } from 'src/shared/api/httpClient';
import { path } from 'src/shared/api/path';
import { getIsTradePortfolioViewed } from 'src/shared/store/account/accountSelectors';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getIsIntroShown } from '../../store/trade/tradeSelectors';
import { tradeActions } from '../../store/trade/tradeSlice';

/**
 * The feature flag carries these numbers, so a version has to keep its value.
 */
export enum TradeIntroVersion {
  V1 = 1,
  V2,
}

const versionFlag = featureFlag<TradeIntroVersion>('feature_trade_intro_version', TradeIntroVersion.V1);

const setIntroViewed = createApiThunk('api/portfolio/setIntroViewed', async (feature: string) => {
  await httpClient.post(path`/api/v1/portfolio/intro_viewed.json`, { feature });
});

/** The introduction to trading, which is seen once. */
export function useTradeIntro() {
  const dispatch = useAppDispatch();
  const isViewed = useAppSelector(getIsTradePortfolioViewed);
  const isShown = useAppSelector(getIsIntroShown);
  return {
    shouldShow: !isViewed && !isShown,
    introVersion: useFeatureFlag(versionFlag),
    // The local mark comes first and does not depend on the request, so the introduction need not
    // wait for the server, and a failed request doesn't undo the mark.
    setViewed: () => {
      dispatch(tradeActions.setIntroShown());
      void dispatch(setIntroViewed('trade'));
    },
  };
}
