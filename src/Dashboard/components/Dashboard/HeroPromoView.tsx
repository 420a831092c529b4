/*
 * Draws the Hero game's card as three layers: a gradient, a motif at the card's end, and the logo,
 * texts and button on top. The card and its glowing button share one handler, which tracks the
 * press for the given Play Hub section and then opens the NFT tab. The outer spacing is left to
 * the caller's style.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import motif from 'assets/images/home/bg_game_promo.webp';
import motifRtl from 'assets/images/home/bg_game_promo_rtl.webp';
import logo from 'assets/images/home/game_logo.webp';
import { LinearGradient } from 'platform/gradient';
import { locales } from 'platform/locales';
import { nftEvent } from 'src/Nft/events';
import { PlayCard } from 'src/PlayHub/config';
import { trackGameCard, type GameCardProps } from 'src/PlayHub/gameCard';
import { ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { GlowingButton } from 'src/shared/ui/GlowingButton';
import { CardMotif, HomeCard } from './HomeCard';

const messages = {
  heading: {
    id: 'Dashboard.components.Dashboard.HeroPromoView.heading',
    defaultMessage: 'Battle Online{br}Earn $ROZIV',
  },
  subtitle: {
    id: 'Dashboard.components.Dashboard.HeroPromoView.subtitle',
    defaultMessage: 'Play Roziv Hero the{br}quick-tap reaction game',
  },
  button: { id: 'Dashboard.components.Dashboard.HeroPromoView.button', defaultMessage: 'Play to Earn' },
};

/** Invites into the Hero game. @shared */
export function HeroPromoView({ style, playHubSection }: GameCardProps) {
  const { navigate } = useAppNavigation();

  // Tracking comes first, so that the press is recorded before the screen changes.
  const open = () => {
    trackGameCard(PlayCard.Hero, playHubSection, nftEvent.NFT_BATTLE_HOMESCREEN_GETSTARTED);
    navigate('NftTab');
  };

  // Later children lie over earlier ones, so the content must stay last. It is also the only layer
  // in the normal flow, and so it gives the card its height. The gradient's end point lies outside
  // the card: even at the lower left corner the blend is only about 47% of the way to the second
  // colour.
  return (
    <HomeCard onPress={open} style={style}>
      <LinearGradient
        colors={['#230C3B', '#9B0D4D']}
        start={{ x: 0.83, y: 0.3 }}
        end={{ x: -0.92, y: 1.81 }}
        style={StyleSheet.absoluteFill}
      />
      <CardMotif source={locales.isRTL() ? motifRtl : motif} ratio={173 / 278} style={styles.motif} />
      <View style={styles.content}>
        <FastImage source={logo} resizeMode="contain" aria-hidden style={styles.logo} />
        <TextStyles.TitleM style={styles.heading}>
          <FormattedMessage {...messages.heading} />
        </TextStyles.TitleM>
        <TextStyles.BodyM style={styles.subtitle}>
          <FormattedMessage {...messages.subtitle} />
        </TextStyles.BodyM>
        <GlowingButton
          color={ButtonColor.WHITE}
          glowColor={Colors.white}
          onPress={open}
          style={styles.button}
        >
          <FormattedMessage {...messages.button} />
        </GlowingButton>
      </View>
    </HomeCard>
  );
}

/**
 * The wide end margin keeps the text clear of the motif. As start and end follow the direction of
 * the language, both change sides together in RTL. The motif sets no maxHeight, so its width is
 * bounded by the 51% here.
 */
const styles = StyleSheet.create({
  motif: { maxWidth: '51%' },
  content: {
    alignItems: 'flex-start',
    minWidth: rem(184),
    marginStart: rem(15),
    marginEnd: rem(140),
    marginVertical: rem(20),
  },
  logo: { width: rem(70), height: rem(42) },
  heading: { marginTop: rem(16) },
  subtitle: { marginTop: rem(4), color: Colors.white80 },
  button: { marginTop: rem(22), maxWidth: '100%' },
});
