import { useRef } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { getCurrentBalances } from 'src/shared/chain/balances/balancesSelectors';
import { balanceActions, readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { getRozivTokenContractId } from 'src/shared/chain/rozivNetwork/rozivNetworkSelectors';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { getJarsContractId } from 'src/shared/store/account/accountSelectors';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { getHumanAmount, ROZIV_DECIMALS } from 'src/utils/amounts';
import type { Units, UnitsBN } from 'src/utils/decimal';
import { sleep } from 'src/utils/sleep';
import { fillsJar } from '../chain/jarContract';
import type { JarProduct } from '../model/records';
import { readAfterCreation } from '../store/readsAfterPayment';
import { useDurationOfProduct } from './useDurationOfProduct';
import { useIsSameUser } from 'src/shared/hooks/useIsSameUser';
import { useJarEndings } from './useJarEndings';
import type { JarOperation } from './useJarMetaTxn';

/** The wallet shows what a sequence has spent only after its success screen has come. */
const PENDING_BALANCE_DELAY = 2000;

/** What the relayed operations share that end in a new jar. */
export function useNewJarOperation(
  type: 'jars_stake' | 'jars_withdraw_all_and_stake',
  product: JarProduct,
  amount: Units,
  stakedTotal: UnitsBN,
): Omit<JarOperation, 'messages'> {
  const { dispatch, getState } = useAppStore();
  const { goBack } = useAppNavigation();
  const { openCreated } = useJarEndings();
  const isSameUser = useIsSameUser();
  const duration = useDurationOfProduct(product);
  const jarsContractId = useAppSelector(getJarsContractId);
  // The jars change while the run goes on, and with them the total.
  const totalAtSwipe = useRef(stakedTotal);
  const figuresAtSwipe = useRef<ReturnType<typeof getCurrentBalances>>(undefined);
  const rewardsNumber = useRef<number>(undefined);
  const jar = { duration, size: getHumanAmount(amount, ROZIV_DECIMALS).toString(), id: product.product_id };
  const jarAtSwipe = useRef(jar);

  async function countOnBalance(total: UnitsBN) {
    await sleep(PENDING_BALANCE_DELAY);
    if (!isSameUser()) return;
    const contract = getRozivTokenContractId(getState());
    // A balance that was read since the swipe lacks the amount already.
    if (getCurrentBalances(getState()) === figuresAtSwipe.current)
      dispatch(balanceActions.addPendingBalance({ contract, amount: total.toString() }));
    dispatch(readBalancesAgain());
  }

  return {
    entity: { type, product_id: product.id, amount },
    isDecisive: ({ contract, actions }) =>
      contract === 'token' && actions.some(({ args }) => args?.receiver_id === jarsContractId),
    isExpected: ({ contract, actions }) =>
      contract === 'token' && actions.some(({ args }) => fillsJar(jarsContractId, amount, args)),
    onStarted() {
      jarAtSwipe.current = jar;
      totalAtSwipe.current = stakedTotal;
      figuresAtSwipe.current = getCurrentBalances(getState());
      analytics.trackEvent(event.TERMS_SWIPED, { action: 'stake', id: jar.id });
    },
    async beforeEnd() {
      rewardsNumber.current = await dispatch(readAfterCreation(totalAtSwipe.current));
    },
    onDone({ total }) {
      const { id, size } = jarAtSwipe.current;
      analytics.trackEvent(event.JAR_TOKENS_SENT, { action: 'stake', ...jarAtSwipe.current });
      openCreated(id, size, rewardsNumber.current);
      if (total) void countOnBalance(total);
    },
    leave: goBack,
  };
}
