import { useAppSelector } from 'src/shared/store/hooks';
import { getClaimAllCards, getIsFraudCheckPassed } from '../store/cardSelectors';

export const useClaimAllCards = () => useAppSelector(getClaimAllCards);
export const useIsFraudCheckPassed = () => useAppSelector(getIsFraudCheckPassed);
