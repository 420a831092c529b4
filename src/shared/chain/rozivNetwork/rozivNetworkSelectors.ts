import type { RootState } from 'src/App/store/rootReducer';

export const getRozivTokenContractId = (state: RootState) => state.rozivNetwork.rozivContractId;
export const getRozivPerStep = (state: RootState) => state.rozivNetwork.rozivPerStep;
export const getStepsPerRozivLocal = (state: RootState) => state.rozivNetwork.stepsPerRozivLocal;
