/*
 * Shows an open way to battle as one large button: a glow and a picture, a title with a call to
 * action, and a footer with the stake. The stake alone decides both texts of the footer. The white
 * button is there for its looks and its glow, since touches pass through its row to the card
 * behind. Confetti, when asked for, is drawn over everything and lets touches through as well.
 */
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View, type ImageSourcePropType } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { ButtonColor, ButtonSize, Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { GlowingButton } from 'src/shared/ui/GlowingButton';
import { EnergyIcon } from '../icons';
import { BattleCoinLogoIcon } from '../shared/BattleCoinLogoIcon';
import { BlurBackground, type ModeColors } from './BlurBackground';

/**
 * A stake of 0 reads "Free to play" with the number 0. Any other number reads "Play to win" with
 * at most two decimals, so 1.239 becomes 1.24 and 5 stays 5. Null or a stake left out reads "Play
 * to win" with "Unlimited". In the button title {energy} is replaced by an icon, and the 1 after
 * it is fixed text, not a value.
 */
const messages = {
  title: { id: 'Nft.components.BattleMode.ModeUnlocked.title', defaultMessage: 'Play to win' },
  freeTitle: { id: 'Nft.components.BattleMode.ModeUnlocked.freeTitle', defaultMessage: 'Free to play' },
  stake: { id: 'Nft.components.BattleMode.ModeUnlocked.stake', defaultMessage: '{stake, number, ::.##}' },
  stakeUnlimited: {
    id: 'Nft.components.BattleMode.ModeUnlocked.stakeUnlimited',
    defaultMessage: 'Unlimited',
  },
  buttonTitle: {
    id: 'Nft.components.BattleMode.ModeUnlocked.buttonTitle',
    defaultMessage: '{cta} {energy} 1',
  },
};

interface Props {
  title: ReactNode;
  /**
   * Goes into the button message as a value, so the translation decides where it stands beside the
   * icon and the 1.
   */
  ctaTitle: ReactNode;
  imageSource: ImageSourcePropType;
  /** Battle coins: 0 is free, and without a number the players choose. */
  stake?: number | null;
  /**
   * Handed on to the background, where their order matters: the first lies on top.
   */
  colors: ModeColors;
  /**
   * Given to the card and to the button within. A tap on the button still calls it once, as the
   * row takes no touches and the card receives them.
   */
  onPress: () => void;
  isGlowing?: boolean;
  /**
   * Loops for as long as this is true; nothing here ends it, so the caller has to.
   */
  showConfetti?: boolean;
  testID?: string;
}

/** A way to battle that is open. All of the card starts it. */
export const ModeUnlocked = ({
  title,
  ctaTitle,
  imageSource,
  stake,
  colors,
  onPress,
  isGlowing = false,
  showConfetti = false,
  testID,
}: Props) => (
  <TouchableOpacity role="button" activeOpacity={0.8} onPress={onPress} style={styles.card} testID={testID}>
    <BlurBackground colors={colors} />
    <View style={styles.scene}>
      <FastImage
        source={imageSource}
        resizeMode="contain"
        style={styles.picture}
        testID={heroScreen.modeBackground}
      />
      <View style={styles.row}>
        <View style={styles.title}>
          <FittedLine as={TextStyles.TitleM} testID={heroScreen.unlockedModeTitle}>
            {title}
          </FittedLine>
        </View>
        <GlowingButton
          glowColor={Colors.white}
          isGlowing={isGlowing}
          size={ButtonSize.SMALL}
          color={ButtonColor.WHITE}
          onPress={onPress}
          testID={heroScreen.disclosureContainer}
        >
          <FormattedMessage
            {...messages.buttonTitle}
            values={{
              cta: ctaTitle,
              energy: <EnergyIcon key="energy" style={styles.onLine} size={9} fill={Colors.darkPurple} />,
            }}
          />
        </GlowingButton>
      </View>
    </View>
    <View style={styles.footer}>
      <TextStyles.BodyM style={styles.stakeLabel} testID={heroScreen.stakeLabel}>
        <FormattedMessage {...(stake === 0 ? messages.freeTitle : messages.title)} />
      </TextStyles.BodyM>
      <BattleCoinLogoIcon width={rem(16)} height={rem(16)} testID={heroScreen.battleCoinIcon} />
      <TextStyles.CalloutL testID={heroScreen.stakeValue}>
        {typeof stake === 'number' ? (
          <FormattedMessage {...messages.stake} values={{ stake }} />
        ) : (
          <FormattedMessage {...messages.stakeUnlimited} />
        )}
      </TextStyles.CalloutL>
    </View>
    {showConfetti && (
      <Animation source={lazyAnimations.confetti} autoPlay loop fit="cover" style={styles.confetti} />
    )}
  </TouchableOpacity>
);

/**
 * The scene has a fixed height and pushes its row to the bottom, over the picture, which is out of
 * the flow. The card needs its hidden overflow to cut the glow, the picture and the confetti to
 * its round corners. Start and end follow the direction of the language.
 */
const styles = StyleSheet.create({
  // Letters reach below the line, and so does their icon.
  onLine: { transform: [{ translateY: rem(1.5) }] },
  card: { borderRadius: rem(16), backgroundColor: Colors.white5, overflow: 'hidden' },
  scene: { height: rem(140), justifyContent: 'flex-end' },
  // Its figures stand beside the title, not behind it.
  picture: { position: 'absolute', top: 0, bottom: 0, start: rem(40), end: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    padding: rem(12),
    paddingStart: rem(16),
    // The card itself is the button.
    pointerEvents: 'none',
  },
  title: { flex: 1 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    paddingVertical: rem(12),
    paddingHorizontal: rem(16),
    backgroundColor: Colors.white5,
  },
  stakeLabel: { flex: 1, color: Colors.white80 },
  confetti: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
