import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { isSameId, type Id } from 'src/utils/ids';
import { withMinExecutionTime } from 'src/utils/withMinExecutionTime';
import { getLesson } from '../store/learnRequests';
import { getSelectedLesson } from '../store/learnSelectors';
import type { Lesson } from '../store/records';

/** A loader that flashes by reads as a fault. */
const LEAST_TIME = 1000;

interface Callbacks {
  onLoaded?: (lesson: Lesson) => void;
  onFailed: () => void;
}

/**
 * The lesson of a screen, read anew when the screen opens, and for each new `visit`. The store has one open lesson:
 * a screen that comes back into view after another lesson was opened reads its own again.
 */
export function useOpenLesson(id: Id, visit: number | undefined, callbacks: Callbacks): Lesson | undefined {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const selected = useAppSelector(getSelectedLesson);
  const lesson = isSameId(selected?.id, id) ? selected : undefined;
  const key = `${id} ${visit}`;
  const [loaded, setLoaded] = useState<{ key: string }>();
  const isLoaded = loaded?.key === key && lesson !== undefined;

  const finish = useEffectEvent((data: Lesson) => {
    setLoaded({ key });
    callbacks.onLoaded?.(data);
  });
  const fail = useEffectEvent(() => callbacks.onFailed());

  const mustLoad = isFocused && !isLoaded;
  useEffect(() => {
    if (!mustLoad) return;
    let isCurrent = true;
    withMinExecutionTime(() => dispatch(getLesson({ id })).unwrap(), LEAST_TIME).then(
      ({ data }) => isCurrent && finish(data),
      () => isCurrent && fail(),
    );
    return () => void (isCurrent = false);
    // `loaded`: another lesson may have been opened while this one was on its way.
  }, [dispatch, id, key, loaded, mustLoad]);

  return isLoaded ? lesson : undefined;
}
