import type { RootState } from 'src/App/store/rootReducer';
import { readTokenRewards } from 'src/ClaimAll/store/tokenRewardsApi';
import { changeOnce } from 'src/shared/api/changeOnce';
import type { AppDispatch } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { getWheelModel } from '../hooks/useSpinTheWheel';
import type { Wheel } from './records';
import { getWheel, spinWheel, stwApi } from './wheelRequests';

type GetState = () => RootState;

const readWheel = () => getWheel({ isCheck: true });

/** Spins once, however often the request arrives. */
export const spinOnce =
  () =>
  async (dispatch: AppDispatch, getState: GetState): Promise<Wheel> => {
    const { data: before } = await dispatch(readWheel()).unwrap();
    try {
      return await changeOnce(
        watchSession({ getState }),
        async () => (await dispatch(spinWheel()).unwrap()).data,
        async () => {
          const { data: now } = await dispatch(readWheel()).unwrap();
          return now.reward && now.number_of_spins > before.number_of_spins ? now : undefined;
        },
      );
    } finally {
      void dispatch(readTokenRewards());
    }
  };

/** Claims the prize of the last spin. */
export const claimPrize =
  () =>
  async (dispatch: AppDispatch, getState: GetState): Promise<void> => {
    try {
      await changeOnce(
        watchSession({ getState }),
        () => dispatch(stwApi.endpoints.redeemReward.initiate(undefined, { track: false })).unwrap(),
        async () => {
          await dispatch(readWheel()).unwrap();
          return getWheelModel(getState()).hasClaimedReward;
        },
      );
    } finally {
      void dispatch(readTokenRewards());
    }
  };
