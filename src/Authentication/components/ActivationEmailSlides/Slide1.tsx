/*
 * Shows the first activation e-mail slide: three numbered instructions above a picture. Each
 * instruction is one message whose tags are turned into a round badge and a label by the shared
 * handlers in tags.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { Heading, Illustration, SwipeHint } from '../Slides/chrome';
import { MessageRow } from '../Slides/MessageRow';
import picture from './assets/slide1.webp';

const messages = {
  heading: {
    id: 'Authentication.components.ActivationEmailSlides.Slide1.heading',
    defaultMessage: 'Using your activation email',
  },
  instruction1: {
    id: 'Authentication.components.ActivationEmailSlides.Slide1.instruction1',
    defaultMessage: '<Count>1</Count><Label>Find our email</Label>',
  },
  instruction2: {
    id: 'Authentication.components.ActivationEmailSlides.Slide1.instruction2',
    defaultMessage: '<Count>2</Count><Label>Press the right button</Label>',
  },
  instruction3: {
    id: 'Authentication.components.ActivationEmailSlides.Slide1.instruction3',
    defaultMessage: '<ActiveCount>3</ActiveCount><Label>Come back to wallet</Label>',
  },
};

/**
 * The first call fixes the colours, the second receives what stands inside the tag: for
 * <Count>1</Count> that is the 1.
 */
const badge = (colors: readonly [string, string]) => (number: ReactNode) => (
  <LinearGradient colors={colors} style={styles.badge}>
    <TextStyles.TitleS>{number}</TextStyles.TitleS>
  </LinearGradient>
);

/**
 * The keys must equal the tag names in the messages and in their translations. Only the third step
 * uses ActiveCount, so only its badge is coloured.
 */
const tags = {
  Count: badge([Colors.white5, Colors.white10]),
  ActiveCount: badge([Colors.pink, Colors.mediumPurple]),
  Label: (text: ReactNode) => <TextStyles.BodyL style={styles.label}>{text}</TextStyles.BodyL>,
};

export const Slide1 = () => (
  <>
    <Heading text={messages.heading} />
    {[messages.instruction1, messages.instruction2, messages.instruction3].map((instruction) => (
      <MessageRow key={instruction.id} message={instruction} values={tags} style={styles.step} />
    ))}
    <Illustration source={picture} />
    <SwipeHint />
  </>
);

/**
 * A badge is a circle because its radius of 30 is half its side of 60. The label's flex gives it
 * the room that the badge leaves over.
 */
const styles = StyleSheet.create({
  step: { gap: rem(12), marginTop: rem(14) },
  badge: {
    width: rem(60),
    height: rem(60),
    borderRadius: rem(30),
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { flex: 1 },
});
