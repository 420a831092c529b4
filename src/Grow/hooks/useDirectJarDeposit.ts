/*
 * Carries out a deposit that the phone signs itself, either into a new jar or by refilling one
 * that has ended. Both go through the same run, which admits one at a time and sends whatever is
 * thrown to `fail`. A new jar first needs an approval, which is compared with the order before
 * anything is paid; a refill goes straight to the contract. After the payment the store is brought
 * up to date, and then the success screen opens.
 */
import type { MessageDescriptor } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { trackSendTokenErrorAnalytics } from 'src/shared/errors/handleError';
import { useHandleError } from 'src/shared/errors/useHandleError';
import { UnexpectedQuoteError } from 'src/shared/relayer/RunError';
import { getJarsContractId } from 'src/shared/store/account/accountSelectors';
import { useAppStore } from 'src/shared/store/hooks';
import type { Tokens, Units, UnitsBN } from 'src/utils/decimal';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import type { TransferAmount } from 'src/utils/transferAmount';
import { createJar } from '../chain/createJar';
import { restakeJar } from '../chain/jarActions';
import { fillsJar } from '../chain/jarContract';
import type { Jar, JarProduct } from '../model/records';
import { growApi } from '../store/growApi';
import {
  mergeJarsOfContract,
  readAfterCreation,
  readAfterRefusal,
  replaceJar,
} from '../store/readsAfterPayment';
import { useDirectJarRun } from './useDirectJarRun';
import { useDurationOfProduct } from './useDurationOfProduct';
import { useIsSameUser } from 'src/shared/hooks/useIsSameUser';
import { useJarEndings } from './useJarEndings';

interface Deposit {
  product: JarProduct;
  /** The principal. */
  size: Tokens;
  transferAmount: TransferAmount<Units>;
  /** All that lies in jars once a new one is made. */
  stakedTotal: UnitsBN;
  /** The title of a failure's toast. */
  failureTitle: MessageDescriptor;
}

/** Makes or refills a jar with a transaction of the user's own. */
export function useDirectJarDeposit({ product, size, transferAmount, stakedTotal, failureTitle }: Deposit) {
  const { dispatch, getState } = useAppStore();
  const handleError = useHandleError('grow', failureTitle);
  const { run, ...state } = useDirectJarRun();
  const { openSuccess, openCreated, leaveUnknown } = useJarEndings();
  const isSameUser = useIsSameUser();
  const duration = useDurationOfProduct(product);
  const id = product.product_id;

  // Separates a payment that may have gone through from one that has failed. The first must not be
  // shown as a failure, or the user might pay twice; it is tracked and the user is led away from
  // the swipe. For the others the data is read again and the error shown.
  function fail(error: unknown) {
    if (isUnknownOutcome(error)) {
      trackSendTokenErrorAnalytics({ error, flow: 'grow' });
      return leaveUnknown();
    }
    dispatch(readAfterRefusal());
    handleError(error);
  }

  async function create() {
    analytics.trackEvent(event.TERMS_SWIPED, { action: 'stake', id });
    // The approval is asked for the clear amount, without the fee, and the same amount is checked
    // against the answer below.
    const order = { productId: product.id, principalAmount: transferAmount.clear };
    // With `track: false` the answer isn't kept in the store; it serves this one call.
    const { method, args } = await dispatch(
      growApi.endpoints.jarApproval.initiate(order, { track: false }),
    ).unwrap();
    // The next user of the phone has agreed to no jar.
    if (!isSameUser()) return;
    // Must stay ahead of `createJar`: an answer for another contract or amount ends here, before
    // any tokens move. The contract is read from the store now, not when the screen was drawn.
    if (!fillsJar(getJarsContractId(getState()), transferAmount.clear, args))
      throw new UnexpectedQuoteError();
    // `unwrap` turns a rejected thunk into a thrown error. Without it a failed payment would go on
    // to the success screen.
    await dispatch(createJar({ method, args, amount: transferAmount })).unwrap();
    // Waited for because the success screen shows what this read returns.
    const rewardsNumber = await dispatch(readAfterCreation(stakedTotal));
    analytics.trackEvent(event.JAR_TOKENS_SENT, { action: 'stake', duration, size, id });
    openCreated(id, size, rewardsNumber);
  }

  async function refill({ jar_index: jarIndex, contract }: Jar) {
    analytics.trackEvent(event.TERMS_SWIPED, { action: 'restake', id });
    // A jar may lie on an earlier contract, so its index alone wouldn't identify it. No principal
    // is sent along, only the fee.
    const order = { jarContractId: contract, index: jarIndex, fee: transferAmount.fee };
    const made = await dispatch(restakeJar(order)).unwrap();
    dispatch(readBalancesAgain());
    // Puts the result in the old jar's place before the slower read of the contract, which the
    // success screen waits for.
    dispatch(replaceJar(jarIndex, made));
    await dispatch(mergeJarsOfContract());
    analytics.trackEvent(event.JAR_TOKENS_SENT, { action: 'restake', duration, size, id });
    openSuccess('JarSuccess', { jarIndex });
  }

  // Both tasks start through `run`, so neither can begin while another operation on a jar is on
  // its way.
  return { ...state, create: () => run(create, fail), refill: (jar: Jar) => run(() => refill(jar), fail) };
}
