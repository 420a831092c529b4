/*
 * Shows a card that leads to a lesson paying NEAR, or nothing when the hook finds no lesson. The
 * flag for a low balance goes into that hook, and the lesson that comes back decides the rest: its
 * status picks between the offer with its reward and a note that the reward is on its way, and its
 * id is where a press leads.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import picture from 'assets/images/trade/low_near_balance.webp';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { mirrored } from 'libs/design-kit/mirrored';
import { LinearGradient } from 'platform/gradient';
import { useEarnForTradeLesson } from 'src/Learn/hooks/useEarnForTradeLesson';
import { useLessonStatus } from 'src/Learn/hooks/useLessonStatus';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { closeModalSheets } from 'src/shared/navigation/openSheets';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

const messages = {
  lesson: {
    id: 'Portfolio.components.Trade.TradeLessonPromotionCard.lesson',
    defaultMessage: 'Earn NEAR{br}by learning',
  },
  lessonEarn: {
    id: 'Portfolio.components.Trade.TradeLessonPromotionCard.lessonEarn',
    defaultMessage: '{value} NEAR',
  },
  lessonComplete: {
    id: 'Portfolio.components.Trade.TradeLessonPromotionCard.lessonComplete',
    defaultMessage: 'You earned NEAR',
  },
  lessonCompleteDescription: {
    id: 'Portfolio.components.Trade.TradeLessonPromotionCard.lessonCompleteDescription',
    defaultMessage: 'It can take up to 10 min for the token to{br}show up in your balance. Come back later',
  },
};

/** Offers the lesson that pays NEAR, to whoever lacks some. */
export function TradeLessonPromotionCard({ isNearLow }: { isNearLow: boolean }) {
  const { navigate } = useAppNavigation();
  // The flag is only handed on here. The card doesn't test it, so whether a low balance brings up
  // a lesson is up to the hook.
  const { lesson } = useEarnForTradeLesson(isNearLow);
  // This hook runs even without a lesson, since React needs the same hooks in the same order on
  // each render. The early return therefore has to stay below it, and an undefined lesson is an
  // ordinary argument.
  const isDone = useLessonStatus(lesson) === 'completed';
  if (!lesson) return null;
  // Open sheets are closed before navigating, since one that stayed open could cover the lesson.
  const open = () => {
    closeModalSheets();
    navigate('LessonNavigator', { screen: 'Lesson', params: { id: lesson.id } });
  };
  // A completed lesson leaves the card in place as a notice, but disables the press, so the lesson
  // can't be opened again from here.
  return (
    <TouchableOpacity role="button" activeOpacity={0.8} disabled={isDone} onPress={open} style={styles.card}>
      <LinearGradient
        colors={['#4A1470', '#22104F']}
        start={leftMiddle}
        end={rightMiddle}
        style={StyleSheet.absoluteFill}
      />
      <FastImage source={picture} aria-hidden style={styles.picture} />
      {isDone ? (
        <View style={styles.text}>
          <TextStyles.CalloutL>
            <FormattedMessage {...messages.lessonComplete} />
          </TextStyles.CalloutL>
          <TextStyles.Footnote>
            <FormattedMessage {...messages.lessonCompleteDescription} />
          </TextStyles.Footnote>
        </View>
      ) : (
        <>
          <TextStyles.CalloutL style={styles.text}>
            <FormattedMessage {...messages.lesson} />
          </TextStyles.CalloutL>
          <View style={styles.pill}>
            <TextStyles.CalloutM>
              <FormattedMessage
                {...messages.lessonEarn}
                values={{ value: lesson.token_reward_info?.amount_human }}
              />
            </TextStyles.CalloutM>
            <View style={mirrored}>
              <Icon type={IconType.ARROW_RIGHT} />
            </View>
          </View>
        </>
      )}
    </TouchableOpacity>
  );
}

/**
 * The text takes the width that the picture and the pill leave, which pushes the pill to the far
 * edge. The gradient fills the card absolutely, and the hidden overflow trims it to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(10),
    minHeight: rem(80),
    paddingHorizontal: rem(12),
    borderRadius: rem(16),
    overflow: 'hidden',
  },
  picture: { width: rem(56), height: rem(56) },
  text: { flex: 1, gap: rem(2) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(4),
    paddingVertical: rem(8),
    paddingHorizontal: rem(12),
    borderRadius: rem(18),
    backgroundColor: Colors.white10,
  },
});
