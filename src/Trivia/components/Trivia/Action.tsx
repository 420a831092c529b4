/*
 * Slides a panel up from the foot of the screen, with a swipe that calls the caller's `onSwipe`.
 * The component itself knows just whether the panel has risen. The caller owns the claim and
 * reports its progress through `isLoading`, which puts a loader in the place of the swipe.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { ActionLoader } from 'src/shared/ui/FeeableAction/Quote/Action';
import { Swipeable } from 'src/shared/ui/Swipeable/Swipeable';
import { useTrivia } from '../../hooks/useTrivia';
import { MOVE } from '../Backdrop/timing';

const messages = {
  action: {
    id: 'Trivia.components.Trivia.Action.action',
    defaultMessage: 'Collect {roziv}{amount, number, ::.##}',
  },
};

interface Props {
  /**
   * While this is true the swipe is unmounted, so it can't call `onSwipe` a second time.
   */
  isLoading: boolean;
  onSwipe: () => void;
}

const PADDING = rem(16);
/**
 * Goes into the exported height but isn't set on the panel, so it has to follow the real height of
 * the swipe and the loader.
 */
const CONTENT_HEIGHT = rem(60);
/** The panel's height without the screen's lower inset. */
export const ACTION_HEIGHT = CONTENT_HEIGHT + 2 * PADDING;
const RISES_AFTER = 3000;

/** The panel on which a winner collects the prize. It comes up after a while, and leaves with its last drawing. */
export function Action({ isLoading, onSwipe }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { pool } = useTrivia();
  const [isUp, setUp] = useState(false);
  useTimeout(() => setUp(true), RISES_AFTER);
  // The view has to mount late, because `entering` plays on mount.
  if (!isUp) return null;
  return (
    <Animated.View
      entering={SlideInDown.duration(MOVE.duration)}
      exiting={SlideOutDown.duration(MOVE.duration)}
      style={[styles.panel, { paddingBottom: bottom + PADDING }]}
    >
      {isLoading ? (
        <ActionLoader />
      ) : (
        <Swipeable onSwipe={onSwipe}>
          <FormattedMessage {...messages.action} values={{ amount: Number(pool?.quiz.prize.human ?? 0) }} />
        </Swipeable>
      )}
    </Animated.View>
  );
}

/**
 * The inline `paddingBottom` replaces `padding` at the foot, where the inset is added.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    padding: PADDING,
    borderTopLeftRadius: rem(16),
    borderTopRightRadius: rem(16),
    backgroundColor: '#2A1440',
  },
});
