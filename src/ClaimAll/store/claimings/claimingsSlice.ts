import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { BN, type Units } from 'src/utils/decimal';
import { ClaimingType, type ClaimingProgress, type ClaimingResults } from './types';

/** How things stood before the claim moved anything. Reads that come during it may or may not hold what it paid. */
export interface BeforeClaim {
  /** The very record of the balances slice: every read of the balances puts another in its place. */
  balances: Record<string, Units>;
  /** The liquid tokens. */
  liquid: Units;
  /** The sum of the token rewards. */
  tokenRewards: Units;
  /** Interest claimed earlier, by jar index. */
  claimedByJar: Record<string, Units>;
}

/** The progress of one opening of the claim sheet. */
export interface ClaimingsState {
  /** The sources that the claim has taken along. */
  progress: Partial<Record<ClaimingType, ClaimingProgress>>;
  /** Whether each source has paid. */
  claimingResults: ClaimingResults;
  claimedAmount: Units;
  /** A contract has paid without telling how much. */
  isAmountOpen?: true;
  /** All that the claim's transactions took from the user. */
  gasFee: Units;
  beforeClaim?: BeforeClaim;
  /** What earlier tries have paid. */
  beforeSwipe?: Pick<ClaimingsState, 'claimingResults' | 'claimedAmount' | 'isAmountOpen'>;
}

const forEveryType = <Value>(value: Value) =>
  Object.fromEntries(Object.values(ClaimingType).map((type) => [type, value])) as Record<ClaimingType, Value>;

const initialState: ClaimingsState = {
  progress: {},
  claimingResults: forEveryType(false),
  claimedAmount: '0',
  gasFee: '0',
};

const slice = createSlice({
  name: 'claimings',
  initialState,
  reducers: {
    setProgress(state, { payload }: PayloadAction<ClaimingsState['progress']>) {
      Object.assign(state.progress, payload);
    },
    setClaimingResult(state, { payload }: PayloadAction<{ type: ClaimingType; result: boolean }>) {
      state.claimingResults[payload.type] = payload.result;
    },
    incClaimedAmount(state, action: PayloadAction<Units>) {
      state.claimedAmount = new BN(state.claimedAmount).plus(action.payload).toString();
    },
    setAmountOpen(state) {
      state.isAmountOpen = true;
    },
    /** Puts what the balance tells in place of what the contracts have told. */
    setClaimedAmount(state, action: PayloadAction<Units>) {
      state.claimedAmount = action.payload;
    },
    setGasFee(state, action: PayloadAction<Units>) {
      state.gasFee = action.payload;
    },
    /** The claimed amount adds up over all tries, so the balances stay those from before the first. */
    noteSwipe(state, { payload }: PayloadAction<BeforeClaim>) {
      const { balances, liquid } = state.beforeClaim ?? payload;
      state.beforeClaim = { ...payload, balances, liquid };
      const { claimingResults, claimedAmount, isAmountOpen } = state;
      state.beforeSwipe = { claimingResults, claimedAmount, isAmountOpen };
    },
    /** Forgets what was reported since the swipe: it doesn't hold. */
    reportsTakenBack(state) {
      Object.assign(state, state.beforeSwipe);
    },
    reset: () => initialState,
  },
  extraReducers: (builder) => builder.addCase(systemActions.resetState, () => initialState),
});

export const claimingsActions = slice.actions;
export const claimingsReducer = slice.reducer;
