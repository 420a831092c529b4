import { StyleSheet } from 'react-native';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { general } from 'src/shared/testIds';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { isSameId } from 'src/utils/ids';
import { LessonView } from '../components/Lesson/LessonView';
import { useOpenLesson } from '../hooks/useOpenLesson';
import { getSelectedLesson } from '../store/learnSelectors';
import type { Lesson as LessonRecord } from '../store/records';
import { prepareForReward } from '../store/prepareForReward';

/** Where a lesson is read. */
export function Lesson({ route: { params } }: ScreenProps<'Lesson'>) {
  const { id, forceResetTimestamp } = params;
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const stored = useAppSelector(getSelectedLesson);

  const lesson = useOpenLesson(id, forceResetTimestamp, {
    onLoaded(loaded: LessonRecord) {
      if (loaded.pages.length === 0) goBack();
      void dispatch(prepareForReward(loaded));
    },
    onFailed: goBack,
  });

  return (
    <>
      <NavigationBar
        title={isSameId(stored?.id, id) ? stored?.title : undefined}
        leftButtonType={LeftButtonType.CLOSE}
        onLeftButtonPress={goBack}
        testID={general.navigationBarTitle}
        backButtonTestID={general.navigationBarCloseButton}
      />
      {lesson && lesson.pages.length > 0 ? (
        <LessonView key={`${id} ${forceResetTimestamp}`} lesson={lesson} />
      ) : (
        <Loading style={styles.loading} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ loading: { flex: 1 } });
