/*
 * Checks the price guard of the purchase hook against a sandbox server. The hook is mounted with
 * legs priced at 800 while the server's price changes beneath it, and the player's coins show
 * whether anything was paid.
 */
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import type { Legs, Player } from '../store/records';
import { useLevelPurchase } from './useLevelPurchase';

const ACCOUNT = 'sandy.roziv.near';

it('takes no more for a level than the screen has said', async () => {
  const { sandbox, store, control } = await startWallet();
  const next_level = { id: 'two', number: 2, price: 800, progress: 8, threshold: 8, status: 'unlocked' };
  const getCoins = async () => (await control<Player>(`GET players/${ACCOUNT}`)).battle_coins;
  try {
    await control(`PATCH players/${ACCOUNT}`, { battle_coins: 5000 });
    await control(`PUT legs/${ACCOUNT}`, [{ next_level }]);
    const [legs] = await control<Legs[]>(`GET legs/${ACCOUNT}`);
    const { result, act } = mountHook(store, () => useLevelPurchase(legs!));

    // Only the server's price rises: 900 is above the 800 that the hook holds, so buying stops
    // before the payment.
    await control(`PATCH legs/${ACCOUNT}/${legs!.id}`, { next_level: { ...next_level, price: 900 } });
    expect(await act(() => result.current.buy())).toBe(false);
    expect(await getCoins()).toBe(5000);

    await control(`PATCH legs/${ACCOUNT}/${legs!.id}`, { next_level });
    expect(await act(() => result.current.buy())).toBe(true);
    // 5000 less the price of 800.
    expect(await getCoins()).toBe(4200);
  } finally {
    sandbox.close();
  }
});
