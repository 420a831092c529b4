/*
 * Draws the wheel game as a carousel card whose texts and layout follow the state from
 * useWheelCard. That state decides between an invitation, a reminder of an unclaimed prize and a
 * claimed reward, and whether the card is locked behind a timer. A locked card can't be pressed,
 * and its pictures move down to make room. When the timer finishes, it calls the hook's reload.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import button from 'assets/images/playHub/wheel_button.webp';
import coin from 'assets/images/playHub/wheel_coin.webp';
import wheel from 'assets/images/playHub/wheel.webp';
import { TextStyles, rem } from 'src/shared/design';
import { TimerButton } from 'src/SpinTheWeel/Card/TimerButton';
import { Spins } from 'src/SpinTheWeel/Sheet/Spins';
import { useWheelCard } from 'src/SpinTheWeel/hooks/useWheelCard';
import { ClaimedPrize } from 'src/SpinTheWeel/ui/cardParts';
import { PlaySectionType } from '../../config';
import type { AnimationValue } from '../PlayHub/CarouselCard';
import { GameCard } from '../PlayHub/GameCard';
import { MovingPicture, type Motion } from '../PlayHub/MovingPicture';

const messages = {
  title: {
    id: 'PlayHub.components.SpinTheWheel.SpinTheWheelCarouselCard.title',
    defaultMessage: 'Get more',
  },
  titleSpun: {
    id: 'PlayHub.components.SpinTheWheel.SpinTheWheelCarouselCard.titleSpun',
    defaultMessage: 'Get more with spinning',
  },
  body: {
    id: 'PlayHub.components.SpinTheWheel.SpinTheWheelCarouselCard.body',
    defaultMessage: 'You have a chance to win extra{br}$ROZIV or other rewards',
  },
  bodySpun: {
    id: 'PlayHub.components.SpinTheWheel.SpinTheWheelCarouselCard.bodySpun',
    defaultMessage: 'Win extra $ROZIV or rewards',
  },
  hasUnclaimed: {
    id: 'PlayHub.components.SpinTheWheel.SpinTheWheelCarouselCard.hasUnclaimed',
    defaultMessage: 'You have an unclaimed{br}reward. Claim it now!',
  },
  heading: {
    id: 'PlayHub.components.SpinTheWheel.SpinTheWheelCarouselCard.heading',
    defaultMessage: 'Added to wallet',
  },
};

/**
 * The scale comes first, so it also shortens the moves after it. Half a page before the middle,
 * the 20 points down become 20 × 0.9 = 18, and the same holds for the 20 to the left.
 */
const coinMotion: Motion = [
  ['scale', [0.9, 1, 0.9]],
  ['translateY', [20, 0, 20]],
  ['translateX', [-20, 0, -20]],
];
/**
 * The way out is longer than the way in: the button starts 20 points low, rests at 0 and ends 30
 * low. Half a page after the middle it is therefore 15 down and 5 to the right.
 */
const buttonMotion: Motion = [
  ['translateY', [20, 0, 30]],
  ['translateX', [10, 0, 10]],
];

export const SpinTheWheelCarouselCard = memo(function SpinTheWheelCarouselCard({
  animationValue,
}: {
  animationValue: AnimationValue;
}) {
  // The section tells the hook where the card stands. What is left in card serves the spin count
  // and the timer below.
  const { hasPrize, hasSpun, hasClaimedReward, isLocked, open, ...card } = useWheelCard(
    PlaySectionType.Carousel,
  );
  // An unclaimed prize goes before everything else, so a user who has spun and not yet claimed
  // sees the reminder. This text is drawn only while hasClaimedReward is false; after that
  // ClaimedPrize takes its place. The title depends on hasSpun alone.
  const body = hasPrize ? messages.hasUnclaimed : hasSpun ? messages.bodySpun : messages.body;
  // The text of a locked card takes more room.
  const lower = isLocked ? rem(30) : 0;
  // The background, the coin and the button all use the same lower value, which keeps them
  // aligned. On a locked card it is rem(30): the background reaches 30 below the card, the coin's
  // bottom goes from 0 to -30 and the button's from 120 to 90. A picture added here needs the same
  // shift.
  return (
    <GameCard
      animationValue={animationValue}
      background={wheel}
      lower={lower}
      disabled={isLocked}
      onPress={open}
      pictures={
        <>
          <MovingPicture
            source={coin}
            motion={coinMotion}
            animationValue={animationValue}
            style={{ ...styles.coin, bottom: -lower }}
          />
          <MovingPicture
            source={button}
            motion={buttonMotion}
            animationValue={animationValue}
            style={{ ...styles.button, bottom: rem(120) - lower }}
          />
        </>
      }
    >
      <View style={styles.texts}>
        {card.isLimitedSpins && card.canMakeASpin && <Spins shortTitle style={styles.atStart} />}
        <TextStyles.TitleS allowFontScaling={false}>
          <FormattedMessage {...(hasSpun ? messages.titleSpun : messages.title)} />
        </TextStyles.TitleS>
        {!hasClaimedReward && (
          <TextStyles.Footnote allowFontScaling={false}>
            <FormattedMessage {...body} />
          </TextStyles.Footnote>
        )}
        {hasClaimedReward && <ClaimedPrize title={<FormattedMessage {...messages.heading} />} />}
      </View>
      {isLocked && <TimerButton onFinish={card.reload} style={styles.timer} />}
    </GameCard>
  );
});

/**
 * The coin and the button have no bottom here because it depends on the lock and is set where they
 * are drawn. The timer's automatic top margin pushes it to the foot of the card.
 */
const styles = StyleSheet.create({
  coin: { left: -rem(60), width: rem(250), height: rem(250) },
  button: { right: rem(10), width: rem(90), height: rem(90) },
  texts: { alignItems: 'flex-start', gap: rem(6), padding: rem(16) },
  atStart: { alignItems: 'flex-start' },
  timer: { marginTop: 'auto', marginStart: rem(12), marginBottom: rem(12) },
});
