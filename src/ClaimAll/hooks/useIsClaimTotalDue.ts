import { useState } from 'react';
import { useJarsReading } from 'src/Grow/hooks/useJarReads';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { useAppSelector } from 'src/shared/store/hooks';
import { ClaimingType } from '../store/claimings';
import { getIsSourceKnown } from '../store/knownSources';

/** A source that stays silent for so long must not hide what the others owe. */
const PATIENCE = 8000;

/**
 * Whether the claimable total may be shown: each of its sources has answered, in this run or an earlier one. A part of
 * it is shown in the end, but "nothing" only when all have said so.
 */
export function useIsClaimTotalDue(isAnythingOwed: boolean): boolean {
  const { isKnown: areJarsLoaded } = useJarsReading();
  const areOthersLoaded = useAppSelector((state) =>
    [ClaimingType.STEPS, ClaimingType.JARS, ClaimingType.LESSONS].every((type) =>
      getIsSourceKnown(type)(state),
    ),
  );
  const [isOverdue, setOverdue] = useState(false);
  const isWhole = areJarsLoaded && areOthersLoaded;
  useTimeout(() => setOverdue(true), isWhole ? undefined : PATIENCE);
  return isWhole || (isOverdue && isAnythingOwed);
}
