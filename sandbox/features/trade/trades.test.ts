import { actions } from 'near-api-js';
import { setBalances } from '../../chain/balances';
import { tokens } from '../../chain/contracts';
import { keyFromPhrase } from '../../chain/keyPairs';
import { sendAs } from '../../chain/serviceAccounts';
import { createWorld, demoWallet } from '../../createWorld';
import { Clock } from '../../world/Clock';
import { assetManager, operate } from './assetManager';
import { holdingOf } from './trades';

it('shows late what comes to the exchange, and at once what trades bring or pay out', () => {
  let now = Date.now();
  const world = createWorld(new Clock(() => now));
  const token = tokens.find(({ metadata }) => metadata.symbol === 'USDT')!.accountId;
  const me = demoWallet.accountId;
  const call = (receiver: string, method: string, args: object, attached: bigint) => {
    const action = actions.functionCall(method, args, 100n * 10n ** 12n, attached);
    const { result } = sendAs(world.chain, me, receiver, [action], keyFromPhrase(demoWallet.phrase));
    expect(result.ok).toBe(true);
  };
  const deposit = (amount: number) =>
    call(
      token,
      'ft_transfer_call',
      { receiver_id: assetManager.accountId, amount: `${amount}000000`, msg: '' },
      1n,
    );
  const holding = () => holdingOf(world, me, 'USDT').toNumber();
  setBalances(world, me, { NEAR: '5', USDT: '100' });
  call(assetManager.accountId, 'storage_deposit', {}, 10n ** 23n);

  deposit(10);
  expect(holding()).toBe(0);
  now += 3000;
  expect(holding()).toBe(10);

  expect(operate(world, 'pay_out', { user: me, token, amount: '10000000' })).toBe(true);
  now += 1000;
  deposit(7);
  expect(holding()).toBe(0);
  now += 1000;
  operate(world, 'settle', { user: me, changes: { [token]: '5000000' } });
  expect(holding()).toBe(5);
  now += 2000;
  expect(holding()).toBe(12);
});
