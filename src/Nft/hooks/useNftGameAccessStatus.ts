/*
 * Gives components the game's access status, kept current with the store.
 */
import { useAppSelector } from 'src/shared/store/hooks';
import { getNftGameAccessStatus } from '../store/accessSelectors';

export const useNftGameAccessStatus = () => useAppSelector(getNftGameAccessStatus);
