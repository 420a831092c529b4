import { useAppSelector } from 'src/shared/store/hooks';
import { getShouldShowRestakePopup } from '../store/home/offerSelectors';

/** Whether the loyal jar is to be offered. */
export const useShouldShowRestakePopup = () => useAppSelector(getShouldShowRestakePopup);
