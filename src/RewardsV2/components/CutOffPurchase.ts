import { useEffect } from 'react';
import { navigate } from 'src/shared/navigation/appNavigation';
import { useCurrentRouteName } from 'src/shared/navigation/useCurrentRouteName';
import { useAppSelector } from 'src/shared/store/hooks';
import { getCutOffPurchase } from '../store/rewardsV2Slice';

/** Opens a purchase during which the app has ended. Its state on the server tells how it went. */
export function CutOffPurchase(): null {
  const order = useAppSelector(getCutOffPurchase);
  const canNavigate = useCurrentRouteName() !== undefined;
  useEffect(() => {
    if (order && canNavigate) navigate('TransactionInProgress', order);
  }, [canNavigate, order]);
  return null;
}
