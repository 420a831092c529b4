/*
 * Keeps what the user has typed as a single entry and derives both sides of the exchange from it
 * and the balances at each render. The entry also sets the direction, which decides the limits,
 * the obstacles and which of the two requests is sent. An exchange goes from INIT through PROGRESS
 * to SUCCESS or ERROR, while one that is blocked beforehand goes straight to ERROR.
 */
import { useState } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { useDirectRun } from 'src/shared/hooks/useDirectRun';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { BN } from 'src/utils/decimal';
import { nftEvent } from '../events';
import { getMinValue, getOther, getRate, getSides, ROZIV_CODE, type Entry } from '../exchange/coins';
import { buyBattleCoins, sellBattleCoins } from '../exchange/exchange';
import { getActionState } from '../exchange/validation';
import { getBattleConfigs } from '../store/nftGameSelectors';
import { useBattleCoinsExchangeFeature } from './useBattleCoinsExchangeFeature';
import { useBattleCoinsBalance } from './usePlayer';

export enum CurrencyExchangeStatus {
  INIT,
  PROGRESS,
  SUCCESS,
  ERROR,
}

export interface CurrencyExchangeState {
  status: CurrencyExchangeStatus;
  /** Why the exchange has failed. */
  error?: unknown;
}

/** The two sides of the battle wallet, and the exchange between them. */
export function useCurrencyExchangeCoins() {
  const store = useAppStore();
  const featureConfig = useBattleCoinsExchangeFeature();
  const { isRoziv2BcExchangeLimited, totalAvailableRoziv } = featureConfig;
  const configs = useAppSelector(getBattleConfigs);
  const balances = { ROZIV: totalAvailableRoziv, BC: new BN(useBattleCoinsBalance()) };
  // `text` belongs to the `edited` coin, not to a side. With '5' typed for ROZIV as the source, a
  // swap makes BC the source and leaves 5 as the ROZIV amount, now on the target's side.
  const [entry, setEntry] = useState<Entry>({ source: ROZIV_CODE, edited: ROZIV_CODE, text: '' });
  const [exchangeState, setExchangeState] = useState<CurrencyExchangeState>({
    status: CurrencyExchangeStatus.INIT,
  });
  const { run } = useDirectRun();

  const { source, target } = getSides(entry, balances);
  const isFromRoziv = entry.source === ROZIV_CODE;
  // Until the configs are loaded, the minimum is worked out from undefined. The extra cap applies
  // from ROZIV to BC, and only while that direction is limited.
  const actionState = getActionState(source.amount, {
    minValue: getMinValue(entry.source, configs?.bc_to_roziv_min_amount),
    balance: source.balance,
    allowedValue: isFromRoziv && isRoziv2BcExchangeLimited ? totalAvailableRoziv : undefined,
  });

  const fail = (error: unknown) => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_BATTLEWALLET_EXCHANGE_ERROR);
    setExchangeState({ status: CurrencyExchangeStatus.ERROR, error });
  };

  const getObstacle = () => {
    const { isExchangeEnabled, isBc2RozivExchangeEnabled, isBc2RozivExchangeLimited } = featureConfig;
    if (!isExchangeEnabled) return 'Exchange is disabled!';
    // A limit closes the way from BC to ROZIV altogether, whereas in the other direction it merely
    // caps the amount.
    const isClosed = !isBc2RozivExchangeEnabled || isBc2RozivExchangeLimited;
    return !isFromRoziv && isClosed ? 'Exchange BC to ROZIV is disabled!' : undefined;
  };

  return {
    source,
    target,
    exchangeRate: getRate(entry.source),
    actionState,
    setSourceAmount: (text: string) => setEntry({ ...entry, edited: entry.source, text }),
    setTargetAmount: (text: string) => setEntry({ ...entry, edited: getOther(entry.source), text }),
    /** The amounts change places with their coins. */
    swap: () => setEntry({ ...entry, source: getOther(entry.source) }),

    /** Exchanges what stands on the source's side at this moment. */
    exchangeCoins() {
      // The amount is the one of the last render. `actionState` is not consulted here, so the
      // caller has to heed it before calling.
      const { amount } = source;
      const obstacle = getObstacle() ?? (amount ? undefined : 'Amount is null!');
      // A closed exchange is reported ahead of a missing amount. Both end in `fail`, so they are
      // tracked like a failed request.
      if (!amount || obstacle) return fail(new Error(obstacle));
      setExchangeState({ status: CurrencyExchangeStatus.PROGRESS });
      run(async () => {
        // The amount is counted in the source coin: ROZIV when buying battle coins, BC when
        // selling them.
        await (isFromRoziv ? buyBattleCoins : sellBattleCoins)(store, amount);
        const { NFT_BATTLE_BATTLEWALLET_KV2BC_AMOUNT, NFT_BATTLE_BATTLEWALLET_BC2KV_AMOUNT } = nftEvent;
        analytics.trackEvent(
          isFromRoziv ? NFT_BATTLE_BATTLEWALLET_KV2BC_AMOUNT : NFT_BATTLE_BATTLEWALLET_BC2KV_AMOUNT,
          { amount: amount.toString() },
        );
        setExchangeState({ status: CurrencyExchangeStatus.SUCCESS });
      }, fail);
    },
    exchangeState,
    // Replacing the whole state also drops the error of the last attempt. What was typed stays.
    resetExchangeStatus: () => setExchangeState({ status: CurrencyExchangeStatus.INIT }),
    featureConfig,
  };
}
