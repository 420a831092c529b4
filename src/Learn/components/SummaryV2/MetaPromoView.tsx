/*
 * Stacks a heading, the promotion for the finished lesson and an entry for taking that lesson
 * again. It keeps no state: the lesson comes from the parent and goes on whole to the promotion,
 * while only its id is needed for the replay.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useReplayLesson } from '../../hooks/useReplayLesson';
import type { Lesson } from '../../store/records';
import { LessonPromoView } from '../Summary/LessonPromoView';
import { RepeatView } from '../Summary/RepeatView';

const messages = {
  header: {
    id: 'Learn.components.SummaryV2.MetaPromoView.header',
    defaultMessage: 'Do you want to earn more?',
  },
  subheader: { id: 'Learn.components.SummaryV2.MetaPromoView.subheader', defaultMessage: 'Next step below' },
};

/** The second step after a lesson that pays in a partner's token: what to do with it. */
export function MetaPromoView({ lesson, style }: { lesson: Lesson; style?: StyleProp<ViewStyle> }) {
  // Bound to this lesson's id and handed to `RepeatView` as its press handler. As a hook it must
  // be called on each render, before anything is returned.
  const replay = useReplayLesson(lesson.id);
  return (
    <View style={[styles.column, style]}>
      <View>
        <TextStyles.BodyM style={styles.header}>
          <FormattedMessage {...messages.header} />
        </TextStyles.BodyM>
        <TextStyles.TitleL role="heading" style={styles.centred}>
          <FormattedMessage {...messages.subheader} />
        </TextStyles.TitleL>
      </View>
      <LessonPromoView lesson={lesson} />
      <RepeatView onPress={replay} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: rem(20) },
  header: { textAlign: 'center', color: Colors.white80 },
  centred: { textAlign: 'center' },
});
