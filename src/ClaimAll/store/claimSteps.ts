// The life of one claim. It stands in the store: a link may take the sheet away, or open it again, while money moves.
import type { RootState } from 'src/App/store/rootReducer';
import { isLegacyJarKey } from 'src/Grow/model/legacy';
import { getClaimedByJar } from 'src/Grow/store/cacheSelectors';
import { getInterests, getLiveInterest } from 'src/Grow/store/jarsSelectors';
import { tickJars } from 'src/Grow/store/tickJars';
import { analytics } from 'src/shared/analytics/analytics';
import { getCurrentBalances, getCurrentRozivBalance } from 'src/shared/chain/balances/balancesSelectors';
import { getQuotedEntity } from 'src/shared/relayer/metaSelectors';
import { metaActions } from 'src/shared/relayer/metaSlice';
import type { AppDispatch } from 'src/shared/store/hooks';
import { ZeroAmount, type RozivAmount } from 'src/utils/amounts';
import { claimAllEvent } from '../events';
import { getFixedClaimTotal, getTokenRewardsAmount } from './amountSelectors';
import { getClaimableCards } from './cardSelectors';
import {
  getClaimableInterest,
  getIsClaimAllActive,
  getIsClaimAllLoading,
  getIsClaimAllSuccess,
  getJarsClaimAmount,
} from './claimAllSelectors';
import { claimAllActions } from './claimAllSlice';
import { ClaimingState, ClaimingType, claimingsActions } from './claimings';
import { getIsSourceKnown } from './knownSources';
import { holdBalance } from './settleClaim';

type Step = (dispatch: AppDispatch, getState: () => RootState) => void;

/** Sends an event with the total that the sheet offers. */
export const trackWithTotal =
  (event: string): Step =>
  (_, getState) =>
    analytics.trackEvent(event, { claimable_balance: getFixedClaimTotal(getState()).total.human });

/** The interest stands still from here on, so that the offer does while the user reads it. */
const offerInterest =
  (interest?: RozivAmount): Step =>
  (dispatch, getState) => {
    const jars = Object.keys(getInterests(getState())).filter((key) => !isLegacyJarKey(key));
    dispatch(claimAllActions.setClaimableInterest(interest));
    dispatch(claimAllActions.setClaimableJarsNumber(jars.length));
  };

export const openClaim = (): Step => (dispatch, getState) => {
  // A link may open the sheet before the first tick.
  dispatch(tickJars());
  const state = getState();
  dispatch(trackWithTotal(claimAllEvent.BOTTOM_SHEET_VIEWED));
  if (!getIsClaimAllLoading(state)) {
    // Just after a claim, the running interest still holds what that has paid.
    const interest = getJarsClaimAmount(state) ? ZeroAmount : getLiveInterest(state);
    const isKnown = getIsSourceKnown(ClaimingType.JARS)(state);
    dispatch(metaActions.regenerateId('claim_all'));
    dispatch(claimAllActions.resetClaimAll());
    dispatch(offerInterest(isKnown ? interest : undefined));
  }
  dispatch(claimAllActions.setIsClaimAllActive(true));
};

/** For a sheet that has opened before anybody could tell what the jars owe. */
export const offerLateInterest = (): Step => (dispatch, getState) => {
  const state = getState();
  if (state.claimAll.claimableInterest || getIsClaimAllLoading(state)) return;
  dispatch(tickJars());
  dispatch(offerInterest(getLiveInterest(getState())));
};

/** Jars that were read after the swipe, while its quote was renewed, take no part in the claim. They are offered after it. */
export const offerWhatIsQuoted =
  (quoteId: string): Step =>
  (dispatch, getState) => {
    const entity = getQuotedEntity(quoteId)(getState());
    if (entity?.type !== 'claim_all') return;
    if (entity.jars_contract_claimable_amount !== getClaimableInterest(getState()).roziv)
      dispatch(claimAllActions.setClaimableInterest(undefined));
  };

export const startClaim = (): Step => (dispatch, getState) => {
  const state = getState();
  dispatch(
    claimingsActions.noteSwipe({
      balances: getCurrentBalances(state),
      liquid: getCurrentRozivBalance(state).toString(),
      tokenRewards: getTokenRewardsAmount(state).roziv,
      claimedByJar: getClaimedByJar(state),
    }),
  );
  dispatch(claimAllActions.setIsClaimAllLoading(true));
  const taken = getClaimableCards(state).map((type) => [type, ClaimingState.LOADING]);
  dispatch(claimingsActions.setProgress(Object.fromEntries(taken)));
};

export const completeClaim =
  (isSuccess: boolean): Step =>
  (dispatch, getState) => {
    // The claim's user has logged out.
    if (!getIsClaimAllLoading(getState())) return;
    analytics.trackEvent(isSuccess ? claimAllEvent.SUCCEED : claimAllEvent.FAILED);
    dispatch(claimAllActions.setIsClaimAllSuccess(isSuccess));
    dispatch(claimAllActions.setIsClaimAllLoading(false));
    dispatch(windUp);
  };

export const closeClaim = (): Step => (dispatch) => {
  dispatch(trackWithTotal(claimAllEvent.BOTTOM_SHEET_CLOSED));
  dispatch(claimAllActions.setIsClaimAllActive(false));
  dispatch(windUp);
};

/** Ends the claim once the sheet is closed and the run is over, whichever comes last. */
const windUp: Step = (dispatch, getState) => {
  const state = getState();
  if (getIsClaimAllActive(state) || getIsClaimAllLoading(state)) return;
  // First: the hold takes its figures as it starts.
  if (getIsClaimAllSuccess(state)) void dispatch(holdBalance());
  dispatch(claimingsActions.reset());
};
