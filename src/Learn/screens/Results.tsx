import { useEffect, useEffectEvent } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { useClaimAllFeature } from 'src/ClaimAll/flags';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useScreenTransitionEffect } from 'src/shared/hooks/useScreenTransitionEffect';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppSelector } from 'src/shared/store/hooks';
import { AnimatedEmoji } from 'src/shared/ui/AnimatedEmoji/AnimatedEmoji';
import { AnimatedEmojiType } from 'src/shared/ui/AnimatedEmoji/AnimatedEmojiType';
import { SuccessBackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { Confetti } from 'src/shared/ui/Confetti';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { chunk } from 'src/shared/ui/chunk';
import { Frames } from '../components/VerdictSheet';
import { getLessonParams, successEvent } from '../events';
import { useOpenHub } from '../hooks/useOpenHub';
import { getSelectedLesson } from '../store/learnSelectors';
import { isInRoziv, rewardOfLesson } from '../store/lessonStatus';

const messages = {
  title: { id: 'Learn.screens.Results.title', defaultMessage: 'Quiz results' },
  header: { id: 'Learn.screens.Results.header', defaultMessage: 'Nice job!' },
  earned: {
    id: 'Learn.screens.Results.earned',
    defaultMessage: 'You earned <Bold>{amount, number, ::.##} {currency}</Bold>',
  },
  earnedRoziv: {
    id: 'Learn.screens.Results.earnedRoziv',
    defaultMessage: 'You earned <Bold>{roziv}{amount, number, ::.##}</Bold>',
  },
  footnote: {
    id: 'Learn.screens.Results.footnote',
    defaultMessage: 'Your reward may take a bit of time to appear',
  },
};

const SHOWN_FOR = 4000;

/** Celebrates a passed quiz for a moment, and leads on by itself. */
export function Results() {
  const lesson = useAppSelector(getSelectedLesson);
  const { replace } = useAppNavigation();
  const openHub = useOpenHub();
  const { isClaimAllEnabled } = useClaimAllFeature();
  const reward = lesson && rewardOfLesson(lesson);
  const isCanceled = lesson?.quiz_latest_attempt?.reward_state === 'canceled';

  useScreenTransitionEffect({
    onFocus: () =>
      analytics.trackEvent(successEvent.VIEWED, {
        ...(lesson && getLessonParams(lesson)),
        amount_earned: reward?.amount,
      }),
  });

  const leadOn = useEffectEvent(() => {
    if (lesson?.promo) replace('Summary', { id: lesson.id });
    else openHub();
  });
  useEffect(() => {
    const timer = setTimeout(() => leadOn(), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [lesson]);

  return (
    <View style={styles.screen}>
      <SuccessBackgroundImage resizeMode="stretch" blurRadius={10} />
      <Confetti />
      <NavigationBar title={<FormattedMessage {...messages.title} />} />
      <View style={styles.middle}>
        <GradientBorderedView
          colors={Frames.right}
          startPoint={leftMiddle}
          endPoint={rightMiddle}
          borderRadius={20}
          style={styles.card}
        >
          <TextStyles.TitleL role="heading" style={styles.centred}>
            <FormattedMessage {...messages.header} />
          </TextStyles.TitleL>
          {reward && !isCanceled && (
            <>
              <TextStyles.BodyM style={[styles.centred, styles.pill]}>
                <FormattedMessage
                  {...(isInRoziv(reward) ? messages.earnedRoziv : messages.earned)}
                  values={{
                    amount: Number(reward.amount),
                    currency: reward.currency.toUpperCase(),
                    Bold: chunk(TextStyles.TitleS),
                  }}
                />
              </TextStyles.BodyM>
              {!isClaimAllEnabled && (
                <TextStyles.Footnote style={[styles.centred, styles.footnote]}>
                  <FormattedMessage {...messages.footnote} />
                </TextStyles.Footnote>
              )}
            </>
          )}
          <View style={styles.emoji}>
            <AnimatedEmoji emoji={AnimatedEmojiType.HEART_EYES} loop={false} />
          </View>
        </GradientBorderedView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  middle: { flex: 1, justifyContent: 'center', paddingHorizontal: rem(24) },
  card: {
    alignItems: 'center',
    gap: rem(16),
    paddingTop: rem(56),
    paddingBottom: rem(32),
    paddingHorizontal: rem(16),
    borderWidth: 1,
    backgroundColor: Colors.darkPurple60,
    boxShadow: '0 0 20px rgba(38, 247, 187, 0.3)',
  },
  centred: { textAlign: 'center' },
  pill: {
    paddingVertical: rem(12),
    paddingHorizontal: rem(20),
    borderRadius: rem(28),
    overflow: 'hidden',
    backgroundColor: Colors.white10,
  },
  footnote: { color: Colors.white60 },
  emoji: { position: 'absolute', top: rem(-44), alignSelf: 'center', width: rem(96), height: rem(96) },
});
