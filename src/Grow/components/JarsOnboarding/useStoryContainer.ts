import { useState } from 'react';
import { useFrameSize } from 'platform/frame';
import { useAppState } from 'src/shared/hooks/useAppState';
import { ClickPosition } from './types';

/** Which story shows, and whether its time runs. */
export function useStoryContainer(storiesLength: number) {
  const [{ progressIndex, isLoaded }, setStory] = useState({ progressIndex: 0, isLoaded: false });
  const [pause, setPause] = useState<'held' | 'away'>();
  const { width } = useFrameSize();
  useAppState({ didBecomeInactive: () => setPause('away'), didBecomeActive: () => setPause(undefined) });

  const onArrowClick = (side: ClickPosition) => {
    const wanted = progressIndex + (side === ClickPosition.Right ? 1 : -1);
    if (!pause && wanted >= 0 && wanted < storiesLength) setStory({ progressIndex: wanted, isLoaded: false });
  };

  return {
    progressIndex,
    isLoaded,
    isPause: pause !== undefined,
    onArrowClick,
    onImageLoaded: () =>
      setStory((story) => (story.progressIndex === progressIndex ? { ...story, isLoaded: true } : story)),
    /** Follows a tap at this distance from the story's left edge. */
    changeStory: (locationX: number) =>
      onArrowClick(locationX > width / 2 ? ClickPosition.Right : ClickPosition.Left),
    onStoryPressHold: () => setPause((reason) => reason ?? 'held'),
    onStoryPressRelease: () => setPause((reason) => (reason === 'held' ? undefined : reason)),
  };
}
