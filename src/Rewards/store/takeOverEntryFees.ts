import { paymentNotesActions, type PaymentRecords } from 'src/shared/payments/paymentNotesSlice';
import type { WalletStore } from 'src/shared/store/hooks';
import { saveNow } from 'src/shared/store/persistence';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { getAccountMark } from 'src/utils/getAccountMark';
import { getEntryFeePurpose } from './rewardsApi';
import type { FormerEntryFees, RewardsState } from './rewardsSlice';

/** The sheet of the draw has told of them. */
const toRecords = (fees: FormerEntryFees['entryFees'] = {}): PaymentRecords =>
  Object.fromEntries(
    Object.entries(fees).map(([id, state]) => [getEntryFeePurpose(id), { state, isTold: true }]),
  );

/** Moves the notes of entry fees from where older builds kept them, so that no fee is paid twice after an update. */
export function takeOverEntryFees({ dispatch, getState }: WalletStore): void {
  const state = getState();
  const { entryFees, payer, leftFees }: RewardsState & FormerEntryFees = state.rewards;
  if (!entryFees && !leftFees) return;
  const accountId = getAccountId(state);
  dispatch(
    paymentNotesActions.takenOver({
      notes: toRecords(entryFees),
      // The first of those builds did not say whose they are: a log-out removed them.
      payer: payer ?? (accountId ? getAccountMark(accountId) : undefined),
      left: Object.fromEntries(Object.entries(leftFees ?? {}).map(([mark, fees]) => [mark, toRecords(fees)])),
    }),
  );
  dispatch(saveNow());
}
