import { parts } from './parts';
import type { CompleteIntl } from './types';

const missing = parts.filter((part) => !part.isPresent());

// A module runs once, however often it is asked for.
export const completeIntl: CompleteIntl = (locale) => {
  for (const { install, data } of missing) {
    install();
    // English comes first, which makes it the default: texts without a translation need it in every locale.
    data?.en();
    data?.[locale]();
  }
};
