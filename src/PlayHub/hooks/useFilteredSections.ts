import { useMemo } from 'react';
import { useNftBattle } from 'src/Nft/hooks/useNftBattle';
import { useAppSelector } from 'src/shared/store/hooks';
import { useSpinTheWheel } from 'src/SpinTheWeel/hooks/useSpinTheWheel';
import { getPool } from 'src/Trivia/store/triviaSelectors';
import type { PlayCard, PlaySection } from '../config';
import { usePlayHubConfig, useRozuGameCard } from '../flags';

/** The configuration is typed by hand on the server. */
const asList = <Item>(list: Item[] | undefined): Item[] => (Array.isArray(list) ? list : []);

/** The hub's sections with the cards that are available now; a section without any is left out. */
export function useFilteredSections(): PlaySection[] {
  const { sections } = usePlayHubConfig();
  const hasWheel = useSpinTheWheel().canShowTheCard;
  const hasHero = useNftBattle();
  const hasTrivia = useAppSelector((state) => Boolean(getPool(state)));
  const hasRozu = useRozuGameCard();

  return useMemo(() => {
    const available: Partial<Record<PlayCard, boolean>> = {
      SpinTheWheel: hasWheel,
      Hero: hasHero,
      Trivia: hasTrivia,
      Rozu: hasRozu,
    };
    return asList(sections)
      .map((section) => ({
        ...section,
        cards: asList(section?.cards).filter((card) => available[card] ?? true),
      }))
      .filter(({ cards }) => cards.length > 0);
  }, [sections, hasWheel, hasHero, hasTrivia, hasRozu]);
}
