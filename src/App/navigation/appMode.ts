import { feature_crypto_maintenance_screen } from 'src/Maintenance/flags';
import { getIsSignedIn } from 'src/shared/hooks/useSignedIn';
import type { Condition } from 'src/shared/navigation/types';
import { getAppUpdateRequireHard } from 'src/shared/store/system/systemSelectors';
import type { RootState } from '../store/rootReducer';

/** What the user can reach. An update or maintenance leaves nothing but its own screen. */
export function getAppMode(state: RootState) {
  if (getAppUpdateRequireHard(state)) return 'update';
  if (feature_crypto_maintenance_screen.select(state) !== undefined) return 'maintenance';
  return getIsSignedIn(state) ? 'signedIn' : 'signedOut';
}

/** Holds in the given mode, where the further condition does. */
export const inMode =
  (mode: ReturnType<typeof getAppMode>, condition?: Condition): Condition =>
  (state) =>
    getAppMode(state) === mode && (condition?.(state) ?? true);
