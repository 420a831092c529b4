import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';
import { FRESH, readAfterChange } from 'src/shared/api/fresh';
import { useLatest } from 'src/shared/hooks/useLatest';
import { AdState } from 'src/shared/relayer/AdState';
import { getDeserialization } from 'src/shared/relayer/deserialization';
import type { Entity } from 'src/shared/relayer/entityTypes';
import { metaApi, type Quote, type QuoteRequest } from 'src/shared/relayer/metaApi';
import { isFinalRefusal } from 'src/shared/api/isRefusal';
import {
  getAdState,
  getIsPendingKnown,
  getProcessing,
  getQuoteById,
  getQuotedEntity,
  isQuoteDue,
} from 'src/shared/relayer/metaSelectors';
import { FeeChangedError, UnexpectedQuoteError } from 'src/shared/relayer/RunError';
import { withDeadline } from 'src/shared/relayer/withDeadline';
import { useAppStore } from 'src/shared/store/hooks';
import { refreshPrices } from 'src/shared/store/prices/refreshPrices';
import type { Reading } from 'src/shared/store/reading';
import { isEqual } from 'src/utils/isEqual';
import type { FeeableActionCallbacks } from './types';
import { BALANCE_DECIMAL_PLACES, useBalances } from './useBalances';

interface Options {
  id: string;
  entity: Entity;
  quote?: Quote;
  /** It doesn't cost what the screen says. One of the two is old. */
  isPriceOff: boolean;
  /** Whether a quote does what the screen says, where that is more than a price. */
  isExpected?: (quote: Quote) => boolean;
  /** The widget's own payment or cancellation is under way. */
  isWorking: RefObject<boolean>;
  /** The feature has yet to show how a payment has ended. */
  isBusy?: boolean;
  /** Several screens may pay for the same kind of thing, by one quote: that of the screen in front. */
  isInFront: () => boolean;
  callbacks: FeeableActionCallbacks;
  onPreloadFailed: (error: unknown) => void;
}

const CHECK_INTERVAL = 1000;
/** A third of a quote's life is left for signing it: milliseconds for each second that it lives. */
const TIME_TO_SIGN = 1000 / 3;

/** The server has yet to make these operations: its answer names them. */
const isUnknownToServer = (entity: Entity) =>
  entity.type.startsWith('multichain/evm/') && !('id' in entity && entity.id);

/**
 * Keeps the widget's quote fresh. The quotes arrive in the store. A screen that is out of view may not be drawn any more,
 * so whether one is due and allowed is read from there too.
 */
export function useQuoteRequests(options: Options) {
  const { id, entity, quote, isPriceOff, isExpected, isWorking, isBusy, isInFront } = options;
  const { callbacks, onPreloadFailed } = options;
  const store = useAppStore();
  const { dispatch, getState } = store;
  const { balances, reading } = useBalances(BALANCE_DECIMAL_PLACES);
  const [isFetching, setFetching] = useState(false);
  const [isRefused, setRefused] = useState(false);
  const [isPreloaded, setPreloaded] = useState(!callbacks.onQuoteBeforeLoaded);
  const [hasPreloadFailed, setPreloadFailed] = useState(false);
  const latestCallbacks = useLatest(callbacks);
  const isMounted = useRef(false);
  const openRequests = useRef(0);
  const lastRequest = useRef<Promise<unknown>>(undefined);

  const request = async (data: QuoteRequest): Promise<[Quote, Entity?]> => {
    const { getQuote, getQuoteById } = metaApi.endpoints;
    if (isUnknownToServer(data.entity)) {
      const answer = await withDeadline(dispatch(getQuote.initiate({ data }, { track: false }))).unwrap();
      return [answer.quote, answer.entity];
    }
    return [await withDeadline(dispatch(readAfterChange(getQuoteById, { id, data }))).unwrap()];
  };

  const isAllowed = () =>
    // The quote depends on the balances: they decide from which the relayer takes the money.
    reading.isKnown &&
    isInFront() &&
    openRequests.current === 0 &&
    !isWorking.current &&
    !isBusy &&
    !getProcessing(getState()) &&
    getAdState(id)(getState()) !== AdState.SHOWING;

  /** Only keeps the view up to date: what a payment has left is read after it. */
  const fetchPending = () =>
    void withDeadline(dispatch(metaApi.endpoints.getAcceptedTransaction.initiate(undefined, FRESH)));

  const fetchQuote = async ({ isForced = false } = {}) => {
    if (!isMounted.current || !isPreloaded || !(isForced || isAllowed())) return;
    openRequests.current++;
    setFetching(true);
    fetchPending();
    // The fee shows in dollars too, and the screen before may have had no use for prices.
    refreshPrices(store);
    const answered = request({
      entity,
      token_balance: balances.liquid,
      tge_lockup_claimable_amount: balances.tgeLockup,
      claim_contract_claimable_amount: balances.claim,
    }).then(
      (answer) => () => {
        setRefused(false);
        latestCallbacks.current.onQuoteLoaded?.(...answer);
      },
      (error: unknown) => () => {
        const { onLoadQuoteFailed } = latestCallbacks.current;
        // It would load for ever. Without an answer the next try may bring one.
        if (!onLoadQuoteFailed) return setRefused(isFinalRefusal(error));
        onLoadQuoteFailed(error);
      },
    );
    lastRequest.current = answered;
    const outcome = await answered;
    setFetching(--openRequests.current > 0);
    // Nobody waits for a quote on a screen that was left.
    if (isMounted.current) outcome();
  };

  // A payment or an ad has changed balances since the view was drawn that asks for this.
  const latestFetch = useLatest(fetchQuote);
  const refresh = () => latestFetch.current({ isForced: true });

  const getPayable = async (shown: Quote): Promise<Quote> => {
    const payable = await getLatest(shown);
    if (isExpected?.(payable) === false) throw new UnexpectedQuoteError();
    return payable;
  };

  /** The relayer runs the last quote that it made, which may not have arrived here when the user swipes. */
  const getLatest = async (shown: Quote): Promise<Quote> => {
    // The relayer would refuse one that runs out before it is signed.
    if (isQuoteDue(getState(), id, Date.now() + shown.ttl_sec * TIME_TO_SIGN)) await refresh();
    await lastRequest.current;
    const state = getState();
    const latest = getQuoteById(id)(state);
    if (latest === shown) return shown;
    const { deserializeGasAmount, deserializeTotalAmount } = getDeserialization(state);
    const getFee = ({ transactions }: Quote) => deserializeGasAmount(id, transactions);
    const getTotal = ({ transactions }: Quote) => deserializeTotalAmount(transactions);
    const isSame = isEqual(getQuotedEntity(id)(state), entity);
    if (!latest || !isSame || getFee(latest).gt(getFee(shown)) || getTotal(latest).gt(getTotal(shown))) {
      throw new FeeChangedError();
    }
    return latest;
  };

  const preload = () => {
    setPreloadFailed(false);
    callbacks.onQuoteBeforeLoaded?.().then(
      () => setPreloaded(true),
      (error: unknown) => {
        setPreloadFailed(true);
        onPreloadFailed(error);
      },
    );
  };
  const startPreload = useEffectEvent(preload);
  const fetchForEntity = useEffectEvent(() => void fetchQuote());
  const fetchWhenDue = useEffectEvent(() => {
    const state = getState();
    const isOutdated = !isEqual(getQuotedEntity(id)(state) ?? entity, entity);
    if (isPriceOff && isAllowed()) latestCallbacks.current.onPriceDiffers?.();
    if (isQuoteDue(state, id, Date.now()) || isOutdated || isPriceOff) void fetchQuote();
    else if (!getIsPendingKnown(state) && isAllowed()) fetchPending();
  });

  useEffect(() => fetchForEntity(), [entity, reading.isKnown]);
  useEffect(() => {
    const timer = setInterval(fetchWhenDue, CHECK_INTERVAL);
    return () => clearInterval(timer);
  }, [quote]);
  // Last, so that nothing is asked for at the first render: features may still be choosing the quote's id.
  useEffect(() => {
    isMounted.current = true;
    startPreload();
    return () => void (isMounted.current = false);
  }, []);

  const failed = (reload: () => unknown): Reading => ({ isKnown: false, hasFailed: true, reload });

  return {
    /** Why there is no quote, and won't be without another try. */
    failure: reading.hasFailed
      ? reading
      : hasPreloadFailed
        ? failed(preload)
        : // The relayer doesn't quote this, and the feature has nothing to say about it.
          isRefused
          ? failed(refresh)
          : undefined,
    isFetching,
    refresh,
    getPayable,
  };
}
