/*
 * Draws the carousel card of a game that opens as a Telegram mini app. GameCard supplies the
 * frame, the background and the press, while two coins in front of the background follow the
 * carousel's animation value. The whole card and the button at its foot run the same handler,
 * which records the press before it opens the game. The coins' motions build on those of the Hero
 * card, so a change there moves these coins too.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import coin from 'assets/images/playHub/hero_coin.webp';
import background from 'assets/images/playHub/rozu_background.webp';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useOpenTelegramMiniApp } from 'src/shared/hooks/useOpenTelegramMiniApp';
import { PlayCard, PlaySectionType } from '../../config';
import { trackGameCard } from '../../gameCard';
import { firstCoinMotion, secondCoinMotion } from '../Hero/HeroCarouselCard';
import type { AnimationValue } from '../PlayHub/CarouselCard';
import { GameCard } from '../PlayHub/GameCard';
import { MovingPicture, type Motion } from '../PlayHub/MovingPicture';
import { TelegramIcon } from './TelegramIcon';

const messages = {
  title: { id: 'PlayHub.components.Rozu.RozuCarouselCard.title', defaultMessage: 'Play and earn' },
  subtitle: {
    id: 'PlayHub.components.Rozu.RozuCarouselCard.subtitle',
    defaultMessage: 'More $ROZIV is available',
  },
  action: { id: 'PlayHub.components.Rozu.RozuCarouselCard.action', defaultMessage: 'Play on Telegram' },
};

/**
 * The scale is added last, so it shrinks the coin without shortening the moves that come before it
 * in the list. Half a page before the middle the factor is 0.8, at a quarter it is 0.9, and in the
 * middle it is 1. On the way out it falls more slowly and reaches 0.8 only after a full page.
 */
const shrinkingCoinMotion: Motion = [...secondCoinMotion, ['scale', [0.8, 1, 0.8]]];

/** The snake game, which is played in Telegram. */
export const RozuCarouselCard = memo(function RozuCarouselCard({
  animationValue,
}: {
  animationValue: AnimationValue;
}) {
  const openMiniApp = useOpenTelegramMiniApp();
  // The press is recorded first, so it counts however the opening turns out. Nothing here waits
  // for the mini app, hence the void.
  const open = () => {
    trackGameCard(PlayCard.Rozu, PlaySectionType.Carousel);
    void openMiniApp();
  };
  // Both coins share one picture and one animation value, so they keep in step with the card and
  // differ only in motion, place and size.
  const moving = { source: coin, animationValue };
  return (
    <GameCard
      animationValue={animationValue}
      background={background}
      onPress={open}
      pictures={
        <>
          <MovingPicture {...moving} motion={firstCoinMotion} style={styles.firstCoin} />
          <MovingPicture {...moving} motion={shrinkingCoinMotion} style={styles.secondCoin} />
        </>
      }
    >
      <View style={styles.texts}>
        <TextStyles.TitleL allowFontScaling={false} style={styles.centred}>
          <FormattedMessage {...messages.title} />
        </TextStyles.TitleL>
        <TextStyles.CalloutS allowFontScaling={false} style={styles.centred}>
          <FormattedMessage {...messages.subtitle} />
        </TextStyles.CalloutS>
      </View>
      <TouchableOpacity role="button" activeOpacity={0.8} onPress={open} style={styles.action}>
        <LinearGradient colors={[Colors.white, Colors.white60]} style={styles.face}>
          <TelegramIcon />
          <TextStyles.CalloutS allowFontScaling={false} style={styles.word}>
            <FormattedMessage {...messages.action} />
          </TextStyles.CalloutS>
        </LinearGradient>
      </TouchableOpacity>
    </GameCard>
  );
});

/**
 * The coins reach past the card on purpose, and the card's hidden overflow cuts them: of the first
 * coin's 220 points of width, 130 lie inside the left edge when the card is centred. The automatic
 * top margin of the action takes up the free height and so holds the button at the foot of the
 * card.
 */
const styles = StyleSheet.create({
  firstCoin: { top: rem(15), left: -rem(90), width: rem(220), height: rem(220) },
  secondCoin: { right: -rem(130), bottom: -rem(50), width: rem(300), height: rem(300), opacity: 0.9 },
  texts: { gap: rem(4), padding: rem(16) },
  centred: { textAlign: 'center' },
  action: { marginTop: 'auto', margin: rem(12) },
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    minHeight: rem(44),
    paddingHorizontal: rem(12),
    borderRadius: rem(12),
  },
  word: { flexShrink: 1, color: Colors.darkBlue },
});
