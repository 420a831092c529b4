import { useRef } from 'react';
import { balanceActions } from 'src/shared/chain/balances/balancesSlice';
import { getRozivTokenContractId } from 'src/shared/chain/rozivNetwork/rozivNetworkSelectors';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getHumanAmount, ROZIV_DECIMALS } from 'src/utils/amounts';
import { BN, toWireAmount, type Units, type UnitsBN } from 'src/utils/decimal';
import { sum } from 'src/utils/lists';
import { safeJsonCast } from 'src/utils/safeJsonCast';
import { readUnits } from '../chain/answers';
import { getPayout } from '../model/maths';
import type { JarProduct } from '../model/records';
import { closeEmptied } from '../store/readsAfterPayment';
import { getTotalIdleJarsSelector } from '../store/jarListSelectors';
import { useJarMetaTxn } from './useJarMetaTxn';
import { useNewJarOperation } from './useNewJarOperation';

const messages = {
  titleFailed: {
    id: 'Grow.hooks.useJarsWithdrawAndStakeMetaTxn.titleFailed',
    defaultMessage: 'Refill encountered an error',
  },
  bodyFailed: {
    id: 'Grow.hooks.useJarsWithdrawAndStakeMetaTxn.bodyFailed',
    defaultMessage: 'Your funds will be returned to you',
  },
  cta: { id: 'Grow.hooks.useJarsWithdrawAndStakeMetaTxn.cta', defaultMessage: 'Refill now' },
};

/** Empties all idle jars and makes one new jar, through the relayer. `stakedTotal` counts both. */
export function useJarsWithdrawAndStakeMetaTxn(product: JarProduct, amount: Units, stakedTotal: UnitsBN) {
  const dispatch = useAppDispatch();
  const { navigate, goBack } = useAppNavigation();
  const hasEmptied = useRef(false);
  const tokenContract = useAppSelector(getRozivTokenContractId);
  // Legacy deposits are not the contract's to empty, and their numbers are those of other jars.
  const idleJars = useAppSelector(getTotalIdleJarsSelector).filter(({ isCeFi }) => !isCeFi);
  const idlePrincipal = sum(idleJars, ({ principal_amount }) => principal_amount.roziv);

  return useJarMetaTxn({
    ...useNewJarOperation('jars_withdraw_all_and_stake', product, amount, stakedTotal.minus(idlePrincipal)),
    messages,
    additionalBalance: BN.min(getHumanAmount(amount, ROZIV_DECIMALS), getPayout(idleJars)).toString(),
    onExecuted({ transaction, response }) {
      if (transaction.contract !== 'jars') return;
      hasEmptied.current = true;
      const paid = readUnits(safeJsonCast<{ total_amount?: string }>(response)?.total_amount);
      if (paid) {
        const amount = toWireAmount(new BN(paid).times(-1));
        dispatch(balanceActions.addPendingBalance({ contract: tokenContract, amount }));
      }
      void dispatch(closeEmptied(idleJars, paid));
    },
    // The screen beneath still counts on the idle jars.
    leave: () => (hasEmptied.current ? navigate('Grow') : goBack()),
  });
}
