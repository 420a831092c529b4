/*
 * Lists the hints as one block for each task, with a number, the task's title and the steps. The
 * hints come in as a prop and carry only task ids, so the titles are looked up in the selected
 * quest from the store. Popup shows this in place of Caution once there are hints.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, Instructions, TextStyles, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { Digit } from 'src/shared/ui/Digit';
import { isSameId } from 'src/utils/ids';
import { getSelectedQuestContainer } from '../../../store/learnSelectors';
import type { TaskHints } from '../../../store/records';
import { Bulb } from './Bulb';

const messages = {
  title: { id: 'Learn.components.Quest.Hint.Details.title', defaultMessage: 'Hints for the quest' },
};

/** The hints, task by task. */
export function Details({ hints, style }: { hints: TaskHints[]; style?: StyleProp<ViewStyle> }) {
  // Without a selected quest the list is empty, and each block falls back to its task id as title.
  const tasks = useAppSelector(getSelectedQuestContainer)?.task_containers ?? [];
  // Ids are compared through isSameId and not with ===, so keep to it for any new lookup.
  const getTitle = (id: TaskHints['task_id']) =>
    tasks.find(({ task }) => isSameId(task.id, id))?.task.title ?? id;
  return (
    <View style={[styles.column, style]}>
      <Bulb />
      <TextStyles.TitleS role="heading" style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      {hints.map(({ task_id: id, hints: steps }, index) => (
        <View key={id} style={styles.block}>
          <View style={styles.row}>
            <Digit digit={index + 1} style={styles.digit} />
            <TextStyles.TitleS style={styles.task}>{getTitle(id)}</TextStyles.TitleS>
          </View>
          <View style={styles.divider} />
          <Instructions instructions={steps} />
        </View>
      ))}
    </View>
  );
}

/**
 * Blocks are numbered by their place in the hints, not in the quest: if only the second task has
 * hints, it shows as 1.
 */
const styles = StyleSheet.create({
  column: { gap: rem(12) },
  title: { textAlign: 'center' },
  block: { padding: rem(16), paddingBottom: 0, borderRadius: rem(16), backgroundColor: Colors.white5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12) },
  digit: { width: rem(40), height: rem(40) },
  task: { flex: 1 },
  divider: { height: 1, marginTop: rem(12), backgroundColor: Colors.white10 },
});
