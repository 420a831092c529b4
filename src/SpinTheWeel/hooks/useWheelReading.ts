import { useState } from 'react';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import type { Reading } from 'src/shared/store/reading';
import { getWheel as readWheel } from '../store/wheelRequests';
import { getWheel } from '../store/wheelSelectors';

/** Whether the wheel is at hand. */
export function useWheelReading(): Reading {
  const dispatch = useAppDispatch();
  const hasWheel = useAppSelector((state) => getWheel(state) !== undefined);
  const isUnderWay = useAppSelector((state) => state.wheel.reads.length > 0);
  const [isAsked, setAsked] = useState(false);

  const reload = () => dispatch(readWheel());
  useMount(() => {
    if (!hasWheel) void reload();
    setAsked(true);
  });
  return { isKnown: hasWheel, hasFailed: isAsked && !hasWheel && !isUnderWay, reload };
}
