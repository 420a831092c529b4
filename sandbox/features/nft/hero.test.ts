import { startWallet } from 'src/testing/startWallet';
import type { Legs } from '../../../src/Nft/store/records';

const HOUR = 3_600_000;

it('keeps a player: energy comes back, one recharge is free, and each level is sold once', async () => {
  const { sandbox, store, control } = await startWallet();
  const { claimFreeRecharge, getLegs, getLegsList, getPlayer, levelUpLegs } =
    await import('src/Nft/store/heroRequests');
  const { getAllLegs } = await import('src/Nft/store/nftsSelectors');
  const energy = () => getAllLegs(store.getState()).map(({ current_energy }) => current_energy);

  const spent: Partial<Legs> = { current_energy: 0, max_energy: 3 };
  const inAnHour = Math.floor(Date.now() / 1000) + 3600;
  await control('PUT legs/sandy.roziv.near', [
    { ...spent, energy_cooldowns: [inAnHour, inAnHour + 3600] },
    {
      ...spent,
      next_level: { id: 'two', number: 2, price: 800, progress: 8, threshold: 8, status: 'unlocked' },
    },
  ]);
  await store.dispatch(getLegsList());
  expect(energy()).toEqual([0, 0]);
  await control('POST clock', { advanceMs: 1.5 * HOUR });
  await store.dispatch(getLegs({ id: 'legs-1' }));
  expect(energy()).toEqual([1, 0]);

  await store.dispatch(claimFreeRecharge({ id: 'legs-2' }));
  expect(energy()).toEqual([1, 3]);
  const again = await store.dispatch(claimFreeRecharge({ id: 'legs-1' }));
  expect(again.payload).toMatchObject({ errors: [{ code: 'free_recharge_unavailable' }] });

  const level = { legsId: 'legs-2', levelId: 'two' };
  await control('PATCH players/sandy.roziv.near', { battle_coins: 900 });
  await store.dispatch(levelUpLegs(level));
  expect(getAllLegs(store.getState())[1]).toMatchObject({ level: 2, next_level: { number: 3 } });
  expect((await store.dispatch(levelUpLegs(level))).payload).toMatchObject({ errors: [{ status: 422 }] });
  await store.dispatch(getPlayer());
  expect(store.getState().nftGame.player).toMatchObject({
    battle_coins: 100,
    free_recharge_available: false,
  });
  sandbox.close();
});
