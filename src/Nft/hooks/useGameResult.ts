import { useAppSelector } from 'src/shared/store/hooks';
import { getNftGameResult } from '../store/nftGameSelectors';

/** What the last run has brought, until the game is reset. */
export const useGameResult = () => useAppSelector(getNftGameResult);
