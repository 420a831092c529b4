/*
 * Checks which transactions the transfer hook accepts as its own. It mounts the hook, takes the
 * element that `render` returns without rendering it, and calls the `isExpected` found in that
 * element's props.
 */
import type { ReactElement } from 'react';
import type { FeeableActionProps } from 'src/shared/ui/FeeableAction/types';
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountHook } from 'src/testing/mountHook';
import { ftTransfer, transaction } from '../../../../sandbox/relayer/operations';
import type { TokenRow } from '../../store/tokenRows';
import { useNep141MetaTransaction } from './useNep141MetaTransaction';

it('signs no transfer of another amount, or to somebody else, than the screen tells', () => {
  const token = { symbol: 'USDC', decimals: 6, contractAddress: 'usdc.near' } as TokenRow;
  const ends = { onSent: jest.fn(), onSuccess: jest.fn(), onFailure: jest.fn() };
  const { result } = mountHook(createWalletStore({}), () =>
    useNep141MetaTransaction({ token, amount: '1.5', receiverId: 'maya.near', ...ends }).render(),
  );
  const { configs } = (result.current as ReactElement<FeeableActionProps>).props;
  // The cast lets the call pass only `transactions`, the one field the hook's check reads.
  const isPayable = (amount: string, receiver_id: string) =>
    configs?.isExpected?.({
      transactions: [transaction('usdc.near', ftTransfer({ receiver_id, amount }))],
    } as never);
  // With six decimals 1.5 is 1500000 units. The next line has one zero more, ten times the amount,
  // and the last one changes only the receiver.
  expect(isPayable('1500000', 'maya.near')).toBe(true);
  expect(isPayable('15000000', 'maya.near')).toBe(false);
  expect(isPayable('1500000', 'noah.near')).toBe(false);
});
