import { buildSettings } from 'platform/buildSettings';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

export interface GrowthOptionRecord {
  title: string;
  /** The highest yearly rate, in per cent. */
  maxApy: number;
  available: boolean;
  img: string;
  /** A path of the app or an outside address. */
  url: string;
}

const pictures = `${buildSettings.websiteUrl}/assets/defi_jars`;
const growthOptions = featureFlag<GrowthOptionRecord[]>('feature_growth_options', [
  {
    title: 'Flex Jars',
    maxApy: 3,
    available: true,
    img: `${pictures}/flex-jars.png`,
    url: '/rewards-hub/flex',
  },
  {
    title: 'Fixed Jars',
    maxApy: 12,
    available: true,
    img: `${pictures}/fixed-jars.png`,
    url: '/rewards-hub/fix',
  },
]);

export const useGrowthOptions = () => useFeatureFlag(growthOptions);
