import { combineReducers } from '@reduxjs/toolkit';
import { authenticationReducer } from 'src/Authentication/store/authenticationSlice';
import { claimAllReducer } from 'src/ClaimAll/store/claimAllSlice';
import { dashboardReducer } from 'src/Dashboard/store/dashboardSlice';
import { restakePopupReducer } from 'src/Dashboard/store/restakePopupSlice';
import { heroApi } from 'src/Nft/store/heroApi';
import { orderlyPrivateApi, orderlyPublicApi } from 'src/Portfolio/store/orderlyApis';
import { portfolioReducer } from 'src/Portfolio/store/portfolioSlice';
import { promosReducer } from 'src/Promos/store/promosSlice';
import { rozivApi } from 'src/shared/api/rozivApi';
import { balancesReducer } from 'src/shared/chain/balances/balancesSlice';
import { rozivLockupsReducer } from 'src/shared/chain/lockups/rozivLockupsSlice';
import { mpcApi } from 'src/shared/chain/mpc/mpcApi';
import { rozivNetworkReducer } from 'src/shared/chain/rozivNetwork/rozivNetworkSlice';
import { tokensReducer } from 'src/shared/chain/tokens/tokensSlice';
import { metaReducer } from 'src/shared/relayer/metaSlice';
import { accountReducer } from 'src/shared/store/account/accountSlice';
import { configReducer } from 'src/shared/store/config/configSlice';
import { moengageReducer } from 'src/shared/store/moengage/moengageSlice';
import { notificationsReducer } from 'src/shared/store/notifications/notificationsSlice';
import { sessionReducer } from 'src/shared/store/session/sessionSlice';
import { settingsReducer } from 'src/shared/store/settings/settingsSlice';
import { systemReducer } from 'src/shared/store/system/systemSlice';
import { transfersReducer } from 'src/shared/store/transfers/transfersSlice';
import { emptyReducer } from './emptyReducer';

/** The keys are names of saved records and of the server caches: they never change. */
export const rootReducer = combineReducers({
  rozivApi: rozivApi.reducer,
  orderlyPrivateApi: orderlyPrivateApi.reducer,
  orderlyPublicApi: orderlyPublicApi.reducer,
  heroApi: heroApi.reducer,
  mpcApi: mpcApi.reducer,
  session: sessionReducer,
  settings: settingsReducer,
  config: configReducer,
  system: systemReducer,
  balances: balancesReducer,
  tokens: tokensReducer,
  rozivLockups: rozivLockupsReducer,
  account: accountReducer,
  rewards: emptyReducer,
  rewardsV2: emptyReducer,
  transfers: transfersReducer,
  notifications: notificationsReducer,
  nfts: emptyReducer,
  nftGame: emptyReducer,
  feedback: emptyReducer,
  topUp: emptyReducer,
  feed: emptyReducer,
  moengage: moengageReducer,
  rozivNetwork: rozivNetworkReducer,
  portfolio: portfolioReducer,
  learn: emptyReducer,
  trade: emptyReducer,
  polls: emptyReducer,
  wheel: emptyReducer,
  jars: emptyReducer,
  restakePopup: restakePopupReducer,
  trivia: emptyReducer,
  dashboard: dashboardReducer,
  authentication: authenticationReducer,
  meta: metaReducer,
  claimings: emptyReducer,
  claimAll: claimAllReducer,
  oneClickConnect: emptyReducer,
  telegram: emptyReducer,
  rozivAi: emptyReducer,
  tgeClaim: emptyReducer,
  multichain: emptyReducer,
  playHub: emptyReducer,
  security: emptyReducer,
  walletSelector: emptyReducer,
  promos: promosReducer,
});

export type RootState = ReturnType<typeof rootReducer>;
