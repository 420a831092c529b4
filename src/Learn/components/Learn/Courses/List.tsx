import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { analytics } from 'src/shared/analytics/analytics';
import { rem } from 'src/shared/design';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { getLessonParams, learnEvent } from '../../../events';
import { useLearnContent, type Course } from '../../../hooks/useLearnContent';
import { InfoPopup, InfoPopupType } from '../InfoPopup';
import { CourseCard } from '../Lessons/CourseCard';

/** Courses that are announced, in place of the lessons. */
export function List() {
  const { fakeCourses } = useLearnContent();
  const { bottom } = useSafeAreaInsets();
  const popup = useRef<PopupHandle>(null);
  if (!fakeCourses) return null;

  const open = (course: Course) => {
    analytics.trackEvent(learnEvent.LESSON_CLICKED, getLessonParams(course));
    popup.current?.present();
  };

  return (
    <ScrollView contentContainerStyle={[styles.column, { paddingBottom: bottom + rem(16) }]}>
      {fakeCourses.map((course, index) => (
        <CourseCard key={index} course={course} onPress={() => open(course)} />
      ))}
      <PopupPresenter
        ref={popup}
        component={InfoPopup}
        forwardProps={{ type: InfoPopupType.COMING_SOON }}
        tapBackgroundToClose
        swipeToClose
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ column: { gap: rem(12), padding: rem(16) } });
