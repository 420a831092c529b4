/*
 * Prepares the amount step for one product of a new jar. It puts the product id from the route
 * into the jars slice, looks the product up in the store and asks the server when it is missing
 * there. The amount view mounts only once both the product and the available balance are known;
 * until then a loader or an unread page stands in.
 */
import { useEffect, useLayoutEffect } from 'react';
import { FRESH } from 'src/shared/api/fresh';
import { useAvailableReading } from 'src/shared/chain/balances/balanceReadings';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { UnreadPage } from 'src/shared/ui/Unread';
import { AmountView } from '../components/JarSelectAmount/AmountView';
import { Loader } from '../components/shared/Loader';
import { looks } from '../components/shared/looks';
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
  const balance = useAvailableReading();

  // A layout effect runs before the screen is painted, so the selection in the store is not left
  // on an earlier product for a visible frame.
  useLayoutEffect(() => {
    dispatch(jarsActions.setSelectedJarProductId(productId));
  }, [dispatch, productId]);

  // With the product in the store there is nothing to fetch. Otherwise one forced request runs,
  // and the screen leaves if its answer still lacks this id.
  useEffect(() => {
    if (isKnown) return;
    let isWanted = true;
    const request = growApi.endpoints.getJarProducts.initiate(undefined, FRESH);
    void dispatch(request).then(() => {
      // Reads the store anew, since the product captured by this render is still the missing one.
      if (isWanted && !getJarProductById(productId)(getState())) goBack();
    });
    // After unmounting, or once the product is known, a late answer must not pop another screen.
    return () => void (isWanted = false);
  }, [dispatch, getState, goBack, isKnown, productId]);

  if (!product) return <Loader />;
  if (!balance.isKnown) {
    return (
      <>
        <NavigationBar leftButtonType={LeftButtonType.BACK} onLeftButtonPress={goBack} />
        <UnreadPage reading={balance} style={looks.fill} />
      </>
    );
  }
  return <AmountView product={product} withdrawAll={withdrawAll} preAmount={preAmount} />;
}
