import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

const putOff = new Set<string>();

/** Whoever has closed a battle's summary without settling it is not led back there before the next visit of the game. */
export const putOffBattle = (id: string): void => void putOff.add(id);
export const isPutOff = ({ id }: { id: string }): boolean => putOff.has(id);

/** A visit lasts until the user leaves the game, whichever of its screens is open then. */
export function useVisit(): void {
  const game = useNavigation().getParent();
  useEffect(() => {
    const end = () => putOff.clear();
    const stopListening = game?.addListener('blur', end);
    return () => {
      stopListening?.();
      end();
    };
  }, [game]);
}
