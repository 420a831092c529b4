import type { RootState } from 'src/App/store/rootReducer';

export const getSession = (state: RootState) => state.session.session;
export const getAccountId = (state: RootState) => getSession(state)?.account_id;
export const getSessionNetwork = (state: RootState) => getSession(state)?.network;
