import type { RootState } from 'src/App/store/rootReducer';
import type { AppDispatch } from 'src/shared/store/hooks';
import { computeInterests, computeProgresses, hasInterestLeft } from '../model/liveInterest';
import { createDeepSelector } from './createDeepSelector';
import { getTotalJars } from './jarListSelectors';
import { getOnChainInterest } from './jarsSelectors';
import { jarsActions } from './jarsSlice';

const getEarningJars = createDeepSelector([getTotalJars], (jars) => jars.filter(hasInterestLeft));

/** Brings every jar's interest and progress up to this moment, without asking anybody. */
export const tickJars = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const state = getState();
  const { interests, ...totals } = computeInterests(getEarningJars(state), getOnChainInterest(state));
  dispatch(jarsActions.setInterests(interests));
  dispatch(jarsActions.setCalculatedInterests(totals));
  // Of all jars: one whose interest was claimed in full on another phone has still to reach its end here.
  dispatch(jarsActions.setProgresses(computeProgresses(getTotalJars(state))));
};
