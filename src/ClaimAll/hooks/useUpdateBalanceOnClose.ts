import { useLayoutEffect } from 'react';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getIsClaimAllLoading } from '../store/claimAllSelectors';
import { ClaimingType } from '../store/claimings';
import { closeClaim, offerLateInterest, openClaim } from '../store/claimSteps';
import { getIsSourceKnown } from '../store/knownSources';
import { useIsSheetClosing } from './useKept';

/** Ties a claim to its sheet: begins it at the opening and, however the sheet closes, has what it paid booked. */
export function useUpdateBalanceOnClose(): void {
  const dispatch = useAppDispatch();
  const isClosing = useIsSheetClosing();
  const areJarsKnown = useAppSelector(getIsSourceKnown(ClaimingType.JARS));
  const isLoading = useAppSelector(getIsClaimAllLoading);
  useLayoutEffect(() => {
    if (isClosing) return;
    dispatch(openClaim());
    return () => dispatch(closeClaim());
  }, [dispatch, isClosing]);
  useLayoutEffect(() => {
    if (areJarsKnown && !isClosing && !isLoading) dispatch(offerLateInterest());
  }, [areJarsKnown, dispatch, isClosing, isLoading]);
}
