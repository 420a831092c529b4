import { createSlice, type Action, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import type { AppDispatch } from 'src/shared/store/hooks';
import { persistSlice, type Stored } from 'src/shared/store/persistence';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { ZeroAmount, toRozivAmount, type RozivAmount } from 'src/utils/amounts';
import { BN, type Tokens, type Units } from 'src/utils/decimal';
import { sum } from 'src/utils/lists';
import { afterFailedPayment, createChainThunk } from '../chainThunk';
import { LAG_OF_NODES } from '../patience';
import { getBurnStatus, getClaimableBalanceForAccount, type BurnStatus } from '../claimContract';
import { getClaimedBalance, getTotalLockedBalance } from '../lockups/rozivLockupsSelectors';
import { lockupsRead, readLockups } from '../lockups/rozivLockupsSlice';
import { getContract } from '../tokenContract';
import { getRozivTokenContractId } from '../rozivNetwork/rozivNetworkSelectors';
import { getTokenIds } from '../tokens/tokensSelectors';
import { fetchTokens } from '../tokens/tokensSlice';

/** Records of older builds may hold empty texts. */
export interface NearBalance {
  available: Units;
  staked: Units;
  storageDeposit: Units;
  total: Units;
}

type AmountByContract = Record<string, Units>;

export interface BalancesState {
  nearBalance: NearBalance;
  /** As last read on the chain, by token contract. */
  currentBalances: AmountByContract;
  /** What the app's own operations have moved since: positive for amounts sent away. */
  pendingBalances: AmountByContract;
  loading: boolean;
  error: boolean;
  /** Tokens and lock-ups have all been read, in this run or an earlier one. */
  hasLoaded?: true;
  /** NEAR has been read too, which comes after them. */
  hasNearLoaded?: true;
  /** What the last run ended with. It stands until the first refresh of this one has ended. */
  saved?: { total: Tokens; available: Tokens };
  /** The user chose to hide amounts. */
  isHidden: boolean;
  /** Minted for the user on the claim contract. */
  totalMintedAmount?: RozivAmount;
  availableMintedAmount?: RozivAmount;
  burnStatus?: BurnStatus;
}

const initialState: BalancesState = {
  nearBalance: { available: '0', staked: '0', storageDeposit: '0', total: '0' },
  currentBalances: {},
  pendingBalances: {},
  loading: false,
  error: false,
  isHidden: false,
};

/** The listed tokens, and Roziv whether or not the server lists it: the wallet is about that. */
const getContractIds = (state: RootState) => [
  ...new Set([getRozivTokenContractId(state) || [], getTokenIds(state)].flat()),
];

/** Readings of the balances are numbered as they set out. */
const readings = { lastBegun: 0, lastTaken: 0 };

/**
 * Reads the balance of every listed token. One failed read keeps all figures as they were. When the app moves tokens
 * meanwhile, nobody knows whether the figures hold that already, so they are read again. So are figures that a later
 * reading has overtaken, and those between which a lock-up has paid out: it would count twice, or not at all.
 */
export const updateBalances = createChainThunk(
  'chain/updateBalances',
  async (account, _: void, { getState, dispatch }): Promise<AmountByContract> => {
    const read = async (contractId: string) => [
      contractId,
      await getContract(account, contractId).ft_balance_of({ account_id: account.accountId }),
    ];
    let claimed = getClaimedBalance(getState());
    for (;;) {
      const { pendingBalances } = getState().balances;
      const reading = ++readings.lastBegun;
      const isOvertaken = () =>
        getState().balances.pendingBalances !== pendingBalances || reading < readings.lastTaken;
      const balances = await Promise.all(getContractIds(getState()).map(read));
      if (isOvertaken()) continue;
      if (getTotalLockedBalance(getState()).gt(0)) {
        const lockups = await readLockups(account, getState());
        if (getAccountId(getState()) !== account.accountId) throw new Error('The user has logged out');
        const claimedBefore = claimed;
        claimed = sum(lockups, ([, { claimed_balance }]) => claimed_balance);
        if (!claimed.eq(claimedBefore) || isOvertaken()) continue;
        dispatch(lockupsRead(lockups));
      }
      readings.lastTaken = reading;
      return Object.fromEntries(balances);
    }
  },
);

export const updateNearBalance = createChainThunk(
  'chain/updateNearBalance',
  async (account): Promise<NearBalance> => {
    const { total, available, staked } = await account.getAccountBalance();
    const storageDeposit = new BN(total).minus(available).minus(staked).toString();
    return { total, available, staked, storageDeposit };
  },
);

/**
 * Follows a payment that was refused, or of which the app doesn't know what it has moved. A read that fails changes nothing.
 * It reads twice: some nodes may have yet to see what a server has just paid.
 */
export const readBalancesAgain = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const accountId = getAccountId(getState());
  const read = () => {
    if (getAccountId(getState()) !== accountId) return;
    void dispatch(updateBalances());
    void dispatch(updateNearBalance());
  };
  read();
  setTimeout(read, LAG_OF_NODES);
};

/** A payment is counted on the figures from before it. Those read since may hold it already, and are read anew. */
export const readIfOvertaken =
  (figuresBefore: AmountByContract) => (dispatch: AppDispatch, getState: () => RootState) => {
    if (getState().balances.currentBalances !== figuresBefore) void dispatch(updateBalances());
  };

afterFailedPayment((dispatch) => dispatch(readBalancesAgain()));

// Built on this slice, which therefore knows them by their types alone.
const PAYMENTS = ['chain/sendToken/fulfilled', 'chain/createJar/fulfilled'];

interface PaymentDone extends Action {
  /** The token's contract. */
  payload: string;
  meta: { arg: { amount: { total: Units } } };
}

const isPaymentDone = (action: Action): action is PaymentDone => PAYMENTS.includes(action.type as string);

function addPending(state: BalancesState, contract: string, amount: Units): void {
  state.pendingBalances[contract] = new BN(state.pendingBalances[contract] || 0).plus(amount).toString();
}

const slice = createSlice({
  name: 'balances',
  initialState,
  reducers: {
    setBalanceLoading(state, action: PayloadAction<boolean>) {
      state.loading = action.payload;
      if (!state.loading) delete state.saved;
    },
    setSavedBalance(state, action: PayloadAction<BalancesState['saved']>) {
      state.saved = action.payload;
    },
    setBalanceLoadingError(state, action: PayloadAction<boolean>) {
      state.error = action.payload;
    },
    setBalancesLoaded(state) {
      state.hasLoaded = true;
    },
    setNearLoaded(state) {
      state.hasNearLoaded = true;
    },
    setBalanceHidden(state, action: PayloadAction<boolean>) {
      state.isHidden = action.payload;
    },
    /** A claim has paid what was minted. A read that fails after it must not offer that again. */
    mintedPaid(state) {
      state.availableMintedAmount = ZeroAmount;
      state.totalMintedAmount = ZeroAmount;
    },
    addPendingBalance(state, { payload }: PayloadAction<{ contract: string; amount: Units }>) {
      addPending(state, payload.contract, payload.amount);
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(fetchTokens.fulfilled, ({ currentBalances }, { payload }) => {
        // What is no longer listed goes with the next reading.
        for (const { contract_address } of payload)
          if (contract_address) currentBalances[contract_address] ??= '0';
      })
      .addCase(updateBalances.fulfilled, (state, { payload }) => {
        state.currentBalances = payload;
        // The balance on the chain already holds what the app did.
        for (const contract of Object.keys(payload)) state.pendingBalances[contract] = '0';
      })
      .addCase(updateNearBalance.fulfilled, (state, { payload }) => {
        state.nearBalance = payload;
        state.hasNearLoaded = true;
      })
      .addCase(getClaimableBalanceForAccount.fulfilled, (state, { payload }) => {
        state.totalMintedAmount = toRozivAmount(payload.total);
        state.availableMintedAmount = toRozivAmount(payload.available);
      })
      .addCase(getBurnStatus.fulfilled, (state, { payload }) => {
        state.burnStatus = payload;
      })
      .addCase(getBurnStatus.rejected, (state) => {
        delete state.burnStatus;
      })
      .addMatcher(isPaymentDone, (state, { payload, meta }) =>
        addPending(state, payload, meta.arg.amount.total),
      ),
});

export const balanceActions = slice.actions;

export const balancesReducer = persistSlice<BalancesState>(
  {
    key: 'balances',
    version: 3,
    blacklist: ['saved'],
    migrations: {
      // The first version stored the bare balances.
      2: ({ _persist, ...currentBalances }: Stored<AmountByContract>) => ({
        currentBalances,
        pendingBalances: {},
        loading: false,
        error: false,
        _persist,
      }),
      3: (state: object) => ({
        ...state,
        nearBalance: { available: '', staked: '', storageDeposit: '', total: '' },
      }),
    },
  },
  slice.reducer,
);
