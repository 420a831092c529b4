import { useRef, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { ProgressView } from './ProgressView';
import { ClickPosition } from './types';
import { useStoryContainer } from './useStoryContainer';

const STORY_SECONDS = 5;
const HOLDING_TIME = 200;

interface Props {
  storiesLength: number;
  renderStory: (story: { progressIndex: number; onImageLoaded: () => void }) => ReactNode;
}

/** Stories that move on by themselves or by a tap at a side, and wait under a finger. */
export function StoryContainer({ storiesLength, renderStory }: Props) {
  const stories = useStoryContainer(storiesLength);
  const { progressIndex, onImageLoaded } = stories;
  const area = useRef<View>(null);
  const next = () => stories.onArrowClick(ClickPosition.Right);

  // An event's own place counts from whichever text was hit. A press by keyboard or screen reader has none.
  const tap = ({ nativeEvent: { pageX } }: GestureResponderEvent) =>
    pageX ? area.current?.measureInWindow((left) => stories.changeStory(pageX - left)) : next();

  return (
    <Pressable
      ref={area}
      accessible={false}
      delayLongPress={HOLDING_TIME}
      onPress={tap}
      onLongPress={stories.onStoryPressHold}
      onPressOut={stories.onStoryPressRelease}
      style={styles.area}
      testID="stories"
    >
      {renderStory({ progressIndex, onImageLoaded })}
      <ProgressView
        storiesLength={storiesLength}
        currentIndex={progressIndex}
        duration={STORY_SECONDS}
        isLoaded={stories.isLoaded}
        pause={stories.isPause}
        next={next}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, userSelect: 'none' } });
