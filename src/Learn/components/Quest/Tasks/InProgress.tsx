/*
 * Shows an open task as a card that opens the task's url when pressed. It shares the row and the
 * card's look with TaskCard, but builds its own card to add the press, two gradients and a foot
 * with the call to act and the reward. The reward is lower when hints were used.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { mirrored } from 'libs/design-kit/mirrored';
import { LinearGradient } from 'platform/gradient';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { openUrl } from 'src/shared/links/openUrl';
import { getTaskReward } from '../../../store/questRules';
import { TaskRow, taskLook } from './TaskCard';
import type { PaidTaskProps } from './types';

const messages = {
  complete: { id: 'Learn.components.Quest.Tasks.InProgress.complete', defaultMessage: 'COMPLETE ACTION' },
  amount: {
    id: 'Learn.components.Quest.Tasks.InProgress.amount',
    defaultMessage: '{amount, number, ::.##} {currency}',
  },
};

/** A task to be done, which leads to where that is. */
export function InProgress({ index, task, reduced, currency }: PaidTaskProps) {
  // The url decides whether the card works as a link: without one it is disabled, also for screen
  // readers, and shows no arrow. The check inside onPress also narrows the type for openUrl.
  const { title, url } = task;
  return (
    <TouchableOpacity
      role="link"
      aria-disabled={!url}
      disabled={!url}
      activeOpacity={0.6}
      onPress={() => url && openUrl(url)}
      style={taskLook.card}
    >
      <LinearGradient
        colors={['transparent', Colors.white10]}
        start={{ x: 0, y: 1 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <TaskRow
        index={index}
        title={title}
        end={
          url && (
            <View style={[styles.arrow, mirrored]}>
              <Icon type={IconType.ARROW_RIGHT} />
            </View>
          )
        }
      />
      <LinearGradient
        colors={[Colors.white10, 'transparent']}
        start={leftMiddle}
        end={rightMiddle}
        style={styles.foot}
      >
        <TextStyles.CalloutM style={styles.complete}>
          <FormattedMessage {...messages.complete} />
        </TextStyles.CalloutM>
        <View style={styles.reward}>
          <TextStyles.CalloutL>
            <FormattedMessage
              {...messages.amount}
              values={{ amount: Number(getTaskReward(task, reduced)), currency }}
            />
          </TextStyles.CalloutL>
        </View>
      </LinearGradient>
    </TouchableOpacity>
  );
}

/**
 * The foot stretches its children, so the reward's background fills its full height, while the
 * label centres itself and shrinks to leave the reward its room. Only the reward's inner top
 * corner is rounded here; the card's clipped overflow rounds the outer one at the bottom.
 */
const styles = StyleSheet.create({
  arrow: { padding: rem(8), borderRadius: rem(12), backgroundColor: Colors.white5 },
  foot: { flexDirection: 'row', alignItems: 'stretch', justifyContent: 'space-between' },
  complete: { alignSelf: 'center', flexShrink: 1, paddingHorizontal: rem(16), color: Colors.white80 },
  reward: {
    paddingVertical: rem(8),
    paddingHorizontal: rem(16),
    borderTopStartRadius: rem(12),
    backgroundColor: Colors.white10,
  },
});
