/*
 * Reads the wheel slice, with an unset shown flag counting as false.
 */
import type { RootState } from 'src/App/store/rootReducer';

export const getWheel = (state: RootState) => state.wheel.wheel;
export const getIsShown = (state: RootState) => state.wheel.isShown ?? false;
