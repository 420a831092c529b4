import { SHOULD_AUTOBATCH } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import type { AppDispatch } from 'src/shared/store/hooks';
import { computeInterests, computeProgresses, hasInterestLeft } from '../model/liveInterest';
import { createDeepSelector } from './createDeepSelector';
import { getTotalJars } from './jarListSelectors';
import { getOnChainInterest } from './jarsSelectors';
import { jarsActions } from './jarsSlice';

const getEarningJars = createDeepSelector([getTotalJars], (jars) => jars.filter(hasInterestLeft));

/** The views hear of such an action together with the next one. */
const quiet = { meta: { [SHOULD_AUTOBATCH]: true } };

/** Brings every jar's interest and progress up to this moment, without asking anybody. */
export const tickJars = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const state = getState();
  const { interests, ...totals } = computeInterests(getEarningJars(state), getOnChainInterest(state));
  dispatch({ ...jarsActions.setInterests(interests), ...quiet });
  dispatch({ ...jarsActions.setCalculatedInterests(totals), ...quiet });
  // All jars go on: one whose interest was claimed in full on another phone has still to reach its end here.
  dispatch(jarsActions.setProgresses(computeProgresses(getTotalJars(state))));
};
