/*
 * Defines the slide that congratulates the user and shows the tokens received, with confetti as an
 * overlay behind picture and texts. It sets no button options, so the layout's defaults apply:
 * "Next" and a back button.
 */
import { StyleSheet } from 'react-native';
import { imageFolders } from 'assets/lottie/imageFolders';
import { thankYou } from 'assets/lottie/thankYou';
import light from 'assets/lottie/welcome_scene/light.webp';
import { Animation } from 'platform/animation';
import { onboarding } from 'src/shared/testIds';
import { Confetti } from 'src/shared/ui/Confetti';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { Slide } from './Slide';

/**
 * The balance is formatted with at most two decimals: 12.3456 reads 12.35 and 12 stays 12 in
 * English.
 */
const messages = {
  heading: {
    id: 'Authentication.components.OnboardingSlides.Slide2.heading',
    defaultMessage: 'Congratulations',
  },
  body: {
    id: 'Authentication.components.OnboardingSlides.Slide2.body',
    defaultMessage:
      'You have received ROZIV for each ravovozod in your balance:{br}<Callout>{balance, number, ::.##}</Callout>',
  },
};

/**
 * The order matters: the light is drawn first and so lies behind the animation, which covers the
 * same box.
 */
const ThankYou = () => (
  <>
    <FastImage source={light} resizeMode="contain" style={styles.light} />
    <Animation
      source={thankYou}
      images={imageFolders.thankYou}
      autoPlay
      style={StyleSheet.absoluteFill}
      testID={onboarding.onboardingSlide2}
    />
  </>
);

/** The slide for those who were given tokens when the token was launched. */
export const Slide2: Slide = {
  image: ThankYou,
  overlay: Confetti,
  heading: messages.heading,
  body: messages.body,
};

const styles = StyleSheet.create({ light: { width: '100%', height: '100%' } });
