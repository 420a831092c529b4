import { useAppSelector } from 'src/shared/store/hooks';
import { getNftGameResult } from '../store/nftGameSelectors';

/** Of the last run, until the game is reset. */
export const useGameResult = () => useAppSelector(getNftGameResult);
