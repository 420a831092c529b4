import { createContext, use, useCallback, useMemo, useState, type ReactNode } from 'react';
import type { MeasurableRef } from '../measure';

export interface HighlighterFrame {
  ref: MeasurableRef;
  /** Added above and below the view, and at its sides. Negative ones shrink the frame. */
  vMargin?: number;
  hMargin?: number;
}

interface Registry {
  frames: ReadonlyMap<string, HighlighterFrame>;
  /** Offers a view to the tours, and returns the function that takes it back. */
  setHighlighterFrames: (key: string, frame: HighlighterFrame) => () => void;
}

const HighlighterContext = createContext<Registry>({
  frames: new Map(),
  setHighlighterFrames: () => () => undefined,
});

export const useHighlighter = () => use(HighlighterContext);

/** Knows the views that a tour may put its spotlight on. */
export function HighlighterProvider({ children }: { children: ReactNode }) {
  const [frames, setFrames] = useState<Registry['frames']>(new Map());

  const setHighlighterFrames = useCallback((key: string, frame: HighlighterFrame) => {
    setFrames((known) => new Map(known).set(key, frame));
    return () =>
      setFrames((known) => new Map([...known].filter((entry) => entry[0] !== key || entry[1] !== frame)));
  }, []);

  const registry = useMemo(() => ({ frames, setHighlighterFrames }), [frames, setHighlighterFrames]);
  return <HighlighterContext value={registry}>{children}</HighlighterContext>;
}
