/*
 * Holds what the picker's pill and its menu have in common: the name of each category and the
 * sheen.
 */
import type { MessageDescriptor } from 'react-intl';
import { JarProductCategory } from '../../../model/records';
import { Colors } from 'src/shared/design';

const messages = {
  stepper: { id: 'Grow.components.Category.Picker.constants.stepper', defaultMessage: 'Step Jar' },
  originals: { id: 'Grow.components.Category.Picker.constants.originals', defaultMessage: 'The OG’s' },
  promos: { id: 'Grow.components.Category.Picker.constants.promos', defaultMessage: 'Promos' },
  anniversaries: {
    id: 'Grow.components.Category.Picker.constants.anniversaries',
    defaultMessage: 'Anniversaries',
  },
};

/**
 * Typed as a full Record, so a category added to the model without a name here fails the type
 * check.
 */
export const Config: Record<JarProductCategory, MessageDescriptor> = {
  steps: messages.stepper,
  originals: messages.originals,
  promos: messages.promos,
  anniversaries: messages.anniversaries,
};

/** Behind the chosen category. */
export const SHEEN = [Colors.white30, Colors.white10] as const;
