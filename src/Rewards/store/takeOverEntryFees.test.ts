import { getPaymentRecord } from 'src/shared/payments/paymentNotesSlice';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { loadCore } from 'src/testing/loadCore';
import { getAccountMark } from 'src/utils/getAccountMark';
import { takeOverEntryFees } from './takeOverEntryFees';

const BEN = getAccountMark('ben.near');

it('keeps what an older build knew of entry fees, once, for whoever paid them', async () => {
  const { storage } = await loadCore({});
  const record = {
    winLoseOpenedRewardIds: [7],
    entryFees: { 102: 'paid' },
    payer: getAccountMark('ann.near'),
    leftFees: { [BEN]: { 103: 'unknown' } },
    _persist: { version: 1, rehydrated: true },
  };
  const texts = Object.entries(record).map(([key, value]) => [key, JSON.stringify(value)]);
  storage.set('persist:rewards', JSON.stringify(Object.fromEntries(texts)));

  const { store } = await loadCore();
  takeOverEntryFees(store);
  expect(getPaymentRecord('draw/102')(store.getState())?.state).toBe('paid');
  expect(storage.getString('persist:paymentNotes')).toContain('draw/102');
  expect(storage.getString('persist:rewards')).not.toMatch(/entryFees|payer|leftFees/);
  expect(store.getState().rewards.winLoseOpenedRewardIds).toEqual([7]);

  store.dispatch(systemActions.resetState());
  const { left } = store.getState().paymentNotes;
  expect(left[getAccountMark('ann.near')]).toHaveProperty(['draw/102', 'state'], 'paid');
  expect(left[BEN]).toHaveProperty(['draw/103', 'state'], 'unknown');
});
