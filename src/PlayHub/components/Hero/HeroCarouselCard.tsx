import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import logo from 'assets/images/home/game_logo.webp';
import background from 'assets/images/playHub/hero_background.webp';
import coin from 'assets/images/playHub/hero_coin.webp';
import road from 'assets/images/playHub/hero_road.webp';
import { TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { heroScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { PlayCard, PlaySectionType } from '../../config';
import { trackGameCard } from '../../gameCard';
import type { AnimationValue } from '../PlayHub/CarouselCard';
import { GameCard } from '../PlayHub/GameCard';
import { MovingPicture, type Motion } from '../PlayHub/MovingPicture';

const messages = {
  title: {
    id: 'PlayHub.components.Hero.HeroCarouselCard.title',
    defaultMessage: 'Earn $ROZIV, the\nquick-tap reaction game',
  },
};

const roadMotion: Motion = [['scale', [0.9, 1, 0.9]]];
export const firstCoinMotion: Motion = [
  ['rotate', [-60, 0, -60]],
  ['translateX', [30, 0, 30]],
  ['translateY', [30, 0, 30]],
];
export const secondCoinMotion: Motion = [
  ['rotate', [-60, -50, -110]],
  ['translateX', [-20, 0, -30]],
  ['translateY', [-20, 0, -30]],
];

export const HeroCarouselCard = memo(function HeroCarouselCard({
  animationValue,
}: {
  animationValue: AnimationValue;
}) {
  const { navigate } = useAppNavigation();
  const open = () => {
    trackGameCard(PlayCard.Hero, PlaySectionType.Carousel);
    navigate('NftTab');
  };
  const moving = { animationValue };
  return (
    <GameCard
      animationValue={animationValue}
      background={background}
      onPress={open}
      testID={heroScreen.heroCarouselCard}
      pictures={
        <>
          <MovingPicture {...moving} source={road} motion={roadMotion} style={styles.road} />
          <MovingPicture {...moving} source={coin} motion={firstCoinMotion} style={styles.firstCoin} />
          <MovingPicture {...moving} source={coin} motion={secondCoinMotion} style={styles.secondCoin} />
        </>
      }
    >
      <View style={styles.texts}>
        <FastImage
          source={logo}
          resizeMode="contain"
          role="img"
          aria-label="Roziv Hero"
          style={styles.logo}
        />
        <TextStyles.CalloutM allowFontScaling={false} style={styles.title}>
          <FormattedMessage {...messages.title} />
        </TextStyles.CalloutM>
      </View>
    </GameCard>
  );
});

const styles = StyleSheet.create({
  road: { bottom: 0, width: rem(226), height: rem(278) },
  firstCoin: { left: -rem(90), bottom: -rem(30), width: rem(220), height: rem(220) },
  secondCoin: { right: -rem(110), bottom: -rem(10), width: rem(260), height: rem(260), opacity: 0.9 },
  texts: { alignItems: 'center', gap: rem(8), padding: rem(16) },
  logo: { width: rem(113), height: rem(67) },
  title: { textAlign: 'center' },
});
