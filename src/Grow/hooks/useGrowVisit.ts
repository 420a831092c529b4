import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { AccountPreviewType } from 'src/shared/api/appApi';
import { useUpdateAccountPreviews } from 'src/shared/hooks/useUpdateAccountPreviews';

/** Counts each visit to the tab's home, and takes the mark for new products off the tab. */
export function useGrowVisit(): void {
  useFocusEffect(useCallback(() => analytics.trackEvent(event.JOURNEY_STARTED), []));
  useFocusEffect(useUpdateAccountPreviews(AccountPreviewType.JAR_PRODUCTS));
}
