import type { Units, UnitsBN } from 'src/utils/decimal';
import type { JarProduct } from '../model/records';
import { useJarMetaTxn } from './useJarMetaTxn';
import { useNewJarOperation } from './useNewJarOperation';

const messages = {
  titleFailed: {
    id: 'Grow.hooks.useJarStakeMetaTxn.titleFailed',
    defaultMessage: 'Jar creation encountered an error',
  },
  bodyFailed: {
    id: 'Grow.hooks.useJarStakeMetaTxn.bodyFailed',
    defaultMessage: 'Your funds will be returned to you',
  },
  cta: { id: 'Grow.hooks.useJarStakeMetaTxn.cta', defaultMessage: 'Swipe to Grow' },
};

/** Makes a jar through the relayer. `stakedTotal` is all that lies in jars once it is made. */
export const useJarStakeMetaTxn = (product: JarProduct, amount: Units, stakedTotal: UnitsBN) =>
  useJarMetaTxn({ ...useNewJarOperation('jars_stake', product, amount, stakedTotal), messages });
