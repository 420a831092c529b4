/*
 * Holds the texts, colours and pictures that set one jar category apart from another. The cards
 * look their category up in Config instead of branching on it, so a change of looks is made here
 * alone. Card takes the border colours, Category the ground and art, and Offer the icon with its
 * ratio.
 */
import type { MessageDescriptor } from 'react-intl';
import type { ImageSourcePropType } from 'react-native';
import { JarProductCategory } from '../../../model/records';
import bgAnniversaries from './assets/bg_anniversaries.webp';
import bgOriginals from './assets/bg_originals.webp';
import bgPromos from './assets/bg_promos.webp';
import bgStepper from './assets/bg_stepper.webp';
import cardAnniversaries from './assets/card_anniversaries.webp';
import cardOriginals from './assets/card_originals.webp';
import cardPromos from './assets/card_promos.webp';
import cardStepper from './assets/card_stepper.webp';
import iconAnniversaries from './assets/icon_anniversaries.webp';
import iconOriginals from './assets/icon_originals.webp';
import iconPromos from './assets/icon_promos.webp';
import iconStepper from './assets/icon_stepper.webp';

/**
 * The footnotes are worded to follow a rate, as in "Earn up to 12% by growing your $ROZIV". Their
 * br placeholder has to come from the provider's default rich text elements, while CategoryEmpty
 * passes Bold itself.
 */
const messages = {
  stepperTitle: {
    id: 'Grow.components.GrowV2.JarsCategories.constants.stepperTitle',
    defaultMessage: 'STEP JAR',
  },
  stepperFootnote: {
    id: 'Grow.components.GrowV2.JarsCategories.constants.stepperFootnote',
    defaultMessage: 'backed up{br}by your steps',
  },
  originalsTitle: {
    id: 'Grow.components.GrowV2.JarsCategories.constants.originalsTitle',
    defaultMessage: 'THE OG’s',
  },
  originalsFootnote: {
    id: 'Grow.components.GrowV2.JarsCategories.constants.originalsFootnote',
    defaultMessage: 'by growing{br}your $ROZIV',
  },
  anniversariesTitle: {
    id: 'Grow.components.GrowV2.JarsCategories.constants.anniversariesTitle',
    defaultMessage: 'Anniversary',
  },
  anniversariesFootnote: {
    id: 'Grow.components.GrowV2.JarsCategories.constants.anniversariesFootnote',
    defaultMessage: 'Coming this{br}<Bold>SEPTEMBER</Bold>',
  },
  promosTitle: {
    id: 'Grow.components.GrowV2.JarsCategories.constants.promosTitle',
    defaultMessage: 'PROMOS',
  },
  promosFootnote: {
    id: 'Grow.components.GrowV2.JarsCategories.constants.promosFootnote',
    defaultMessage: 'with our latest{br}promo Jars',
  },
};

interface Look {
  name: MessageDescriptor;
  /**
   * Shown at the foot of CategoryEmpty, under the rate.
   */
  footnote: MessageDescriptor;
  /**
   * The two ends of the border's gradient, from its start point to its end point.
   */
  borders: [string, string];
  /** Ground and art of the card of a user who has jars in the category. */
  bg: ImageSourcePropType;
  /**
   * Category fits it into a box of 10 by 13 in the lower end corner.
   */
  image: ImageSourcePropType;
  /** Stands at the edge of the empty card. `iconRatio` is its width over its height. */
  icon: ImageSourcePropType;
  /**
   * Offer shapes the icon's box by it, so a new picture of other proportions needs a new ratio. A
   * picture of 52 by 89 gives about 0.58.
   */
  iconRatio: number;
}

/**
 * The Record type makes the compiler demand an entry for each category. The cards rely on that and
 * read their entry without checking that it exists.
 */
export const Config: Record<JarProductCategory, Look> = {
  steps: {
    name: messages.stepperTitle,
    footnote: messages.stepperFootnote,
    borders: ['#A010C3', '#D037D6'],
    bg: bgStepper,
    image: cardStepper,
    icon: iconStepper,
    iconRatio: 55 / 82,
  },
  originals: {
    name: messages.originalsTitle,
    footnote: messages.originalsFootnote,
    borders: ['#6F3486', '#EDB8FF'],
    bg: bgOriginals,
    image: cardOriginals,
    icon: iconOriginals,
    iconRatio: 52 / 89,
  },
  anniversaries: {
    name: messages.anniversariesTitle,
    footnote: messages.anniversariesFootnote,
    borders: ['#B84842', '#F8DABF'],
    bg: bgAnniversaries,
    image: cardAnniversaries,
    icon: iconAnniversaries,
    iconRatio: 6 / 13,
  },
  promos: {
    name: messages.promosTitle,
    footnote: messages.promosFootnote,
    borders: ['#8C284E', '#FF9FD1'],
    bg: bgPromos,
    image: cardPromos,
    icon: iconPromos,
    iconRatio: 11 / 18,
  },
};
