/*
 * Holds the background and the picture of each category's header, and the size at which the
 * picture is shown.
 */
import type { ImageSourcePropType, ImageStyle } from 'react-native';
import { JarProductCategory } from '../../../model/records';
import { rem } from 'src/shared/design';
import bgAnniversaries from './assets/bg_anniversaries.webp';
import bgOriginals from './assets/bg_originals.webp';
import bgPromos from './assets/bg_promos.webp';
import iconAnniversaries from './assets/icon_anniversaries.webp';
import iconOriginals from './assets/icon_originals.webp';
import iconPromos from './assets/icon_promos.webp';
import iconStepper from './assets/icon_stepper.webp';

/**
 * The Record type demands an entry for each category, so a lookup needs no fallback. Step jars
 * share the background of the originals.
 */
export const Config: Record<JarProductCategory, Record<'bg' | 'image', ImageSourcePropType>> = {
  steps: { bg: bgOriginals, image: iconStepper },
  originals: { bg: bgOriginals, image: iconOriginals },
  anniversaries: { bg: bgAnniversaries, image: iconAnniversaries },
  promos: { bg: bgPromos, image: iconPromos },
};

/**
 * The width follows from the ratio: rem(240) of height makes rem(323).
 */
export const pictureStyle: ImageStyle = { alignSelf: 'center', height: rem(240), aspectRatio: 323 / 240 };
