import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLatest } from 'src/shared/hooks/useLatest';

/** Reads again whenever the screen comes into view. What is known already stays meanwhile. */
export function useReadInView(refetch: () => unknown): void {
  const latest = useLatest(refetch);
  useFocusEffect(
    useCallback(() => {
      // The query begins with the first drawing, and can't be repeated before.
      const timer = setTimeout(() => latest.current());
      return () => clearTimeout(timer);
    }, [latest]),
  );
}
