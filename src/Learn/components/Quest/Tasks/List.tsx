/*
 * Chooses a component for each task from two facts: the state of the quest and whether the task
 * has a completion time. The hint and token data are worked out once and handed to all of them.
 */
import { StyleSheet, View } from 'react-native';
import { rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { getSelectedQuestContainer } from '../../../store/learnSelectors';
import { getRewardToken, isQuestHintsUsed, QuestStatus } from '../../../store/questRules';
import { Available } from './Available';
import { Completed } from './Completed';
import { InProgress } from './InProgress';

/** How the tasks show in each state of a quest: those that are done, and those that aren't. */
const views = {
  [QuestStatus.ACTIVE]: { done: Completed, open: InProgress },
  [QuestStatus.COMPLETED]: { done: Completed, open: Completed },
  [QuestStatus.FAILED]: { done: Completed, open: Available },
};

export function List() {
  const container = useAppSelector(getSelectedQuestContainer);
  if (!container?.task_containers) return null;

  const state = container.progress?.state;
  // A quest with no state, or with one not in views, shows all its tasks as Available.
  const { done, open } = (state && views[state]) || { done: Available, open: Available };
  const shared = { reduced: isQuestHintsUsed(container), currency: getRewardToken(container) };
  return (
    <View style={styles.column}>
      {container.task_containers.map(({ task, progress }, index) => {
        // In a failed quest with one of three tasks done, that one shows as Completed and the
        // other two as Available.
        const Task = progress?.completed_at ? done : open;
        return <Task key={task.id} index={index + 1} task={task} {...shared} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: rem(8) } });
