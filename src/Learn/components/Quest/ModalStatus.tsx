/*
 * Tells the user how far the quest is, in a sheet that the parent controls through the ref. The
 * counts come from the selected quest in the store on each render, so they follow its progress.
 * From them follow the emoji, the frame, the title and the body.
 */
import type { Ref } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Colors, TextStyles } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { AnimatedEmojiType } from 'src/shared/ui/AnimatedEmoji/AnimatedEmojiType';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { getSelectedQuestContainer } from '../../store/learnSelectors';
import { VerdictSheet } from '../VerdictSheet';

const messages = {
  successTitle: { id: 'Learn.components.Quest.ModalStatus.successTitle', defaultMessage: 'Nicely done!' },
  completeSuccessBody: {
    id: 'Learn.components.Quest.ModalStatus.completeSuccessBody',
    defaultMessage: 'Quest completed successfully',
  },
  partialSuccessBody: {
    id: 'Learn.components.Quest.ModalStatus.partialSuccessBody',
    defaultMessage: '{completed} task completed, {left} more to go',
  },
  failureTitle: {
    id: 'Learn.components.Quest.ModalStatus.failureTitle',
    defaultMessage: 'You haven’t completed any tasks',
  },
  failureBody: {
    id: 'Learn.components.Quest.ModalStatus.failureBody',
    defaultMessage: 'Don’t worry, it takes some time for your actions to be visible on chain',
  },
};

/** How many tasks are done, after the user has asked. */
export function ModalStatus({ ref }: { ref: Ref<SheetHandle> }) {
  const tasks = useAppSelector(getSelectedQuestContainer)?.task_containers ?? [];
  // A task counts as done only with a completion time above zero; missing progress, a missing time
  // and 0 all count as open.
  const completed = tasks.filter(({ progress }) => (progress?.completed_at ?? 0) > 0).length;
  const left = tasks.length - completed;
  // One finished task is enough for the cheerful look, even when others are left.
  const isSuccess = completed >= 1;
  // This is the choice while tasks are left. With 1 of 3 done it reads 1 completed and 2 to go,
  // with 0 of 3 the failure text shows, and with 3 of 3 left is 0 and the text for the whole quest
  // replaces it.
  const body = isSuccess ? messages.partialSuccessBody : messages.failureBody;
  return (
    <VerdictSheet
      ref={ref}
      isClear
      emoji={isSuccess ? AnimatedEmojiType.COOL : AnimatedEmojiType.MEH}
      frame={isSuccess ? 'right' : 'open'}
    >
      <TextStyles.TitleS role="heading" style={styles.centred}>
        <FormattedMessage {...(isSuccess ? messages.successTitle : messages.failureTitle)} />
      </TextStyles.TitleS>
      <TextStyles.BodyM style={[styles.centred, styles.body]}>
        <FormattedMessage
          {...(left === 0 ? messages.completeSuccessBody : body)}
          values={{ completed, left }}
        />
      </TextStyles.BodyM>
    </VerdictSheet>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  body: { color: Colors.white80 },
});
