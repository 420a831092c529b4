import { takeOverEntryFees } from 'src/Rewards/store/takeOverEntryFees';
import { getRozivTokenContractId } from 'src/shared/chain/rozivNetwork/rozivNetworkSelectors';
import { rozivActions } from 'src/shared/chain/rozivNetwork/rozivNetworkSlice';
import * as legacy from 'src/shared/chain/tokens/legacySelectors';
import { getContractAddressBySymbol } from 'src/shared/chain/tokens/tokensSelectors';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useMount } from 'src/shared/hooks/useMount';
import { getIsSignedIn } from 'src/shared/hooks/useSignedIn';
import { forgetLeftoverSecrets } from 'src/shared/secure/cleanupAllSecureStores';
import { whileKeysChange } from 'src/shared/secure/keyChanges';
import { useAppStore } from 'src/shared/store/hooks';
import { migrateSecureRecord } from './migrateSecureRecord';

/** Brings what older builds stored to where it is kept now. */
export function useCustomMigrations(): void {
  useMigrateRozivContractIdFromTokensToRoziv();
  useMigrateSecureReducer();
  useMigrateEntryFees();
}

function useMigrateRozivContractIdFromTokensToRoziv(): void {
  const { dispatch, getState } = useAppStore();
  useMount(() => {
    const state = getState();
    if (getRozivTokenContractId(state)) return;
    // Only a sign-in brings it: where its record was damaged, the Roziv would be missing in all balances until the next one.
    const listed = getIsSignedIn(state) && getContractAddressBySymbol(TokenSymbol.ROZIV)(state);
    dispatch(
      rozivActions.migrateFromTokensSlice({
        rozivContractId: legacy.getRozivTokenContractId(state) || listed || '',
        rozivPerStep: legacy.getRozivPerStep(state),
        stepsPerRozivLocal: legacy.getStepsPerRozivLocal(state),
      }),
    );
  });
}

function useMigrateSecureReducer(): void {
  const store = useAppStore();
  useMount(() => {
    void whileKeysChange(async () => {
      // What a log-out could not delete is not moved to a new place.
      if (!getIsSignedIn(store.getState())) await forgetLeftoverSecrets();
      await migrateSecureRecord(store);
    });
  });
}

function useMigrateEntryFees(): void {
  const store = useAppStore();
  useMount(() => takeOverEntryFees(store));
}
