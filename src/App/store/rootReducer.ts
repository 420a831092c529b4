import { combineReducers } from '@reduxjs/toolkit';
import { authenticationReducers } from 'src/Authentication/store/reducers';
import { claimAllReducers } from 'src/ClaimAll/store/reducers';
import { homeReducers } from 'src/Dashboard/store/home/reducers';
import { pollsReducers } from 'src/Dashboard/store/polls/reducers';
import { securityReducers } from 'src/Dashboard/store/security/reducers';
import { transactionRequestsReducers } from 'src/Dashboard/store/transactionRequests/reducers';
import { feedbackReducers } from 'src/Feedback/store/reducers';
import { growReducers } from 'src/Grow/store/reducers';
import { learnReducers } from 'src/Learn/store/reducers';
import { multichainReducers } from 'src/MultichainPortfolio/store/reducers';
import { heroApi } from 'src/Nft/store/heroApi';
import { nftReducers } from 'src/Nft/store/reducers';
import { playHubReducers } from 'src/PlayHub/store/reducers';
import { orderlyPrivateApi, orderlyPublicApi } from 'src/Portfolio/store/orderlyApis';
import { portfolioReducers } from 'src/Portfolio/store/reducers';
import { promosReducers } from 'src/Promos/store/reducers';
import { rewardsReducers } from 'src/Rewards/store/reducers';
import { rewardsV2Reducers } from 'src/RewardsV2/store/reducers';
import { rozivAiReducers } from 'src/RozivAi/store/reducers';
import { rozivApi } from 'src/shared/api/rozivApi';
import { balancesReducer } from 'src/shared/chain/balances/balancesSlice';
import { rozivLockupsReducer } from 'src/shared/chain/lockups/rozivLockupsSlice';
import { mpcApi } from 'src/shared/chain/mpc/mpcApi';
import { rozivNetworkReducer } from 'src/shared/chain/rozivNetwork/rozivNetworkSlice';
import { tokensReducer } from 'src/shared/chain/tokens/tokensSlice';
import { paymentNotesReducer } from 'src/shared/payments/paymentNotesSlice';
import { runningPaymentsReducer } from 'src/shared/payments/runningPaymentsSlice';
import { metaReducer } from 'src/shared/relayer/metaSlice';
import { accountReducer } from 'src/shared/store/account/accountSlice';
import { configReducer } from 'src/shared/store/config/configSlice';
import { moengageReducer } from 'src/shared/store/moengage/moengageSlice';
import { notificationsReducer } from 'src/shared/store/notifications/notificationsSlice';
import { sessionReducer } from 'src/shared/store/session/sessionSlice';
import { settingsReducer } from 'src/shared/store/settings/settingsSlice';
import { systemReducer } from 'src/shared/store/system/systemSlice';
import { telegramReducer } from 'src/shared/store/telegram/telegramSlice';
import { transfersReducer } from 'src/shared/store/transfers/transfersSlice';
import { wheelReducers } from 'src/SpinTheWeel/store/reducers';
import { topUpReducers } from 'src/TopUp/store/reducers';
import { triviaReducers } from 'src/Trivia/store/reducers';

/** The keys are names of saved records and of the server caches: they never change. A feature lists its own. */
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
  transfers: transfersReducer,
  notifications: notificationsReducer,
  moengage: moengageReducer,
  rozivNetwork: rozivNetworkReducer,
  meta: metaReducer,
  paymentNotes: paymentNotesReducer,
  runningPayments: runningPaymentsReducer,
  telegram: telegramReducer,
  ...authenticationReducers,
  ...claimAllReducers,
  ...homeReducers,
  ...pollsReducers,
  ...securityReducers,
  ...transactionRequestsReducers,
  ...feedbackReducers,
  ...growReducers,
  ...learnReducers,
  ...multichainReducers,
  ...nftReducers,
  ...playHubReducers,
  ...portfolioReducers,
  ...promosReducers,
  ...rewardsReducers,
  ...rewardsV2Reducers,
  ...rozivAiReducers,
  ...wheelReducers,
  ...topUpReducers,
  ...triviaReducers,
});

export type RootState = ReturnType<typeof rootReducer>;
