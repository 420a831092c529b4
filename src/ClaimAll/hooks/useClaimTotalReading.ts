import { useMemo, useState } from 'react';
import { useJarsReading } from 'src/Grow/hooks/useJarReads';
import { useLatest } from 'src/shared/hooks/useLatest';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import type { Reading } from 'src/shared/store/reading';
import { ClaimingType } from '../store/claimings';
import { getIsSourceKnown } from '../store/knownSources';
import { readWhatIsOwed } from '../store/settleClaim';

/** A source that stays silent for so long is asked again when the user wants it. */
const PATIENCE = 8000;

/**
 * The claimable total is known once each of its sources has answered, in this run or an earlier one: a part of it would
 * be a wrong figure. What is owed can be claimed before that.
 */
export function useClaimTotalReading(): Reading {
  const dispatch = useAppDispatch();
  const jars = useJarsReading();
  const latestJars = useLatest(jars);
  const areOthersKnown = useAppSelector((state) =>
    [ClaimingType.STEPS, ClaimingType.JARS, ClaimingType.LESSONS].every((type) =>
      getIsSourceKnown(type)(state),
    ),
  );
  const [isOverdue, setOverdue] = useState(false);
  const isKnown = jars.isKnown && areOthersKnown;
  useTimeout(() => setOverdue(true), isKnown || isOverdue ? undefined : PATIENCE);
  return useMemo(
    () => ({
      isKnown,
      hasFailed: isOverdue && !isKnown,
      reload() {
        setOverdue(false);
        latestJars.current.reload();
        dispatch(readWhatIsOwed());
      },
    }),
    [dispatch, isKnown, isOverdue, latestJars],
  );
}
