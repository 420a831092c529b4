import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { readJarViews } from '../chain/answers';
import type { JarProduct } from '../model/records';
import { getJarByIndex } from '../store/cacheSelectors';
import { mergeJarsOfContract, replaceJar } from '../store/readsAfterPayment';
import { useJarEndings } from './useJarEndings';
import { isCallFor, useJarMetaTxn } from './useJarMetaTxn';

const messages = {
  titleFailed: {
    id: 'Grow.hooks.useJarRestakeMetaTxn.titleFailed',
    defaultMessage: 'Refill encountered an error',
  },
  bodyFailed: {
    id: 'Grow.hooks.useJarRestakeMetaTxn.bodyFailed',
    defaultMessage: 'Your funds will be returned to you',
  },
  cta: { id: 'Grow.hooks.useJarRestakeMetaTxn.cta', defaultMessage: 'Refill now' },
};

/** Refills one jar through the relayer. Duration and size are only reported. */
export function useJarRestakeMetaTxn(
  product: JarProduct,
  jarIndex: number | undefined,
  duration: number | undefined,
  size: string,
) {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { openSuccess } = useJarEndings();
  const jar = useAppSelector(getJarByIndex(jarIndex));
  const id = product.product_id;

  const { render, ...widget } = useJarMetaTxn({
    // Without a jar nothing is drawn, and so nothing is quoted.
    entity: { type: 'jars_restake', jar_id: jarIndex! },
    messages,
    isDecisive: isCallFor(jar),
    onStarted: () => analytics.trackEvent(event.TERMS_SWIPED, { action: 'restake', id }),
    beforeEnd: () => dispatch(mergeJarsOfContract()),
    onDone({ response }) {
      analytics.trackEvent(event.JAR_TOKENS_SENT, { action: 'restake', duration: duration ?? 0, size, id });
      if (jarIndex !== undefined) dispatch(replaceJar(jarIndex, readJarViews(`[${response}]`)?.[0]));
      dispatch(readBalancesAgain());
      openSuccess('JarSuccess', { jarIndex });
    },
    leave: goBack,
  });
  return { render: () => (jarIndex === undefined ? null : render()), ...widget };
}
