import type { ComponentType } from 'react';
import type { MessageDescriptor } from 'react-intl';

/** `loadAhead` has its picture at hand before the slide is turned to. */
export type SlideImage = ComponentType & { loadAhead?: () => void };

export interface Slide {
  image: SlideImage;
  /** Fills the whole slide, behind picture and texts. */
  overlay?: ComponentType;
  /** May name `username`. */
  heading: MessageDescriptor;
  /** May name `balance` and `maxAnnualRatePercents`, and use the tags `Strong` and `Callout`. */
  body: MessageDescriptor;
  /** "Next" when absent. */
  action?: MessageDescriptor;
  /** The action button is coloured and fills its row. */
  actionFull?: boolean;
  /** False: no back button. */
  back?: boolean;
}
