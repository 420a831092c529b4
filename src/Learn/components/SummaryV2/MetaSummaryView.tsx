/*
 * Shows how a quiz ended, the amount it brings and the view that claims it. Each of the three
 * parts has its own condition, drawn from the lesson's latest attempt, so one can be there without
 * the others. A claim's outcome leaves by two ways: `onClaim` goes up to the parent, and errors go
 * to the handler from the hook.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useHandleTokenRewardClaimError } from '../../hooks/useTokenRewardClaimError';
import { rewardOfLesson } from '../../store/lessonStatus';
import type { Lesson } from '../../store/records';
import { MetaTransactionView } from './MetaTransactionView';
import { QuizHeader } from './QuizHeader';

/**
 * The `::.##` skeleton in `amount` keeps two decimals at most and adds no zeros: in English 1.5
 * stays "1.5", and 1.256 becomes "1.26".
 */
const messages = {
  header: { id: 'Learn.components.SummaryV2.MetaSummaryView.header', defaultMessage: 'Quiz completed!' },
  earned: {
    id: 'Learn.components.SummaryV2.MetaSummaryView.earned',
    defaultMessage: 'Now you can get your earnings',
  },
  noEarn: {
    id: 'Learn.components.SummaryV2.MetaSummaryView.noEarn',
    defaultMessage: 'But you won’t earn anything due to too many incorrect answers',
  },
  amountHeading: {
    id: 'Learn.components.SummaryV2.MetaSummaryView.amountHeading',
    defaultMessage: 'Amount to receive',
  },
  amount: {
    id: 'Learn.components.SummaryV2.MetaSummaryView.amount',
    defaultMessage: '{amount, number, ::.##} {currency}',
  },
};

interface Props {
  /**
   * Its `quiz_latest_attempt` may be absent.
   */
  lesson: Lesson;
  /** The reward is on its way. */
  onClaim: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The first step after a lesson that pays in a partner's token: the claim. */
export function MetaSummaryView({ lesson, onClaim, style }: Props) {
  const handleError = useHandleTokenRewardClaimError();
  // The empty object lets a lesson without an attempt be destructured: both values are then
  // undefined, and the claim below is left out. That claim tests the id against undefined, not for
  // truthiness, so an id of 0 would still count.
  const { reward_state: rewardState, token_reward: tokenReward } = lesson.quiz_latest_attempt ?? {};
  const reward = rewardOfLesson(lesson);
  return (
    <View style={[styles.column, style]}>
      {rewardState !== 'awaiting_answers' && (
        <QuizHeader
          size={400}
          title={<FormattedMessage {...messages.header} />}
          verdict={<FormattedMessage {...(rewardState === 'canceled' ? messages.noEarn : messages.earned)} />}
        />
      )}
      {reward && (
        <View style={styles.card}>
          <TextStyles.Footnote style={styles.heading}>
            <FormattedMessage {...messages.amountHeading} />
          </TextStyles.Footnote>
          <TextStyles.TitleM>
            <FormattedMessage
              {...messages.amount}
              values={{ amount: Number(reward.amount), currency: reward.currency.toUpperCase() }}
            />
          </TextStyles.TitleM>
        </View>
      )}
      {tokenReward?.id !== undefined && (
        <MetaTransactionView
          rewardId={tokenReward.id}
          lessonId={lesson.id}
          onClaim={onClaim}
          onError={handleError}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: rem(20) },
  card: {
    alignItems: 'center',
    gap: rem(4),
    padding: rem(16),
    borderWidth: 1,
    borderColor: Colors.white10,
    borderRadius: rem(16),
    backgroundColor: Colors.white5,
  },
  heading: { color: Colors.white60 },
});
