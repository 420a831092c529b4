import type { ReactElement } from 'react';
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountHook } from 'src/testing/mountHook';
import type { FeeableActionProps } from 'src/shared/ui/FeeableAction/types';
import { BN } from 'src/utils/decimal';
import { ftTransfer, transaction } from '../../../sandbox/relayer/operations';
import type { JarProduct } from '../model/records';
import { jarsActions } from '../store/jarsSlice';
import { getTotalInterest } from '../chain/interestReads';
import { useJarsClaimMetaTxn } from './useJarsClaimMetaTxn';
import { useJarStakeMetaTxn } from './useJarStakeMetaTxn';

jest.mock('./useJarEndings', () => ({ useJarEndings: () => ({}) }));
jest.mock('./useDurationOfProduct', () => ({ useDurationOfProduct: () => 30 }));
jest.mock('src/shared/navigation/appNavigation', () => ({ useAppNavigation: () => ({}) }));

const getConfigs = (widget: unknown) => (widget as ReactElement<FeeableActionProps>).props.configs!;

it('signs no jar of another size than the screen tells', () => {
  const product = { id: 1, product_id: 'year' } as unknown as JarProduct;
  const { result } = mountHook(createWalletStore({}), () =>
    useJarStakeMetaTxn(product, '5000', new BN(5000)).render(),
  );
  const isPayable = (amount: string) =>
    getConfigs(result.current).isExpected?.({
      transactions: [transaction('token.near', ftTransfer({ receiver_id: 'jars.near', amount }))],
    } as never);
  expect([isPayable('5000'), isPayable('50000')]).toEqual([true, false]);
});

it('takes no fee for a claim without interest', () => {
  const store = createWalletStore({});
  const { result, act } = mountHook(store, () => useJarsClaimMetaTxn(jest.fn(), jest.fn()).render());
  const isInactive = () => getConfigs(result.current).isInactive?.({} as never);
  const owe = (total: string) =>
    act(() => void store.dispatch(getTotalInterest.fulfilled({ amount: { total, detailed: {} } }, '')));
  owe('7');
  expect(isInactive()).toBe(false);
  act(() => void store.dispatch(jarsActions.interestPaid()));
  expect(isInactive()).toBe(true);
});
