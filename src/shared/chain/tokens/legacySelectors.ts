// Where older builds stored what `rozivNetwork` holds now. Read only to move it: in newer wallets these are empty.
import type { RootState } from 'src/App/store/rootReducer';

export const getRozivTokenContractId = (state: RootState) => state.tokens.rozivContractId;
export const getRozivPerStep = (state: RootState) => state.tokens.rozivPerStep;
export const getStepsPerRozivLocal = (state: RootState) => state.tokens.stepsPerRozivLocal;
