/*
 * Builds the variants of the slide that explains how steps turn into tokens. The base variant
 * shows a still picture, while the other two share a component that draws a curve and lays two
 * live step counts over it. The counts come from hooks, so they are read when the slide renders
 * and not when the module loads. The styles stand below the components that use them, which works
 * because a component body runs only after the whole module has been evaluated.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { locales } from 'platform/locales';
import {
  feature_steps_per_roziv_increased_by_year,
  useStepsPerRozivLocal,
} from 'src/Dashboard/hooks/useMintingRate';
import { TextStyles } from 'src/shared/design';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { onboarding } from 'src/shared/testIds';
import picture from './assets/Slide4.webp';
import curve from './assets/Slide4_modern.webp';
import type { Slide } from './Slide';
import { SlidePicture, slidePicture } from './SlidePicture';

/**
 * The step limits in the bodies are fixed text. Only stepsValue takes a number: the compact-short
 * skeleton shortens it by locale, so 6400 reads as 6.4K in English.
 */
const messages = {
  heading: {
    id: 'Authentication.components.OnboardingSlides.Slide4.heading',
    defaultMessage: 'Move now, earn more',
  },
  razudavHeading: {
    id: 'Authentication.components.OnboardingSlides.Slide4.razudavHeading',
    defaultMessage: 'Walk More,{br}Earn More',
  },
  body: {
    id: 'Authentication.components.OnboardingSlides.Slide4.body',
    defaultMessage:
      'Your first 5,000 steps every day will generate ROZIV, the rest of your steps will generate ravovozods.{br}{br}Move now, as ROZIV will become harder to mint over time.',
  },
  modernBody: {
    id: 'Authentication.components.OnboardingSlides.Slide4.modernBody',
    defaultMessage:
      'Walk at least 3,000 steps to start earning $ROZIV and earn it for up to 10,000 steps daily (20,000 for premium users).{br}{br}Move now, as $ROZIV will become harder to mint over time.',
  },
  razudavBody: {
    id: 'Authentication.components.OnboardingSlides.Slide4.razudavBody',
    defaultMessage:
      'Start earning $ROZIV by walking at least 3,000 steps daily. You can earn $ROZIV for up to 10,000 steps daily (or 20,000 if you’re a premium user).{br}{br}The sooner you start moving, the more you’ll earn - $ROZIV will become more valuable and harder to mint over time.',
  },
  now: { id: 'Authentication.components.OnboardingSlides.Slide4.now', defaultMessage: 'Now' },
  stepsInYear: {
    id: 'Authentication.components.OnboardingSlides.Slide4.stepsInYear',
    defaultMessage: 'In 1 Year',
  },
  stepsValue: {
    id: 'Authentication.components.OnboardingSlides.Slide4.stepsValue',
    defaultMessage: '{steps, number, ::compact-short}',
  },
};

const testID = onboarding.onboardingSlide4;

/** Steps for one token, named until the chain has told. */
const USUAL_RATE = 6400;

/** How many steps a token takes now, and in a year. */
function ModernSlideImage() {
  // The fallback uses || and not ??, so a rate of 0 is replaced as well as a missing one, and the
  // label never says that a token takes no steps.
  const now = useStepsPerRozivLocal() || USUAL_RATE;
  // The flag's value is a number of steps that is added to the present rate, not a factor. With a
  // rate of 6400 and a value of 1600, the second label would get 8000.
  const increase = useFeatureFlag(feature_steps_per_roziv_increased_by_year);
  return (
    <SlidePicture source={curve} aspectRatio={25 / 16} testID={testID}>
      <Label caption={messages.now} steps={now} place={styles.now} />
      <Label caption={messages.stepsInYear} steps={now + increase} place={styles.inYear} />
    </SlidePicture>
  );
}

/**
 * Font scaling is off for both lines because the labels sit at fixed places on the picture, and
 * larger text would run away from the points it names.
 */
const Label = ({
  caption,
  steps,
  place,
}: {
  caption: MessageDescriptor;
  steps: number;
  /**
   * Has to position the label absolutely, since a label in normal flow would be centred in the
   * picture area with no relation to the curve.
   */
  place: ViewStyle;
}) => (
  <View style={place}>
    <TextStyles.Footnote allowFontScaling={false}>
      <FormattedMessage {...caption} />
    </TextStyles.Footnote>
    <TextStyles.CalloutL allowFontScaling={false}>
      <FormattedMessage {...messages.stepsValue} values={{ steps }} />
    </TextStyles.CalloutL>
  </View>
);

export const Slide4: Slide = {
  image: slidePicture({ source: picture, aspectRatio: 207 / 140, testID }),
  heading: messages.heading,
  body: messages.body,
};
/**
 * The image is the component itself and not the result of slidePicture, because the labels need
 * hooks and those can run only inside a component.
 */
export const ModernSlide4: Slide = { ...Slide4, image: ModernSlideImage, body: messages.modernBody };
/**
 * Built without a spread, so changes to Slide4 do not reach it, but changes to ModernSlideImage
 * reach this variant and the modern one alike.
 */
export const RazudavSlide4: Slide = {
  image: ModernSlideImage,
  heading: messages.razudavHeading,
  body: messages.razudavBody,
};

// The picture is never mirrored, and neither are the places on it.
const LEFT = locales.isRTL() ? 'end' : 'start';

/**
 * The percentages count from SlidePicture's whole area, because its children are laid out beside
 * the picture's frame and not inside it. A change to the frame or to the curve's file means
 * measuring these places again. In a right-to-left layout the end edge is the left one, so both
 * labels keep the same distance from the left in every language.
 */
const styles = StyleSheet.create({
  now: { position: 'absolute', top: '56.2992%', [LEFT]: '14.1333%' },
  inYear: { position: 'absolute', top: '55.5118%', [LEFT]: '78.4%' },
});
