import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState } from 'src/App/store/rootReducer';

export type AppDispatch = ThunkDispatch<RootState, unknown, UnknownAction>;

/** The store for code that works over several steps outside a view. */
export interface WalletStore {
  dispatch: AppDispatch;
  getState: () => RootState;
}

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppStore = (): WalletStore => useStore<RootState>();
