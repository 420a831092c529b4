import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { RootState } from 'src/App/store/rootReducer';
import { useAppNavigation, type Destination } from 'src/shared/navigation/appNavigation';
import { useAppStore } from 'src/shared/store/hooks';
import { BattleMode } from '../store/enums';
import { getArenaTickets } from '../store/heroRequests';
import { getArenas } from '../store/nftGameSelectors';
import { isBeingQuit } from '../store/RivalFinder';
import type { ArenaTicket, BattlePlayer } from '../store/records';

type Fighter = Pick<BattlePlayer, 'player' | 'nft'>;

/** Leads to a search that is still open: its stake is taken. One at a time: the next visit finds the next. */
export function findOpenSearch(state: RootState, tickets: ArenaTicket[], fighter: Fighter): Destination[] {
  const battlePlayer = { ...fighter, mode: BattleMode.ARENA };
  return tickets
    .filter((ticket) => !isBeingQuit(ticket))
    .flatMap((arenaTicket): Destination[] => {
      const arena = getArenas(state).find(({ id }) => id === arenaTicket.arena_id);
      return arena ? [['RivalSearch', { arenaTicket, battlePlayer, arena }]] : [];
    })
    .slice(0, 1);
}

/** Returns to it each time that the screen is in front. Whoever has gone on by then is left in peace. */
export function useOpenSearch({ player, nft }: Fighter): void {
  const { dispatch, getState } = useAppStore();
  const { navigate } = useAppNavigation();
  useFocusEffect(
    useCallback(() => {
      let isWanted = true;
      void dispatch(getArenaTickets()).then((answer) => {
        if (!isWanted || !getArenaTickets.fulfilled.match(answer)) return;
        for (const search of findOpenSearch(getState(), answer.payload, { player, nft })) navigate(...search);
      });
      return () => {
        isWanted = false;
      };
    }, [dispatch, getState, navigate, nft, player]),
  );
}
