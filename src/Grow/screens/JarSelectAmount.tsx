import { useEffect, useLayoutEffect } from 'react';
import { FRESH } from 'src/shared/api/fresh';
import { getAreBalancesLoaded, getBalanceLoadingError } from 'src/shared/chain/balances/balancesSelectors';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { AmountView } from '../components/JarSelectAmount/AmountView';
import { Loader } from '../components/shared/Loader';
import { growApi } from '../store/growApi';
import { jarsActions } from '../store/jarsSlice';
import { getJarProductById } from '../store/productSelectors';

export function JarSelectAmount({ route }: ScreenProps<'JarSelectAmount'>) {
  const { productId, withdrawAll, preAmount } = route.params;
  const { dispatch, getState } = useAppStore();
  const { goBack } = useAppNavigation();
  const product = useAppSelector(getJarProductById(productId));
  const isKnown = product !== undefined;
  // The amount starts at the balance, and only once.
  const isBalanceRead = useAppSelector(
    (state) => getAreBalancesLoaded(state) || getBalanceLoadingError(state),
  );

  useLayoutEffect(() => {
    dispatch(jarsActions.setSelectedJarProductId(productId));
  }, [dispatch, productId]);

  useEffect(() => {
    if (isKnown) return;
    let isWanted = true;
    const request = growApi.endpoints.getJarProducts.initiate(undefined, FRESH);
    void dispatch(request).then(() => {
      if (isWanted && !getJarProductById(productId)(getState())) goBack();
    });
    return () => void (isWanted = false);
  }, [dispatch, getState, goBack, isKnown, productId]);

  if (!product || !isBalanceRead) return <Loader />;
  return <AmountView product={product} withdrawAll={withdrawAll} preAmount={preAmount} />;
}
