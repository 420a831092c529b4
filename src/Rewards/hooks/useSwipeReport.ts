import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { analytics } from 'src/shared/analytics/analytics';

/** Sends the event for the first swipe of each carousel since the screen gained focus, or since `forget`. */
export function useSwipeReport(event: string) {
  const reported = useRef(new Set<string>());
  const forget = useCallback(() => reported.current.clear(), []);
  useFocusEffect(forget);

  const reportSwipe = (carousel: string) => {
    if (reported.current.has(carousel)) return;
    reported.current.add(carousel);
    analytics.trackEvent(event, { carousel });
  };
  return { reportSwipe, forget };
}
