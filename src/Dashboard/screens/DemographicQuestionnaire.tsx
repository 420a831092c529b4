/*
 * Shows the demographic questions as dropdowns and sends the three chosen groups to the server.
 * useDemographicQuestions supplies the questions, and useTopicAnswers holds the choices and tells
 * when all are made, which enables the submit button. Sending then drives a single state from
 * loading to success or error, and the Submitting overlay shows it. Success also has the balances
 * read again.
 */
import { useState, type ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { crowdsourceEvent } from 'src/shared/analytics/crowdsourceEvents';
import { appApi } from 'src/shared/api/appApi';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useHandleError } from 'src/shared/errors/useHandleError';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch } from 'src/shared/store/hooks';
import { chunk } from 'src/shared/ui/chunk';
import { DropdownField } from 'src/shared/ui/DropdownField/DropdownField';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { DaoVotingBottomSheetState as State } from '../components/DaoVotingBottomSheet/state';
import { ActionBottomDrawer } from '../components/DemographicQuestionnaire/ActionBottomDrawer';
import { Submitting, errorTitle } from '../components/DemographicQuestionnaire/Submitting';
import { Question } from '../components/Topic/Question';
import { TopicBackground } from '../components/Topic/TopicBackground';
import { QUESTIONNAIRE } from '../hooks/useDemographicData';
import { useDemographicQuestions } from '../hooks/useDemographicQuestions';
import { useTopicAnswers } from '../hooks/useTopicAnswers';

const messages = {
  title: { id: 'Dashboard.screens.DemographicQuestionnaire.title', defaultMessage: 'Questionnaire' },
  heading: {
    id: 'Dashboard.screens.DemographicQuestionnaire.heading',
    defaultMessage: 'Please complete the answers below',
  },
  thanks: {
    id: 'Dashboard.screens.DemographicQuestionnaire.thanks',
    defaultMessage:
      '<Bold>Thank you!</Bold>\nThis data helps our academic partners to validate the dataset and make sure it can be used to estimate the long-term value of your movement.',
  },
  warning: {
    id: 'Dashboard.screens.DemographicQuestionnaire.warning',
    defaultMessage:
      '<Bold>This data will be confidential and will be used to validate the quality of the dataset collected</Bold>',
  },
};

/**
 * Draws the <Bold> parts of the messages; the key it is passed under must match the tag in the
 * text.
 */
const Bold = chunk(TextStyles.CalloutM);

/** What researchers need to know of those who take part. */
export function DemographicQuestionnaire() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const questions = useDemographicQuestions();
  const { answers, isValid, updateAnswer } = useTopicAnswers(questions);
  // Undefined means that nothing has been sent or that the overlay was closed, and no overlay is
  // drawn.
  const [state, setState] = useState<State>();
  const handleError = useHandleError('demographics', errorTitle);

  // Gives an empty string both for an unanswered question and for an id that is not among the
  // questions, so a renamed id would be sent as an empty group without any error.
  const valueOf = (question: string) => answers.find(({ id }) => id === question)?.value ?? '';
  const submit = async () => {
    analytics.trackEvent(crowdsourceEvent.SUBMITTED_ADDITIONAL_DATA);
    // Set before the request starts, so the overlay is up for the whole time of sending.
    setState(State.LOADING);
    const data = {
      age_group: valueOf('age_group'),
      gender_group: valueOf('gender_group'),
      education_group: valueOf('education_group'),
    };
    // The fixed cache key keeps the result of this mutation where others using the same key can
    // read it, and not just this call.
    const sending = appApi.endpoints.submitDemographicData.initiate(data, { fixedCacheKey: QUESTIONNAIRE });
    // A dispatched mutation resolves to an object with either data or error and does not reject,
    // so the outcome is told by the key and no try block is needed.
    const answer = await dispatch(sending);
    if ('error' in answer) handleError(answer.error);
    // It has been paid for.
    else dispatch(readBalancesAgain());
    // If the overlay was closed in the meantime, this brings it back with the outcome.
    setState('error' in answer ? State.ERROR : State.SUCCESS);
  };
  // After a success there is nothing left to do here, so the screen goes too. After an error just
  // the overlay closes, and the choices stay in place for another try.
  const close = () => {
    if (state === State.SUCCESS) goBack();
    setState(undefined);
  };

  // What a dropdown selects is stored as the answer and handed back as selectedOptionId, so the
  // answers hold option ids and not the texts shown. An empty answer becomes undefined there,
  // which means no selection. The thanks appear once every question is answered, before anything
  // is sent; the note on confidentiality is there from the start.
  return (
    <View style={styles.screen}>
      <TopicBackground />
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <TextStyles.TitleS role="heading">
          <FormattedMessage {...messages.heading} />
        </TextStyles.TitleS>
        <View style={styles.divider} />
        {questions.map(({ id, text, options }) => (
          <Question key={id} question={text}>
            <DropdownField
              small
              aria-label={text}
              options={options.map((option) => ({ id: option.id, value: option.text }))}
              selectedOptionId={valueOf(id) || undefined}
              onSelect={(value) => updateAnswer(id, value)}
            />
          </Question>
        ))}
        {isValid && (
          <Notice>
            <TextStyles.BodyS style={styles.centred}>
              <FormattedMessage {...messages.thanks} values={{ Bold }} />
            </TextStyles.BodyS>
          </Notice>
        )}
        <Notice>
          <Icon type={IconType.ALERT} />
          <TextStyles.BodyS style={styles.text}>
            <FormattedMessage {...messages.warning} values={{ Bold }} />
          </TextStyles.BodyS>
        </Notice>
      </ScrollView>
      <ActionBottomDrawer enabled={isValid} onSubmit={() => void submit()} />
      {state !== undefined && <Submitting state={state} onClose={close} />}
    </View>
  );
}

/**
 * The bordered row around both notes. It lays its children side by side, so an icon can stand
 * before the text.
 */
const Notice = ({ children }: { children: ReactNode }) => <View style={styles.notice}>{children}</View>;

/**
 * The texts inside a notice need flex: 1 to take the width that is left and wrap within it; in a
 * row they would otherwise run past the border.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: rem(20), padding: rem(16), paddingBottom: rem(32) },
  divider: { height: 1, backgroundColor: Colors.white10 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    padding: rem(16),
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: Colors.white10,
  },
  centred: { flex: 1, textAlign: 'center' },
  text: { flex: 1 },
});
