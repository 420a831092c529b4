import { useState } from 'react';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { useBackToEarnButtonDelayFeature } from '../flags';

/** Whether the button shows: some time after it first may, and then for good. */
export function useLessonSummaryShowBackToEarnButton(mayShow: boolean): boolean {
  const delay = useBackToEarnButtonDelayFeature() ?? 0;
  const [isShown, setShown] = useState(mayShow && delay === 0);
  useTimeout(() => setShown(true), mayShow ? delay : undefined);
  return isShown;
}
