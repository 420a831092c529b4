import { useMemo } from 'react';
import { useAppSelector } from 'src/shared/store/hooks';
import { ArenaAccessProtocol } from '../store/enums';
import { getArenas } from '../store/nftGameSelectors';
import type { Arena } from '../store/records';

/** The player has still to earn it, and can. */
function isProgressing({ access: { granted, protocol, threshold, played, progress } }: Arena): boolean {
  if (granted || protocol === ArenaAccessProtocol.FIXED) return false;
  return (protocol === ArenaAccessProtocol.BATTLE_PROVED ? played : progress) < threshold;
}

/** The arenas in their order, and the place of the next one to open, or -1. */
export function useSortedArenas() {
  const known = useAppSelector(getArenas);
  return useMemo(() => {
    const arenas = [...known].sort((one, other) => one.position - other.position);
    return { arenas, progressArenaIndex: arenas.findIndex(isProgressing) };
  }, [known]);
}
