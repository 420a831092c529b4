import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useHighlighter } from '../Highlighter';

/** Offers the view that takes the returned ref to the tours, for as long as the caller is mounted. */
export function useSpotlightTarget(key: string, vMargin = 0, hMargin = 0) {
  const ref = useRef<View>(null);
  const { setHighlighterFrames } = useHighlighter();
  useEffect(
    () => setHighlighterFrames(key, { ref, vMargin, hMargin }),
    [hMargin, key, setHighlighterFrames, vMargin],
  );
  return ref;
}
