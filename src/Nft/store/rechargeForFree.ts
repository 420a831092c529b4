import { changeOnce } from 'src/shared/api/changeOnce';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { claimFreeRecharge, getLegs, getPlayer } from './heroRequests';

/** Fills the energy of legs where the server gives that away. A failure shows nothing: the offer stays. */
export async function rechargeForFree(store: WalletStore, id: string): Promise<void> {
  const { dispatch } = store;
  const session = watchSession(store);
  try {
    const readEnergy = async () => (await dispatch(getLegs({ id })).unwrap()).current_energy;
    const before = await readEnergy();
    session.ensureCurrent();
    await changeOnce(
      session,
      () => dispatch(claimFreeRecharge({ id })).unwrap(),
      async () => (await readEnergy()) > before,
    );
  } catch {
    // The player's record tells whether there is still one to be had.
  }
  if (session.isCurrent()) await dispatch(getPlayer());
}
