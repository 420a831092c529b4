import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { AccountPreviewType } from 'src/shared/api/appApi';
import { useScreenTransitionEffect } from 'src/shared/hooks/useScreenTransitionEffect';
import { useUpdateAccountPreviews } from 'src/shared/hooks/useUpdateAccountPreviews';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { general } from 'src/shared/testIds';
import { Heading } from 'src/shared/ui/Heading';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { List as CourseList } from '../components/Learn/Courses/List';
import { InfoPopup, InfoPopupType } from '../components/Learn/InfoPopup';
import { List as LessonList } from '../components/Learn/Lessons/List';
import { learnEvent } from '../events';
import { useChangeLearnNameToEarn, useSeparateQuestsTabFeature } from '../flags';
import { useQuests } from '../hooks/useQuests';

const messages = {
  heading: { id: 'Learn.screens.Learn.heading', defaultMessage: 'Learn & Earn' },
  headingEarn: { id: 'Learn.screens.Learn.headingEarn', defaultMessage: 'Earn' },
};

const { LESSONS, QUESTS } = AccountPreviewType;

/** The hub of lessons and quests. */
export function Learn() {
  const { goBack } = useAppNavigation();
  const { refresh } = useQuests();
  const isEarn = useChangeLearnNameToEarn();
  const haveQuestsTab = useSeparateQuestsTabFeature();
  const info = useRef<PopupHandle>(null);

  useFocusEffect(useCallback(() => analytics.trackEvent(learnEvent.VIEWED), []));
  useFocusEffect(useUpdateAccountPreviews(LESSONS, ...(haveQuestsTab ? [] : [QUESTS])));
  useScreenTransitionEffect({ onFocus: () => void refresh() });

  return (
    <>
      <NavigationBar
        title={<FormattedMessage {...(isEarn ? messages.headingEarn : messages.heading)} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        testID={general.navigationBarTitle}
        rightComponent={<Heading.InfoIcon isAbsolute={false} onPress={() => info.current?.present()} />}
        paddingRight={0}
      />
      <CourseList />
      <LessonList />
      <PopupPresenter
        ref={info}
        component={InfoPopup}
        forwardProps={{ type: InfoPopupType.FEATURE_INTRO }}
        tapBackgroundToClose
        swipeToClose
      />
    </>
  );
}
