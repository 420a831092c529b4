import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { defaultExternalLinks, defaultInternalLinks } from './defaultLinks';

/** A table from the server replaces the default whole, so any address may be missing. */
const internal_links = featureFlag<Partial<typeof defaultInternalLinks>>(
  'internal_links',
  defaultInternalLinks,
);
export const external_links = featureFlag<Partial<typeof defaultExternalLinks>>(
  'external_links',
  defaultExternalLinks,
);

export const useInternalLinks = () => useFeatureFlag(internal_links);
export const useExternalLinks = () => useFeatureFlag(external_links);
