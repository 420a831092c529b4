import { useLayoutEffect } from 'react';
import { useAppDispatch } from 'src/shared/store/hooks';
import { closeClaim, openClaim } from '../store/claimSteps';
import { useIsSheetClosing } from './useKept';

/** Ties a claim to its sheet: begins it at the opening and, however the sheet closes, has what it paid booked. */
export function useUpdateBalanceOnClose(): void {
  const dispatch = useAppDispatch();
  const isClosing = useIsSheetClosing();
  useLayoutEffect(() => {
    if (isClosing) return;
    dispatch(openClaim());
    return () => dispatch(closeClaim());
  }, [dispatch, isClosing]);
}
