import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { buildSettings } from 'platform/buildSettings';
import { ZeroAmount, calculateCoreBalance, formatBalance } from 'src/utils/amounts';
import { BN, cut, type DecimalValue } from 'src/utils/decimal';
import {
  getAvailableBalance,
  getTotalLockedBalance,
  getTotalUnlockedBalance,
} from '../lockups/rozivLockupsSelectors';
import { getRozivTokenContractId } from '../rozivNetwork/rozivNetworkSelectors';
import { getTokenMetadataList } from '../tokens/tokensSelectors';

/** What is known of the token before the server's list has come. */
const rozivMetadata = {
  spec: 'ft-1.0.0',
  name: 'Roziv Economy',
  symbol: 'ROZIV',
  decimals: 18,
  icon_url: `${buildSettings.websiteUrl}/roziv.png`,
  description: [
    'ROZIV is a token that you earn by moving.',
    'The Ravovozod app turns your steps into ROZIV; other kinds of exercise may follow.',
    'ROZIV lives on NEAR and must be bridged before it can be sent to another blockchain.',
  ].join('\n\n'),
};

export const getCurrentBalances = (state: RootState) => state.balances.currentBalances;
export const getPendingBalances = (state: RootState) => state.balances.pendingBalances;
export const getBalanceLoading = (state: RootState) => state.balances.loading;
/** Until they are loaded the wallet's figures are partial sums, and a placeholder stands in for them. */
export const getAreBalancesLoaded = (state: RootState) => state.balances.hasLoaded === true;
/** Whether the NEAR balance has been read. An older build saved no mark of that: there, any NEAR held proves it. */
export const getIsNearLoaded = ({ balances }: RootState) =>
  balances.hasNearLoaded === true || Number(balances.nearBalance.total) > 0;
export const getBalanceLoadingError = (state: RootState) => state.balances.error;
export const getSavedBalance = (state: RootState) => state.balances.saved;
export const getAvailableNearBalance = (state: RootState) => state.balances.nearBalance.available || '0';
export const getAvailableMintedAmount = (state: RootState) => state.balances.availableMintedAmount;
export const getTotalMintedAmount = (state: RootState) => state.balances.totalMintedAmount;
export const getIsMintedMoreThanZero = (state: RootState) =>
  new BN((getAvailableMintedAmount(state) ?? ZeroAmount).human).gt(0);
export const getBalanceHidden = (state: RootState) => state.balances.isHidden ?? false;
export const getBurnStatus = (state: RootState) => state.balances.burnStatus;

/** Liquid tokens: the chain's figure less what the app has moved since. May be negative. */
export const getCurrentRozivBalance = createSelector(
  [getRozivTokenContractId, getCurrentBalances, getPendingBalances],
  (contractId, current, pending) =>
    calculateCoreBalance(current[contractId] ?? '0', pending[contractId] ?? '0'),
);

export const getRozivMetadata = createSelector(
  [getRozivTokenContractId, getTokenMetadataList],
  (contractId, list) =>
    Object.values(list).find(({ contract_address }) => contract_address === contractId) ?? rozivMetadata,
);
export const getRozivDecimals = (state: RootState) =>
  getRozivMetadata(state).decimals ?? rozivMetadata.decimals;

/** What can be spent now: claimable lock-ups are claimed on the way. */
const getAvailableRoziv = createSelector(
  [getCurrentRozivBalance, getAvailableBalance],
  (current, claimable) => BN.max(0, current.plus(claimable)),
);

export const getFormattedAvailableRozivBalance = createSelector(
  [getAvailableRoziv, getRozivDecimals],
  (available, decimals) => formatBalance(available, decimals),
);

export const makeGetFormattedAvailableRozivBalanceWithDecimalPlaces = (places: number) =>
  createSelector([getAvailableRoziv, getRozivDecimals], (available, decimals) =>
    formatBalance(available, decimals, places),
  );

export interface TransferFee {
  /** In human units. */
  fixed: DecimalValue;
  /** Share of the amount. */
  rate: DecimalValue;
}

/** The most that can be sent when the fee comes on top. */
export const makeGetFormattedAvailableRozivBalanceWithoutFee = (fee?: TransferFee) =>
  createSelector([getFormattedAvailableRozivBalance], (available) => {
    if (!fee) return available;
    const amount = new BN(available).minus(fee.fixed).div(new BN(1).plus(fee.rate));
    return BN.max(0, cut(amount, 2)).toString();
  });

export const makeGetFormattedAvailableRozivBalanceWithoutFixedFee = (fixedFee?: DecimalValue) =>
  createSelector([getFormattedAvailableRozivBalance], (available) =>
    fixedFee === undefined || fixedFee === ''
      ? available
      : BN.max(0, new BN(available).minus(fixedFee)).toString(),
  );

/** What each month unlocks, when the lock-ups end evenly over this number of months. */
export const makeGetTotalLockedBalanceRate = (divisor: number) =>
  createSelector([getTotalLockedBalance, getRozivDecimals], (total, decimals) =>
    formatBalance(total.div(divisor), decimals),
  );

export const getFormattedTotalUnlockedRozivBalance = createSelector(
  [getTotalUnlockedBalance, getRozivDecimals],
  (total, decimals) => formatBalance(total, decimals),
);
