/*
 * Lays out the end of a lesson: a result card, then a notification request, a promo, a replay row
 * and a quest, some of them only under conditions. The latest quiz attempt drives most of it. Its
 * reward state picks the card's texts, and its token reward tells whether the payout is delayed or
 * completed, which in turn affects the promo and the way to claim. The earnings part is mounted
 * only for an earned reward, so its hooks for claiming run only then.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useClaimAllFeature } from 'src/ClaimAll/flags';
import { useShowClaimAll } from 'src/ClaimAll/hooks/useShowClaimAll';
import { RewardState } from 'src/ClaimAll/store/tokenRewardsApi';
import { LinearGradient } from 'platform/gradient';
import {
  Button,
  ButtonBorderRadius,
  ButtonColor,
  ButtonSize,
  Colors,
  Icon,
  IconFilling,
  IconType,
  TextStyles,
  rem,
} from 'src/shared/design';
import { getRavovozodUser } from 'src/shared/store/account/accountSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { learnScreen, quizSummary } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';
import type { Id } from 'src/utils/ids';
import { useOpenHub } from '../../hooks/useOpenHub';
import { useReplayLesson } from '../../hooks/useReplayLesson';
import { isInRoziv, rewardOfLesson, type LessonReward } from '../../store/lessonStatus';
import { isOneClickConnect } from '../../store/promos';
import type { Lesson } from '../../store/records';
import { ClaimRewardView } from './ClaimRewardView/ClaimRewardView';
import { LessonPromoView } from './LessonPromoView';
import { NotificationRequestBlock } from './NotificationRequestBlock/NotificationRequestBlock';
import { QuestBlock } from './QuestBlock';
import { RepeatView } from './RepeatView';

/**
 * The tag names in these texts must match the keys in the values passed with them: Amount is given
 * as a function that wraps the text between the tags.
 */
const messages = {
  headerEarn: { id: 'Learn.components.Summary.SummaryView.headerEarn', defaultMessage: 'Nice job!' },
  headerNoEarn: {
    id: 'Learn.components.Summary.SummaryView.headerNoEarn',
    defaultMessage: 'You’ve answered right!',
  },
  earned: {
    id: 'Learn.components.Summary.SummaryView.earned',
    defaultMessage: 'You earned <Amount>{amount, number, ::.##} {currency}</Amount>',
  },
  earnedRoziv: {
    id: 'Learn.components.Summary.SummaryView.earnedRoziv',
    defaultMessage: 'You earned <Amount>{roziv}{amount, number, ::.##}</Amount>',
  },
  noEarn: {
    id: 'Learn.components.Summary.SummaryView.noEarn',
    defaultMessage: 'But won’t earn {currency} due to too many errors',
  },
  footnote: {
    id: 'Learn.components.Summary.SummaryView.footnote',
    defaultMessage: 'Your reward may take a bit of time to appear',
  },
  footnoteNotify: {
    id: 'Learn.components.Summary.SummaryView.footnoteNotify',
    defaultMessage: "Your reward may take a bit of time to appear.\nWe'll notify you once it's claimed!",
  },
  notice: {
    id: 'Learn.components.Summary.SummaryView.notice',
    defaultMessage:
      'Before you can earn, we need to verify your walking activity. This should take about a day. Just keep walking!',
  },
  questHeading: {
    id: 'Learn.components.Summary.SummaryView.questHeading',
    defaultMessage: 'Do you want to earn more?',
  },
  questHeader: {
    id: 'Learn.components.Summary.SummaryView.questHeader',
    defaultMessage: 'Complete the quest',
  },
  claimAllCta: { id: 'Learn.components.Summary.SummaryView.claimAllCta', defaultMessage: 'Redeem reward' },
};

interface Props {
  lesson: Lesson;
  /**
   * When this is set the promo is left out, even while the quest itself is not in the store yet.
   */
  questId?: Id;
  style?: StyleProp<ViewStyle>;
}

/** The first design of a lesson's end. */
export function SummaryView({ lesson, questId, style }: Props) {
  // The empty object stands in for a lesson without an attempt, so both values are then undefined
  // instead of the read failing.
  const { reward_state: rewardState, token_reward: tokenReward } = lesson.quiz_latest_attempt ?? {};
  const reward = rewardOfLesson(lesson);
  const replay = useReplayLesson(lesson.id);
  // Without a token reward this is false, so a missing reward counts as not claimed.
  const isClaimed = tokenReward?.state === RewardState.COMPLETED;
  const isDelayed = tokenReward?.reward_delayed ?? false;
  const isConnection = Boolean(lesson.promo && isOneClickConnect(lesson.promo));
  // A connection promo stays locked until the reward is claimed. Other promos are never locked
  // here.
  const isPromoLocked = isConnection && !isClaimed;

  // The promo's button turns secondary for one of two reasons. A connection promo is secondary
  // just while it is locked, so it becomes primary once the reward is completed. Any other promo
  // is secondary while the reward is a delayed one, which leaves the emphasis to the claim.
  return (
    <View style={[styles.column, style]}>
      {rewardState !== 'awaiting_answers' && (
        <LinearGradient
          colors={[Colors.white5, Colors.white10]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={styles.card}
          testID={learnScreen.nonRozivTokenClaimSummary}
        >
          <TextStyles.TitleM role="heading" style={styles.centred} testID={quizSummary.header}>
            <FormattedMessage {...(rewardState === 'earned' ? messages.headerEarn : messages.headerNoEarn)} />
          </TextStyles.TitleM>
          {rewardState === 'earned' && <Earnings lesson={lesson} isClaimed={isClaimed} />}
          {rewardState === 'canceled' && (
            <TextStyles.BodyM style={[styles.centred, styles.dim]} testID={quizSummary.noPayment}>
              <FormattedMessage {...messages.noEarn} values={{ currency: reward?.currency.toUpperCase() }} />
            </TextStyles.BodyM>
          )}
        </LinearGradient>
      )}
      {isDelayed && <NotificationRequestBlock token={reward?.currency} />}
      {questId === undefined && (
        <LessonPromoView
          lesson={lesson}
          disabled={isPromoLocked}
          secondary={isConnection ? isPromoLocked : isDelayed}
        />
      )}
      <RepeatView onPress={replay} />
      <QuestBlock questId={questId} heading={messages.questHeading} header={messages.questHeader} />
    </View>
  );
}

/** What the lesson has earned, and how that reaches the user. */
function Earnings({ lesson, isClaimed }: { lesson: Lesson; isClaimed: boolean }) {
  const { isClaimAllEnabled } = useClaimAllFeature();
  const { showClaimAll } = useShowClaimAll(useOpenHub());
  // Only a user with a delay notice counts as unverified. If no user is loaded the result is true,
  // so the notice about walking does not flash up before the account is known.
  const isWalkVerified = !useAppSelector(getRavovozodUser)?.minting_delay_notice;
  const reward = rewardOfLesson(lesson);
  const tokenReward = lesson.quiz_latest_attempt?.token_reward;
  const isDelayed = tokenReward?.reward_delayed ?? false;
  // All three must hold: the feature is on, the reward is in ROZIV, and it is still held off
  // chain. A reward in another token, or one in any other state, gets the footnote about waiting
  // instead of the button.
  const isInClaimAll =
    isClaimAllEnabled && isInRoziv(reward) && tokenReward?.state === RewardState.HOLD_OFF_CHAIN;

  // A delayed reward gets its own claim card, which already shows the amount, so the line with the
  // earnings is drawn only in the other case. The footnote below depends on a separate test: it is
  // left out whenever the reward can be redeemed through claim all, because there is then
  // something to press and not just a wait. The walking notice is independent of both.
  return (
    <>
      {tokenReward && isDelayed ? (
        <ClaimRewardView reward={tokenReward} lessonId={lesson.id} style={styles.stretched} />
      ) : (
        <View style={styles.row} testID={quizSummary.earnedContainer}>
          {reward && <EarnedLine {...reward} />}
          {isInClaimAll && !isClaimed && (
            <Button
              size={ButtonSize.SMALL}
              color={ButtonColor.WHITE}
              borderRadius={ButtonBorderRadius.ROUNDED_12}
              onPress={showClaimAll}
            >
              <FormattedMessage {...messages.claimAllCta} />
            </Button>
          )}
        </View>
      )}
      {!isInClaimAll && (
        <TextStyles.Footnote style={[styles.centred, styles.faint]} testID={quizSummary.footnote}>
          <FormattedMessage {...(isDelayed ? messages.footnoteNotify : messages.footnote)} />
        </TextStyles.Footnote>
      )}
      {!isWalkVerified && (
        <View style={styles.notice} testID={quizSummary.noticeContainer}>
          <Icon type={IconType.CLOCK} filling={IconFilling.FILLED} testID={quizSummary.clockIcon} />
          <TextStyles.Footnote style={styles.noticeText} testID={quizSummary.noticeFootnote}>
            <FormattedMessage {...messages.notice} />
          </TextStyles.Footnote>
        </View>
      )}
    </>
  );
}

/**
 * The amount is turned into a number because the message formats it as one, with at most two
 * decimals: "2.50" shows as 2.5. ROZIV has a text of its own, which puts the {roziv} placeholder
 * before the amount instead of a currency name after it.
 */
const EarnedLine = ({ amount, currency }: LessonReward) => (
  <TextStyles.BodyM style={styles.earned} testID={quizSummary.label}>
    <FormattedMessage
      {...(isInRoziv({ currency }) ? messages.earnedRoziv : messages.earned)}
      values={{
        amount: Number(amount),
        currency: currency.toUpperCase(),
        Amount: chunk(TextStyles.TitleS),
      }}
    />
  </TextStyles.BodyM>
);

/**
 * The card centres its children, so the claim card needs the stretched style to take the full
 * width. In the earnings row the text may shrink, which leaves room for the button beside it.
 */
const styles = StyleSheet.create({
  column: { gap: rem(16) },
  card: {
    alignItems: 'center',
    gap: rem(12),
    padding: rem(16),
    borderWidth: 1,
    borderColor: Colors.white10,
    borderRadius: rem(16),
  },
  centred: { textAlign: 'center' },
  dim: { color: Colors.white80 },
  faint: { color: Colors.white60 },
  stretched: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: rem(12) },
  earned: { flexShrink: 1 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    padding: rem(12),
    borderRadius: rem(12),
    backgroundColor: Colors.white5,
  },
  noticeText: { flex: 1, color: Colors.white80 },
});
