/*
 * Draws the buttons that come to light as a battle row is swiped open: share, when it can be
 * shared, and delete. Both read the one shared progress value, so they follow the finger on the UI
 * thread without a React render. The box is as wide as its buttons and clips them; each button
 * waits just beyond its right edge and slides left to its own place.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { Colors, rem } from 'src/shared/design';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { StrokedIcon } from 'src/shared/ui/StrokedIcon';
import { UploadIcon } from '../icons';

const messages = {
  share: {
    id: 'Nft.components.BattleChallenges.BattleChallengesSwipeActions.share',
    defaultMessage: 'Share',
  },
  delete: {
    id: 'Nft.components.BattleChallenges.BattleChallengesSwipeActions.delete',
    defaultMessage: 'Delete',
  },
};

const BIN = 'M4 6.5H20M9 6.5V4.5H15V6.5M6 6.5L7 20H17L18 6.5M10 10.5V16M14 10.5V16';
const TrashBinIcon = () => <StrokedIcon size={[24, 24]} path={BIN} />;

const ACTION_WIDTH = rem(82);

interface Props {
  /** How far the row is open, from 0 to 1. */
  progress: SharedValue<number>;
  /** Absent for a battle that can't be sent yet. */
  onShare?: () => void;
  onDelete: () => void;
}

/** What can be done with a battle that waits for a friend. A swipe uncovers it. */
export function BattleChallengesSwipeActions({ progress, onShare, onDelete }: Props) {
  const { formatMessage } = useIntl();
  // The box shrinks to one button when there is nothing to share. Delete then gets place 0 instead
  // of ACTION_WIDTH, so no gap is left where share would stand.
  const room = onShare ? 2 * ACTION_WIDTH : ACTION_WIDTH;
  return (
    <Animated.View style={[styles.actions, { width: room }, leftToRight]}>
      {onShare && (
        <BattleChallengesSwipeAction
          progress={progress}
          room={room}
          place={0}
          color={Colors.white30}
          label={formatMessage(messages.share)}
          onPress={onShare}
        >
          <UploadIcon size={24} />
        </BattleChallengesSwipeAction>
      )}
      <BattleChallengesSwipeAction
        progress={progress}
        room={room}
        place={room - ACTION_WIDTH}
        color="#ff2626"
        label={formatMessage(messages.delete)}
        onPress={onDelete}
      >
        <TrashBinIcon />
      </BattleChallengesSwipeAction>
    </Animated.View>
  );
}

interface ActionProps {
  progress: SharedValue<number>;
  /** The width of all. */
  room: number;
  /** Where the action stands once it is uncovered, from the left edge of all. */
  place: number;
  color: string;
  /**
   * For screen readers, since the button itself shows nothing but an icon.
   */
  label: string;
  onPress: () => void;
  children: ReactNode;
}

function BattleChallengesSwipeAction({ progress, room, place, color, ...action }: ActionProps) {
  const { label, onPress, children } = action;
  // Runs from room at progress 0 to place at progress 1. With two buttons of width 82, room is
  // 164: at 0.5 share stands at 164 - 164 * 0.5 = 82 and delete at 164 - 82 * 0.5 = 123, so they
  // fan out from the edge at different speeds. The cap at 1 keeps them in place when the row is
  // pulled further than fully open.
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: room + (place - room) * Math.min(progress.get(), 1) }],
  }));
  return (
    <Animated.View style={[styles.action, moved]}>
      <TouchableOpacity
        role="button"
        aria-label={label}
        activeOpacity={0.7}
        onPress={onPress}
        style={[styles.button, { backgroundColor: color }]}
      >
        {children}
      </TouchableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  actions: { overflow: 'hidden' },
  action: { position: 'absolute', top: 0, bottom: 0, left: 0, width: ACTION_WIDTH },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
