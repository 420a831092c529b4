/*
 * Reads the player from the store; the balance is 0 without one.
 */
import { useAppSelector } from 'src/shared/store/hooks';
import { getPlayer } from '../store/nftGameSelectors';

export const usePlayer = () => useAppSelector(getPlayer);

export const useBattleCoinsBalance = () => usePlayer()?.battle_coins ?? 0;
