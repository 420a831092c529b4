import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { FormattedMessage } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { AccountPreviewType } from 'src/shared/api/appApi';
import { useScreenTransitionEffect } from 'src/shared/hooks/useScreenTransitionEffect';
import { useUpdateAccountPreviews } from 'src/shared/hooks/useUpdateAccountPreviews';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { ListFace } from '../components/Learn/ListFace';
import { QuestsList } from '../components/Learn/Quests/QuestsList';
import { learnEvent } from '../events';
import { useSeparateQuestsTabFeature } from '../flags';
import { useQuests } from '../hooks/useQuests';

const messages = {
  title: { id: 'Learn.screens.Quests.title', defaultMessage: 'All Quests' },
  alternativeTitle: { id: 'Learn.screens.Quests.alternativeTitle', defaultMessage: 'Quests' },
  emptyTitle: { id: 'Learn.screens.Quests.emptyTitle', defaultMessage: 'No quests right now' },
  emptyDescription: {
    id: 'Learn.screens.Quests.emptyDescription',
    defaultMessage: 'New ones will show up here.',
  },
};

export function Quests() {
  const { goBack } = useAppNavigation();
  const { quests, refresh, loading, hasFailed } = useQuests();
  const haveTab = useSeparateQuestsTabFeature();

  useFocusEffect(useCallback(() => analytics.trackEvent(learnEvent.VIEWED), []));
  useFocusEffect(useUpdateAccountPreviews(AccountPreviewType.QUESTS));
  useScreenTransitionEffect({ onFocus: () => void refresh() });

  return (
    <>
      <NavigationBar
        title={<FormattedMessage {...(haveTab ? messages.alternativeTitle : messages.title)} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
      />
      {quests ? (
        <QuestsList isVertical />
      ) : (
        <ListFace
          title={messages.emptyTitle}
          description={messages.emptyDescription}
          onRetry={refresh}
          {...{ loading, hasFailed }}
        />
      )}
    </>
  );
}
