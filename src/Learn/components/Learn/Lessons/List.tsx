/*
 * Shows the learn hub as a single vertical list in which quests, headings and lessons are all
 * rows. The rows come from getLearnItems and each is drawn by its type, with the quests being one
 * row that holds a list of its own. Lessons and the functions to load or refresh them come from
 * useLessons; reaching the end loads more, and pulling down or retrying refreshes. The footer
 * stands for whatever the rows can't show: loading, failure or an empty list.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { learnScreen } from 'src/shared/testIds';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { PullToRefresh } from 'src/shared/ui/PullToRefresh';
import { useSeparateQuestsTabFeature } from '../../../flags';
import { useLearnContent } from '../../../hooks/useLearnContent';
import { useLessons } from '../../../hooks/useLessons';
import { useQuests } from '../../../hooks/useQuests';
import { getLearnItems, LearnItemType, type LearnItem } from '../learnItems';
import { QuestsList } from '../Quests/QuestsList';
import { Header } from '../Section/Header';
import { ListFace } from '../ListFace';
import { LessonCard } from './LessonCard';

const messages = {
  title: { id: 'Learn.components.Learn.Lessons.List.title', defaultMessage: 'No lessons right now' },
  description: {
    id: 'Learn.components.Learn.Lessons.List.description',
    defaultMessage: 'New ones will show up here.',
  },
};

/**
 * A lesson is known by its id, such as "7". The other kinds occur at most once in a list, so their
 * type is key enough.
 */
const getKey = (item: LearnItem) => (item.type === LearnItemType.LESSON ? String(item.lesson.id) : item.type);

/** The quests and lessons on offer. Without quests the lessons need no headings. */
export function List() {
  // The choice is made in a component of its own, so that with fakeCourses set LessonList is never
  // mounted and none of its hooks run.
  const { fakeCourses } = useLearnContent();
  return fakeCourses ? null : <LessonList />;
}

function LessonList() {
  const { navigate } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  // What is left in reading goes to ListFace as it is, which needs loading and hasFailed from it.
  const { lessons, load, refresh, refreshing, ...reading } = useLessons();
  const { quests } = useQuests();
  const haveQuestsTab = useSeparateQuestsTabFeature();
  const list = useRef<FlatList>(null);
  // Pressing the tab that is already open scrolls this list to its top.
  useScrollToTop(list);

  const renderItem = ({ item }: { item: LearnItem }) => {
    if (item.type === LearnItemType.LESSON) {
      return (
        <View style={styles.lesson}>
          <LessonCard lesson={item.lesson} />
        </View>
      );
    }
    // Lessons have returned above, so this drops both headings and the quests row, although they
    // are still in the data.
    if (!quests) return null;
    if (item.type === LearnItemType.QUESTS) return <QuestsList />;
    // Only the quests heading gets a button that leads to all of them.
    const isQuests = item.type === LearnItemType.QUESTS_HEADER;
    return <Header type={item.type} onPressAll={isQuests ? () => navigate('Quests') : undefined} />;
  };

  // The data holds at least the lessons heading, so the list itself never counts as empty. That is
  // why the footer looks at the number of lessons instead of relying on ListEmptyComponent. Its
  // spinner for further pages is hidden during a refresh, which has an indicator of its own.
  return (
    <FlatList
      ref={list}
      data={getLearnItems(lessons, !haveQuestsTab)}
      keyExtractor={getKey}
      renderItem={renderItem}
      onEndReached={() => void load()}
      refreshControl={<PullToRefresh onRefresh={refresh} refreshing={refreshing} />}
      ListFooterComponent={
        lessons.length === 0 ? (
          <ListFace {...messages} {...reading} onRetry={refresh} />
        ) : (
          <>{reading.loading && !refreshing && <Loading size={70} />}</>
        )
      }
      contentContainerStyle={[styles.content, { paddingBottom: bottom + rem(16) }]}
      style={styles.list}
      testID={learnScreen.learnScreenScrollView}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1 },
  lesson: { marginBottom: rem(12), marginHorizontal: rem(16) },
});
