/*
 * Draws the second design of the wheel's card from the same useWheelCard flags and actions as the
 * first. Pressing the card or its button calls open; a locked card can't be pressed and shows a
 * countdown that ends in reload. Here the body text is present in every state: after a claim it
 * asks the user to return tomorrow, and the claimed prize is added beneath it. The counter of
 * spins depends on the claim and not on whether a spin can be made.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import wheelRtl from 'assets/images/wheel/card-wheel-rtl-v2.webp';
import wheel from 'assets/images/wheel/card-wheel-v2.webp';
import { LinearGradient } from 'platform/gradient';
import { locales } from 'platform/locales';
import { CardButton, CardMotif, HomeCard, cardSpacing } from 'src/Dashboard/components/Dashboard/HomeCard';
import type { GameCardProps } from 'src/PlayHub/gameCard';
import { ButtonBorderRadius, ButtonHPaddingSize, Colors, TextStyles, rem } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { spinScreen } from 'src/shared/testIds';
import { FlowingMessage } from 'src/shared/ui/FlowingMessage';
import { useWheelCard } from '../hooks/useWheelCard';
import { ClaimedPrize, SpinsPill } from '../ui/cardParts';
import { TimerButton } from './TimerButton';

/**
 * The messages repeat those of the other card under ids of their own, so a change of wording here
 * leaves that card and its translations alone. Those with {br} depend on FlowingMessage for the
 * break.
 */
const messages = {
  spins: { id: 'SpinTheWeel.CardV2.index.spins', defaultMessage: 'SPINS: {spins}/{max}' },
  title: { id: 'SpinTheWeel.CardV2.index.title', defaultMessage: 'Get more $ROZIV' },
  titleSpun: { id: 'SpinTheWeel.CardV2.index.titleSpun', defaultMessage: 'Get more with spinning' },
  body: {
    id: 'SpinTheWeel.CardV2.index.body',
    defaultMessage: 'You have a chance to win extra{br}$ROZIV or other rewards',
  },
  bodySpun: { id: 'SpinTheWeel.CardV2.index.bodySpun', defaultMessage: 'Win extra $ROZIV or rewards' },
  hasUnclaimed: {
    id: 'SpinTheWeel.CardV2.index.hasUnclaimed',
    defaultMessage: 'You have an unclaimed{br}reward. Claim it now!',
  },
  tryTomorrow: { id: 'SpinTheWeel.CardV2.index.tryTomorrow', defaultMessage: 'Return tomorrow to win again' },
  heading: { id: 'SpinTheWeel.CardV2.index.heading', defaultMessage: 'Added to wallet' },
  spin: { id: 'SpinTheWeel.CardV2.index.spin', defaultMessage: 'Spin & Win' },
  claim: { id: 'SpinTheWeel.CardV2.index.claim', defaultMessage: 'Claim $ROZIV' },
};

/** The wheel's card in the home screen's column that the server orders. */
export function SpinTheWheelCard({ style, playHubSection }: GameCardProps) {
  const { formatMessage } = useIntl();
  const isNarrow = useIsNarrow();
  const { hasPrize, hasSpun, hasClaimedReward, isLocked, open, ...card } = useWheelCard(playHubSection);
  // Has to stay below the hooks: a return above them would change their number between renders,
  // which React doesn't allow.
  if (!card.canShowTheCard) return null;

  // Picks the text for a card without a claimed prize, the most pressing first: a prize to claim,
  // then a wheel that has been spun, then the full invitation. After a claim the choice isn't
  // used.
  const invitation = hasPrize ? messages.hasUnclaimed : hasSpun ? messages.bodySpun : messages.body;
  // Order makes the layers: the gradient is laid down first, the wheel over it, and the panel of
  // texts and buttons last, so that the wheel can't cover them. With a limit of 3 and none left,
  // the pill still reads "SPINS: 0/3" until the reward is claimed.
  return (
    <HomeCard disabled={isLocked} onPress={open} style={[cardSpacing, style]}>
      <LinearGradient colors={['#2B0B5C', '#170838']} style={StyleSheet.absoluteFill} />
      <CardMotif
        source={locales.isRTL() ? wheelRtl : wheel}
        ratio={25 / 24}
        style={[styles.wheel, isNarrow && styles.smallWheel]}
        testID={spinScreen.spin}
      />
      <View style={styles.panel} testID={spinScreen.spinContainer}>
        <View style={styles.texts}>
          {card.isLimitedSpins && !hasClaimedReward && (
            <SpinsPill>
              {formatMessage(messages.spins, { spins: card.spinsLeft, max: card.maxSpins })}
            </SpinsPill>
          )}
          <TextStyles.TitleS testID={spinScreen.spinTitle}>
            {formatMessage(hasSpun ? messages.titleSpun : messages.title)}
          </TextStyles.TitleS>
          <TextStyles.BodyS style={styles.body} testID={spinScreen.spinBody}>
            <FlowingMessage {...(hasClaimedReward ? messages.tryTomorrow : invitation)} />
          </TextStyles.BodyS>
        </View>
        {hasClaimedReward && <ClaimedPrize title={formatMessage(messages.heading)} />}
        {isLocked ? (
          <TimerButton onFinish={card.reload} />
        ) : (
          <CardButton
            borderRadius={ButtonBorderRadius.ROUNDED_16}
            hPaddingSize={ButtonHPaddingSize.MEDIUM}
            onPress={open}
            testID={spinScreen.spinButton}
          >
            {formatMessage(hasPrize ? messages.claim : messages.spin)}
          </CardButton>
        )}
      </View>
    </HomeCard>
  );
}

/**
 * On a narrow screen the wheel's limit drops from 216 to 150, because smallWheel follows wheel in
 * the style list. The body's 66% keeps long texts from running across the wheel.
 */
const styles = StyleSheet.create({
  wheel: { maxHeight: rem(216) },
  // Pushed aside, it would lose its pointer.
  smallWheel: { maxHeight: rem(150), marginEnd: 0 },
  panel: { gap: rem(14), padding: rem(16) },
  texts: { alignItems: 'flex-start', gap: rem(4) },
  body: { maxWidth: '66%', color: Colors.white80 },
});
