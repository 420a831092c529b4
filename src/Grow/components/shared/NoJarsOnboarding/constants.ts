/*
 * Holds the texts and pictures of the onboarding steps as plain data, which the onboarding page
 * maps to one block each. The page takes the type of a step from this list, so a change to the
 * shape of the entries reaches it through the types.
 */
import step1 from 'assets/images/growV2/step1.webp';
import step2 from 'assets/images/growV2/step2.webp';
import step3 from 'assets/images/growV2/step3.webp';
import step4 from 'assets/images/growV2/step4.webp';

/**
 * The steps are rendered without values, so these texts must have no placeholders in braces;
 * $ROZIV is ordinary text. The id of each title also serves as the React key of its step, so no
 * two steps may share a title.
 */
const messages = {
  title1: {
    id: 'Grow.components.shared.NoJarsOnboarding.constants.title1',
    defaultMessage: 'What are Jars?',
  },
  body1: {
    id: 'Grow.components.shared.NoJarsOnboarding.constants.body1',
    defaultMessage:
      'Jars let you grow your $ROZIV effortlessly! Just lock your preferred available $ROZIV into a Jar and watch it earn.',
  },
  title2: {
    id: 'Grow.components.shared.NoJarsOnboarding.constants.title2',
    defaultMessage: 'You are in control',
  },
  body2: {
    id: 'Grow.components.shared.NoJarsOnboarding.constants.body2',
    defaultMessage:
      'Once a Jar unlocks, your $ROZIV goes idle. Choose to empty your Jar or refill it to keep growing, it’s up to you!',
  },
  title3: {
    id: 'Grow.components.shared.NoJarsOnboarding.constants.title3',
    defaultMessage: 'Earn in real time',
  },
  body3: {
    id: 'Grow.components.shared.NoJarsOnboarding.constants.body3',
    defaultMessage:
      'Your earnings increase every second. Claim anytime to have your earnings instantly transferred to your Available Balance.',
  },
  title4: {
    id: 'Grow.components.shared.NoJarsOnboarding.constants.title4',
    defaultMessage: 'Unlock exclusive rewards',
  },
  body4: {
    id: 'Grow.components.shared.NoJarsOnboarding.constants.body4',
    defaultMessage: 'The more you grow in Jars, the better rewards you unlock.',
  },
};

/**
 * The order here is the order on the page. Each entry needs all three fields, since the page reads
 * them without a check.
 */
export const Configs = [
  { title: messages.title1, body: messages.body1, image: step1 },
  { title: messages.title2, body: messages.body2, image: step2 },
  { title: messages.title3, body: messages.body3, image: step3 },
  { title: messages.title4, body: messages.body4, image: step4 },
];
