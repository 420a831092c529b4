import { appApi } from 'src/shared/api/appApi';
import { startWallet } from 'src/testing/startWallet';
import { BN } from 'src/utils/decimal';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { transfersTo } from '../../../sandbox/chain/transfers';
import { BC_CODE, getMinValue, getSides, ROZIV_CODE, type CoinCode } from './coins';
import { buyBattleCoins, sellBattleCoins } from './exchange';
import { CurrencyExchangeActionType as Type, getActionState } from './validation';

const ACCOUNT = 'sandy.roziv.near';

async function start() {
  const wallet = await startWallet();
  const { getPlayer } = await import('../store/heroRequests');
  await wallet.store.dispatch(appApi.endpoints.getAccount.initiate());
  await wallet.control(`PATCH players/${ACCOUNT}`, {
    onboarding_step: 'completed',
    onboarding_challenges_played: 5,
    battle_coins: 25_000,
  });
  return {
    ...wallet,
    getCoins: async () => {
      await wallet.control('POST clock', { advanceMs: 3000 });
      return (await wallet.store.dispatch(getPlayer()).unwrap()).battle_coins;
    },
    getPaid: () => transfersTo(wallet.sandbox.world, 'hero.roziv.near').map(({ amount }) => amount),
    getReceived: () =>
      transfersTo(wallet.sandbox.world, ACCOUNT)
        .filter(({ senderId }) => senderId === 'hero.roziv.near')
        .map(({ amount }) => amount),
  };
}

it('pays Roziv for battle coins by the memo of an order, and nothing without one', async () => {
  const { sandbox, store, control, getCoins, getPaid } = await start();
  try {
    await buyBattleCoins(store, new BN('2.5'));
    expect(getPaid()).toEqual([25n * 10n ** 17n]);
    expect(await getCoins()).toBe(27_500);

    await control('POST answers', { match: 'roziv_to_bc', status: 200, body: { data: { id: 1 } } });
    await expect(buyBattleCoins(store, new BN(2))).rejects.toThrow('memo');
    await control('POST answers', { match: 'roziv_to_bc', status: 502, carriedOut: true });
    await expect(buyBattleCoins(store, new BN(2))).rejects.toBeDefined();
    expect(getPaid()).toHaveLength(1);
  } finally {
    sandbox.close();
  }
});

it('calls battle coins exchanged when they are gone, whatever became of the answer', async () => {
  const { sandbox, store, control, getCoins, getReceived } = await start();
  try {
    await control('POST answers', { match: 'bc_to_roziv', status: 502, carriedOut: true });
    await sellBattleCoins(store, new BN(20_000));
    expect(getReceived()).toEqual([20n * 10n ** 18n]);
    expect(await getCoins()).toBe(5000);

    const refusal = await sellBattleCoins(store, new BN(10_000)).catch((error: unknown) => error);
    expect(refusal).toMatchObject({ errors: [{ code: 'not_enough_battle_coins' }] });

    await control(`PATCH players/${ACCOUNT}`, { battle_coins: 30_000 });
    await control('POST answers', { match: 'bc_to_roziv', status: 502 });
    const unknown = await sellBattleCoins(store, new BN(10_000)).catch((error: unknown) => error);
    expect(isUnknownOutcome(unknown)).toBe(true);
    expect(getReceived()).toHaveLength(1);

    // A repeated request for all of them is refused.
    const body = { errors: [{ code: 'not_enough_battle_coins', status: 422 }] };
    await control('POST answers', { match: 'bc_to_roziv', status: 422, body, carriedOut: true });
    await sellBattleCoins(store, new BN(30_000));
    expect(getReceived()).toHaveLength(2);
  } finally {
    sandbox.close();
  }
});

const balances = { ROZIV: new BN(50), BC: new BN(20_000) };

test.each<[CoinCode, CoinCode, string, string, string, Type]>([
  [ROZIV_CODE, ROZIV_CODE, '2.5', '2.5', '2500', Type.VALID],
  [ROZIV_CODE, BC_CODE, '1234', '1.234', '1234', Type.VALID],
  [ROZIV_CODE, BC_CODE, '1', '0.001', '1', Type.MIN_VALUE_EXCHANGE],
  [ROZIV_CODE, ROZIV_CODE, '50.01', '50.01', '50010', Type.INSUFFICIENT_FUNDS],
  [ROZIV_CODE, ROZIV_CODE, '', '', '', Type.EMPTY_INPUT],
  [BC_CODE, BC_CODE, '20000', '20000', '20', Type.VALID],
  [BC_CODE, ROZIV_CODE, '9.99', '9990', '9.99', Type.MIN_VALUE_EXCHANGE],
])('from %s, "%s" typed as %s gives %s for %s', (source, edited, text, from, to, type) => {
  const sides = getSides({ source, edited, text }, balances);
  expect([sides.source.amountStringValue, sides.target.amountStringValue]).toEqual([from, to]);
  const limits = { minValue: getMinValue(source), balance: balances[source] };
  expect(getActionState(sides.source.amount, limits).type).toBe(type);
});

test('the limit on deposits counts before the balance, also when it is used up', () => {
  const limits = { minValue: new BN(1), balance: new BN(0), allowedValue: new BN(0) };
  expect(getActionState(new BN(1), limits).type).toBe(Type.ABOVE_ALLOWANCE);
  expect(getActionState(new BN('0.5'), limits).type).toBe(Type.MIN_VALUE_EXCHANGE);
});
