/*
 * Lists the paid questions, narrowed by a search text and a filter for liked ones. Both are state
 * of this screen and form the argument of the query, so changing either starts another reading.
 * Below the search field one of four things is drawn: an empty notice, the list, an error with a
 * retry, or a loading sign. Picking a question opens its past answers.
 */
import { useCallback, useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { IconType, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { EmptyFace, ErrorFace } from 'src/shared/ui/StateFace';
import { HistoryFlatList } from '../components/History/HistoryFlatList';
import { ResultsAmountTitle } from '../components/History/ResultsAmountTitle';
import { Search } from '../components/History/Search';
import { RozivAiEvent } from '../events';
import { useHistory } from '../hooks/useHistory';
import { useReadInView } from '../hooks/useReadInView';
import type { AiQuestion } from '../store/rozivAiApi';

const messages = {
  title: { id: 'RozivAi.screens.History.title', defaultMessage: 'Your history' },
  empty: { id: 'RozivAi.screens.History.empty', defaultMessage: 'No questions yet' },
  emptyLiked: { id: 'RozivAi.screens.History.emptyLiked', defaultMessage: 'No liked answers yet' },
};

/** The questions that the user has paid for. */
export function History() {
  const { formatMessage } = useIntl();
  const { goBack, navigate } = useAppNavigation();
  const [text, setText] = useState('');
  const [isLiked, setLiked] = useState(false);
  const [isTyping, setTyping] = useState(false);
  const reading = useHistory(text, isLiked);
  // This covers the return from another screen, when neither the text nor the filter has changed
  // and the query would not run by itself.
  useReadInView(reading.refetch);
  // `data` keeps the last result while a new argument loads, so the list doesn't vanish at each
  // letter.
  const questions = reading.data?.questions;

  const filter = (liked: boolean) => {
    analytics.trackEvent(RozivAiEvent.HISTORY_LIKED_FILTER_CLICKED, { liked });
    setLiked(liked);
  };
  const open = useCallback(({ id }: AiQuestion) => navigate('PastAnswers', { questionId: id }), [navigate]);

  // `currentData` is undefined until the present argument has its result. When the liked filter is
  // switched on, the old list therefore stays instead of a hasty "No liked answers yet". A search
  // without matches is not empty in this sense: it shows a count of 0.
  const isEmpty = text === '' && reading.currentData?.questions.length === 0;
  // Until this reading has its answer, the last one's stays. If that search had found nothing, it says nothing here.
  const isListed = text !== '' || questions?.length !== 0;
  // With the field active but blank, nothing is drawn below it, not even an error.
  const isWaitingForText = isTyping && text === '';
  return (
    <View style={styles.screen}>
      <NavigationBar
        title={formatMessage(messages.title)}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
      />
      <View style={styles.content}>
        <Search
          onTextChanged={setText}
          onFilterChanged={filter}
          isActive={isTyping}
          onActiveChanged={setTyping}
        />
        {text !== '' && questions && <ResultsAmountTitle resultsAmount={questions.length} />}
        {!isWaitingForText &&
          (isEmpty ? (
            <EmptyFace
              icon={IconType.HISTORY}
              title={formatMessage(isLiked ? messages.emptyLiked : messages.empty)}
            />
          ) : questions && isListed ? (
            <HistoryFlatList data={questions} isLiked={isLiked} onItemPress={open} style={styles.screen} />
          ) : reading.isError ? (
            <ErrorFace onRetry={reading.refetch} isRetrying={reading.isFetching} />
          ) : (
            <Loading style={styles.screen} />
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flex: 1, gap: rem(12), paddingHorizontal: rem(16), paddingTop: rem(12) },
});
