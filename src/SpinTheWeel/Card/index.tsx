/*
 * Draws the wheel's card from the flags of useWheelCard, which also supplies the two actions:
 * open, for a press on the card or its button, and reload, for a countdown that has run out. While
 * the card is locked it can't be pressed and the countdown stands in for the button. A claimed
 * prize takes the place of the body text, and an unclaimed one changes both the body and the
 * button's label.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import wheel from 'assets/images/wheel/card-wheel.webp';
import wheelRtl from 'assets/images/wheel/card-wheel-rtl.webp';
import { LinearGradient } from 'platform/gradient';
import { locales } from 'platform/locales';
import { CardButton, CardMotif, HomeCard, cardSpacing } from 'src/Dashboard/components/Dashboard/HomeCard';
import type { GameCardProps } from 'src/PlayHub/gameCard';
import { ButtonSize, TextStyles, rem } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { spinScreen } from 'src/shared/testIds';
import { FlowingMessage } from 'src/shared/ui/FlowingMessage';
import { useWheelCard } from '../hooks/useWheelCard';
import { ClaimedPrize, SpinsPill, sheen } from '../ui/cardParts';
import { TimerButton } from './TimerButton';

/**
 * Texts with {br} are rendered by FlowingMessage. The formatMessage calls below pass no value for
 * it, so such a text can't be moved to a title or a button as it stands.
 */
const messages = {
  spins: { id: 'SpinTheWeel.Card.index.spins', defaultMessage: 'SPINS: {spins}/{max}' },
  title: { id: 'SpinTheWeel.Card.index.title', defaultMessage: 'Get more' },
  titleSpun: { id: 'SpinTheWeel.Card.index.titleSpun', defaultMessage: 'Get more with spinning' },
  body: {
    id: 'SpinTheWeel.Card.index.body',
    defaultMessage: 'You have a chance to win extra{br}$ROZIV or other rewards',
  },
  bodySpun: { id: 'SpinTheWeel.Card.index.bodySpun', defaultMessage: 'Win extra $ROZIV or rewards' },
  hasUnclaimed: {
    id: 'SpinTheWeel.Card.index.hasUnclaimed',
    defaultMessage: 'You have an unclaimed{br}reward. Claim it now!',
  },
  heading: { id: 'SpinTheWeel.Card.index.heading', defaultMessage: 'Added to wallet' },
  spin: { id: 'SpinTheWeel.Card.index.spin', defaultMessage: 'Spin and Win' },
  claim: { id: 'SpinTheWeel.Card.index.claim', defaultMessage: 'Claim $ROZIV' },
};

/** The wheel's card in the play hub and in the home screen's fixed column. */
export function SpinTheWheelCard({ style, playHubSection }: GameCardProps) {
  const { formatMessage } = useIntl();
  const isNarrow = useIsNarrow();
  const { hasPrize, hasSpun, hasClaimedReward, isLocked, open, ...card } = useWheelCard(playHubSection);
  // Comes after the hooks, which have to run in the same order on each render, even when nothing
  // is shown.
  if (!card.canShowTheCard) return null;

  // A waiting prize goes before the fact of a spin: with both flags set the user reads about the
  // unclaimed reward, with hasSpun alone the shorter invitation, and with neither the longer one.
  const body = hasPrize ? messages.hasUnclaimed : hasSpun ? messages.bodySpun : messages.body;
  // The pill needs both a limit and a spin that can be made now: 2 left of 3 reads "SPINS: 2/3",
  // and it goes away once no spin can be made. The wheel has a picture of its own for
  // right-to-left languages. Its narrow style comes second in the list, so its height limit of 145
  // replaces the 190.
  return (
    <HomeCard disabled={isLocked} onPress={open} style={[cardSpacing, style]}>
      <LinearGradient {...sheen} style={styles.panel} testID={spinScreen.spinContainer}>
        <CardMotif
          source={locales.isRTL() ? wheelRtl : wheel}
          ratio={55 / 43}
          style={[styles.wheel, isNarrow && styles.smallWheel]}
          testID={spinScreen.spin}
        />
        <View style={styles.texts}>
          {card.isLimitedSpins && card.canMakeASpin && (
            <SpinsPill>
              {formatMessage(messages.spins, { spins: card.spinsLeft, max: card.maxSpins })}
            </SpinsPill>
          )}
          <TextStyles.TitleS testID={spinScreen.spinTitle}>
            {formatMessage(hasSpun ? messages.titleSpun : messages.title)}
          </TextStyles.TitleS>
          {!hasClaimedReward && (
            <TextStyles.Footnote maxFontSizeMultiplier={1.2} style={styles.body} testID={spinScreen.spinBody}>
              <FlowingMessage {...body} />
            </TextStyles.Footnote>
          )}
        </View>
        {hasClaimedReward && <ClaimedPrize title={formatMessage(messages.heading)} style={styles.prize} />}
        {isLocked ? (
          <TimerButton onFinish={card.reload} />
        ) : (
          <CardButton size={ButtonSize.SMALL} onPress={open} testID={spinScreen.spinButton}>
            {formatMessage(hasPrize ? messages.claim : messages.spin)}
          </CardButton>
        )}
      </LinearGradient>
    </HomeCard>
  );
}

/**
 * The body keeps to 66% of the width, which leaves the rest of its lines to the wheel. The prize's
 * negative margin takes 6 off the panel's gap of 14, so it stands about 8 below the texts.
 */
const styles = StyleSheet.create({
  panel: { gap: rem(14), padding: rem(16) },
  wheel: { maxHeight: rem(190) },
  // Pushed aside, it would lose its pointer.
  smallWheel: { maxHeight: rem(145), marginEnd: 0 },
  texts: { alignItems: 'flex-start', gap: rem(4) },
  body: { maxWidth: '66%' },
  prize: { marginTop: -rem(6) },
});
