/*
 * Builds a real Redux store in the state that a test describes. The root reducer first gives its
 * initial state, then the described parts are laid over it slice by slice, and a pending operation
 * is put into the query cache once the store exists. Balance, quote and contract use the same
 * token id as the quotes of `createQuote`, so they fit together.
 */
import { configureStore } from '@reduxjs/toolkit';
import { rootReducer } from 'src/App/store/rootReducer';
import type { AccountRecord, FeatureMap } from 'src/shared/api/appApi';
import { rozivApi } from 'src/shared/api/rozivApi';
import type { AdState } from 'src/shared/relayer/AdState';
import { metaApi, type Quote, type TransactionSequence } from 'src/shared/relayer/metaApi';
import type { Aftermath } from 'src/shared/relayer/metaSlice';
import { getRozivAmount } from 'src/utils/amounts';
import type { Tokens } from 'src/utils/decimal';
import { TOKEN_CONTRACT } from './createQuote';

interface Wallet {
  isSignedIn?: boolean;
  /**
   * Whole tokens; the store gets base units, so '2.5' becomes '2500000000000000000'.
   */
  balance?: Tokens;
  /** What one Roziv costs, in dollars. */
  price?: number;
  features?: FeatureMap;
  /**
   * Without it there is no account record at all, not one with an empty address.
   */
  jarsContract?: string;
  lockupContract?: string;
  /** Kinds of the home screen's cards, in the server's order. */
  homeCards?: string[];
  /**
   * Ad states are kept under the quote's id, so `adState` has no effect without a quote.
   */
  quote?: Quote;
  /** How far the quote's ad is. */
  adState?: AdState;
  /** A relayed operation is running. */
  isProcessing?: boolean;
  /** What the relayer holds of an earlier one. */
  pending?: TransactionSequence;
  /** What became of an earlier transfer. */
  aftermath?: Aftermath;
}

const session = {
  authentication_token: 'token',
  account_id: 'sandy.roziv.near',
  public_key: 'ed25519:key',
  network: 'mainnet',
} as const;

/** The app's state for a user who has these things, without a server. */
export function createWalletStore({
  isSignedIn = false,
  balance = '0',
  price,
  features = {},
  jarsContract,
  lockupContract = '',
  homeCards = [],
  quote,
  adState,
  isProcessing = false,
  pending,
  aftermath,
}: Wallet) {
  // An undefined state makes the reducers return their initial values. The spreads below keep
  // whatever a test doesn't set.
  const state = rootReducer(undefined, { type: 'start' });
  const store = configureStore({
    reducer: rootReducer,
    preloadedState: {
      ...state,
      session: isSignedIn ? { ...state.session, session } : state.session,
      account: {
        ...state.account,
        account: jarsContract
          ? ({ system_accounts: { jars_contract_address: jarsContract } } as AccountRecord)
          : undefined,
      },
      config: { ...state.config, features },
      dashboard: { ...state.dashboard, cards: homeCards.map((kind) => ({ kind })) },
      rozivNetwork: { ...state.rozivNetwork, rozivContractId: TOKEN_CONTRACT },
      rozivLockups: { ...state.rozivLockups, rozivContractId: lockupContract },
      balances: {
        ...state.balances,
        hasLoaded: true,
        currentBalances: { [TOKEN_CONTRACT]: getRozivAmount(balance).toString() },
      },
      meta: {
        ...state.meta,
        quotes: quote ? { [quote.id]: quote } : {},
        adStates: quote && adState !== undefined ? { [quote.id]: adState } : {},
        isPendingKnown: true,
        aftermaths: aftermath ? { nep141_transfer: aftermath } : {},
        processing: isProcessing ? 1 : 0,
      },
      portfolio: {
        ...state.portfolio,
        data: price === undefined ? {} : { roziv: { usd: price, usd_24h_change: 0 } },
      },
    },
    // RTK Query needs its middleware for cache lifetimes and invalidation; `concat` keeps the
    // default ones in front.
    middleware: (getDefaultMiddleware) => getDefaultMiddleware().concat(rozivApi.middleware),
  });
  if (pending) {
    // The argument is part of the cache key: only a query asked with `undefined` finds this
    // answer.
    const answer = { endpointName: 'getAcceptedTransaction', arg: undefined, value: pending } as const;
    // Writes a finished entry into the cache, without sending a request.
    store.dispatch(metaApi.util.upsertQueryEntries([answer]));
  }
  return store;
}
