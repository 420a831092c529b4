/*
 * Plays a store's updates from one switch that all three operations share. `checkUpdate` reads its
 * build, and an accepted update changes it: a hard one installs at once, any other leaves
 * `UPDATE_DOWNLOADED` there until `completeUpdate`.
 */
import { offerControl } from '../control';
import { rememberedSwitch } from '../control/rememberedSwitch';
import { record } from '../journal';
import { UPDATE_DOWNLOADED, type PretendedStore, type StoreUpdates } from './types';

const store = rememberedSwitch<PretendedStore>('storeUpdate', { build: 0, answer: 'accepted' });

offerControl({ setStoreUpdate: store.set });

/** A page gets its newest build by loading again. */
function install(): void {
  // Before the page goes, so that the update just installed isn't offered again.
  store.set({ build: 0 });
  window.location.reload();
}

export const storeUpdates: StoreUpdates = {
  checkUpdate: async () => store.get().build,
  async startUpdate(isHard) {
    record({ service: 'storeUpdates', call: 'startUpdate', details: { isHard } });
    const { answer } = store.get();
    if (answer === 'error') throw new Error('The store could not start the update');
    if (answer === 'declined') return false;
    if (isHard) install();
    else store.set({ build: UPDATE_DOWNLOADED });
    return true;
  },
  completeUpdate: install,
};
