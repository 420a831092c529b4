import { useState } from 'react';
import type { Flash } from 'platform/flash/types';
import { useAppSelector } from 'src/shared/store/hooks';
import type { StepDirection } from '../model/steps';
import { getNftGameInput } from '../store/nftGameSelectors';
import type { TapResult } from '../store/run';

/** The taps that were scored last. None once the run is over. */
export const useGameInput = () => useAppSelector(getNftGameInput);

/** The last scored tap of a lane, also when others have followed. */
export function useGameInputForDirection(direction: StepDirection): TapResult | undefined {
  const result = useAppSelector((state) =>
    getNftGameInput(state)?.results.find(({ step }) => step.direction === direction),
  );
  const [last, setLast] = useState(result);
  if (result && result !== last) setLast(result);
  return result ?? last;
}

/** A flash for each new thing that there is to show, as long as the flash was to be when that came. */
export function useFlashFor<Shown extends object>(shown: Shown | undefined, flash: Flash) {
  const [last, setLast] = useState(shown && { shown, flash });
  if (!shown || shown === last?.shown) return last;
  const next = { shown, flash: { ...flash } };
  setLast(next);
  return next;
}
