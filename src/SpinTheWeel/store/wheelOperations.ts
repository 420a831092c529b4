import type { RootState } from 'src/App/store/rootReducer';
import { readTokenRewards } from 'src/ClaimAll/store/tokenRewardsApi';
import type { AppDispatch } from 'src/shared/store/hooks';
import { getWheelModel } from '../hooks/useSpinTheWheel';
import type { Wheel } from './records';
import { getWheel, spinWheel, stwApi } from './wheelRequests';
import { getWheel as getRecord } from './wheelSelectors';

type GetState = () => RootState;

/** Spins once. Where the answer is lost, a read tells whether the spin counted. */
export const spinOnce =
  () =>
  async (dispatch: AppDispatch, getState: GetState): Promise<Wheel> => {
    const spinsBefore = getWheelModel(getState()).spins;
    try {
      return (await dispatch(spinWheel()).unwrap()).data;
    } catch (error) {
      await dispatch(getWheel({ isCheck: true }));
      const wheel = getRecord(getState());
      if (wheel?.reward && wheel.number_of_spins > spinsBefore) return wheel;
      throw error;
    } finally {
      void dispatch(readTokenRewards());
    }
  };

/** Claims the prize of the last spin. One that turns out to be claimed has lost only the answer. */
export const claimPrize =
  () =>
  async (dispatch: AppDispatch, getState: GetState): Promise<void> => {
    try {
      await dispatch(stwApi.endpoints.redeemReward.initiate(undefined, { track: false })).unwrap();
    } catch (error) {
      await dispatch(getWheel({ isCheck: true }));
      if (!getWheelModel(getState()).hasClaimedReward) throw error;
    } finally {
      void dispatch(readTokenRewards());
    }
  };
