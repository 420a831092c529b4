/*
 * Ends a lesson with the quiz's verdict, further offers and, when there is a reward still to be
 * claimed, a toast that leads to claiming. The toast isn't part of what is rendered here: it is
 * raised through `useSummaryToast` on mount, and its button calls back into `goToClaim`. The rest
 * is derived from the lesson on each render.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useShowClaimAll } from 'src/ClaimAll/hooks/useShowClaimAll';
import { analytics } from 'src/shared/analytics/analytics';
import { rem } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import type { Id } from 'src/utils/ids';
import { getLessonParams, summaryEvent } from '../../events';
import { useSummaryToast } from '../../hooks/useSummaryToast';
import { rewardOfLesson } from '../../store/lessonStatus';
import type { Lesson } from '../../store/records';
import { isTokenRewardClaimed } from '../../store/rewardClaims';
import { LessonPromoView } from '../Summary/LessonPromoView';
import { NotificationRequestBlock } from '../Summary/NotificationRequestBlock/NotificationRequestBlock';
import { QuestBlock } from '../Summary/QuestBlock';
import { QuizHeader } from './QuizHeader';

const messages = {
  header: { id: 'Learn.components.SummaryV2.SummaryView.header', defaultMessage: 'Quiz completed!' },
  earned: {
    id: 'Learn.components.SummaryV2.SummaryView.earned',
    defaultMessage: 'Amazing, you got all right!',
  },
  noEarn: {
    id: 'Learn.components.SummaryV2.SummaryView.noEarn',
    defaultMessage: 'But you won’t earn anything due to too many incorrect answers',
  },
  questHeading: {
    id: 'Learn.components.SummaryV2.SummaryView.questHeading',
    defaultMessage: 'Do you want to earn more?',
  },
  questHeader: {
    id: 'Learn.components.SummaryV2.SummaryView.questHeader',
    defaultMessage: 'Complete the quest',
  },
  toastEarnedTitle: {
    id: 'Learn.components.SummaryV2.SummaryView.toastEarnedTitle',
    defaultMessage: 'Received {amount, number, ::.##} {currency}',
  },
  toastEarnedSubtitle: {
    id: 'Learn.components.SummaryV2.SummaryView.toastEarnedSubtitle',
    defaultMessage: 'You can claim it all here',
  },
  toastEarnedButton: {
    id: 'Learn.components.SummaryV2.SummaryView.toastEarnedButton',
    defaultMessage: 'Go to Claim',
  },
};

interface Props {
  lesson: Lesson;
  /**
   * With a quest the lesson's own promotion gives way to it. `QuestBlock` is rendered in both
   * cases and gets undefined when there is none.
   */
  questId?: Id;
  style?: StyleProp<ViewStyle>;
}

/** The end of a lesson that pays in Roziv, or nothing. */
export function SummaryView({ lesson, questId, style }: Props) {
  const { formatMessage } = useIntl();
  const toast = useSummaryToast();
  const { showClaimAll } = useShowClaimAll();
  // A lesson without an attempt yields undefined for both, so what follows has to allow for a
  // missing state and a missing reward.
  const { reward_state: rewardState, token_reward: tokenReward } = lesson.quiz_latest_attempt ?? {};
  const reward = rewardOfLesson(lesson);
  const isCanceled = rewardState === 'canceled';

  // Reports the press, then takes the toast away and opens the claim. The event gets its amount
  // and currency from the token reward, with empty strings where that is missing, whereas the
  // toast's text uses `rewardOfLesson`.
  const goToClaim = () => {
    analytics.trackEvent(summaryEvent.CLAIM_CLICKED, {
      ...getLessonParams(lesson),
      amount: tokenReward?.amount_human ?? '',
      currency: tokenReward?.token_name ?? '',
    });
    toast.hide();
    showClaimAll();
  };

  // Decides on the toast from the lesson as it stands at mount, so a view mounted before the
  // lesson has its reward shows none.
  useMount(() => {
    // No toast for a cancelled reward, for a lesson without one, or for one that is already
    // claimed, since its button would lead to nothing to claim.
    if (isCanceled || !reward || isTokenRewardClaimed(tokenReward?.state)) return;
    // An amount of "1.5" in "usdc" gives "Received 1.5 USDC" in English.
    const values = { amount: Number(reward.amount), currency: reward.currency.toUpperCase() };
    toast.show({
      title: formatMessage(messages.toastEarnedTitle, values),
      subtitle: formatMessage(messages.toastEarnedSubtitle),
      buttonText: <FormattedMessage {...messages.toastEarnedButton} />,
      action: goToClaim,
    });
  });

  return (
    <View style={[styles.column, style]}>
      {rewardState !== 'awaiting_answers' && (
        <QuizHeader
          size={200}
          title={<FormattedMessage {...messages.header} />}
          verdict={<FormattedMessage {...(isCanceled ? messages.noEarn : messages.earned)} />}
        />
      )}
      {tokenReward?.reward_delayed && <NotificationRequestBlock token={reward?.currency} />}
      {!questId && <LessonPromoView lesson={lesson} />}
      <QuestBlock questId={questId} heading={messages.questHeading} header={messages.questHeader} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: rem(16) } });
