/*
 * Checks what becomes of records that a full device refuses to write: they are tried again later,
 * give way to newer writes and removals, and must not bring back a user's data after a log-out.
 * The first group calls the storage directly under fake timers; the others go through a store,
 * fill the device with `refuse`, save, make room and load the store anew to see what a restart
 * finds.
 */
import { waitFor } from '@testing-library/react';
import { getUnreportedPublicKey } from 'src/Dashboard/store/security/securitySelectors';
import { securityActions } from 'src/Dashboard/store/security/securitySlice';
import { getPaymentRecord, paymentNotesActions } from 'src/shared/payments/paymentNotesSlice';
import { loadCore } from 'src/testing/loadCore';
import { clearState } from './clearState';
import { MMKVStorage, saveNow, saveNowOrRemove, storage } from './persistence';

/** Has the device refuse a record, until the returned function is called. */
function refuse(refused: string): () => void {
  // Taken before the spy is set, since the mock calls it for the records that still fit; through
  // `storage.set` it would call itself.
  const set = storage.set.bind(storage);
  const full = jest.spyOn(storage, 'set').mockImplementation((name, value) => {
    if (name === refused) throw new Error('No space left');
    set(name, value);
  });
  return () => full.mockRestore();
}

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => undefined));

describe('a text that a full device has refused', () => {
  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => void jest.useRealTimers());

  // `setItem` passes the refusal on to its caller, which is expected here.
  const write = (text: string, record = 'persist:notes') =>
    void MMKVStorage.setItem(record, text).catch(() => undefined);
  // The function given as dispatch writes at once, as a flush would, while `saveNowOrRemove`
  // forbids old records to stay.
  const logOut = () => saveNowOrRemove((action) => (write('nobody'), action));

  // `whileFull` runs while writes are refused, `later` once there is room. A case without `end`
  // expects the record to be gone.
  const cases: [string, { whileFull?: () => void; later?: () => void; end?: string }][] = [
    ['is written once there is room', { end: 'first' }],
    ['gives way to a later one', { later: () => write('second'), end: 'second' }],
    ['gives way to a later one that was refused, too', { whileFull: () => write('second'), end: 'second' }],
    ['gives way to a removal', { later: () => void MMKVStorage.removeItem('persist:notes') }],
    ['gives way to what a log-out leaves', { whileFull: logOut, end: 'nobody' }],
  ];
  it.each(cases)('%s', async (_, { whileFull, later, end }) => {
    storage.set('persist:notes', 'old');
    const makeRoom = refuse('persist:notes');
    write('first');
    // Five tries pass, one each 1000 ms; every refusal sets the timer for the next.
    await jest.advanceTimersByTimeAsync(5000);
    whileFull?.();
    // A refused write leaves the old text, except at a log-out, which removes what it can't
    // overwrite.
    expect(storage.getString('persist:notes')).toBe(whileFull === logOut ? undefined : 'old');
    await jest.advanceTimersByTimeAsync(5000);
    makeRoom();
    later?.();
    // One pause is enough for the waiting try to run.
    await jest.advanceTimersByTimeAsync(1000);
    expect(storage.getString('persist:notes')).toBe(end);
  });

  it('stays away where it is the record of the server caches, which would take the room', async () => {
    storage.remove('persist:root');
    const makeRoom = refuse('persist:root');
    write('answers', 'persist:root');
    makeRoom();
    // Five pauses go by with room on the device, and still nothing is written: this record gets no
    // second try.
    await jest.advanceTimersByTimeAsync(5000);
    expect(storage.getString('persist:root')).toBeUndefined();
  });
});

describe('the note of a payment that a full device has refused', () => {
  const purpose = 'draw/102';
  const pay = async () => {
    const { store } = await loadCore({});
    const makeRoom = refuse('persist:paymentNotes');
    const record = { state: 'paid', details: 'ann@mail.example' } as const;
    store.dispatch(paymentNotesActions.noted({ accountId: 'ann.near', purpose, record }));
    // The flush makes the write happen now, while it is refused. Otherwise it could come after
    // `makeRoom` and succeed at once.
    store.dispatch(saveNow());
    makeRoom();
    return store;
  };
  const restart = async () => (await loadCore()).store.getState();

  it('is there after a restart', async () => {
    await pay();
    await waitFor(() => expect(storage.getString('persist:paymentNotes')).toContain(purpose));
    expect(getPaymentRecord(purpose)(await restart())).toMatchObject({ state: 'paid' });
  });

  it('names nobody after a log-out', async () => {
    await clearState((await pay()).dispatch);
    // Longer than the pause of 1000 ms, so a try left over from before the log-out would have
    // written the old note by now.
    await new Promise((resolve) => setTimeout(resolve, 1500));
    const { notes, left } = (await restart()).paymentNotes;
    // The purpose and state outlive the log-out, but the details with the mail address don't.
    expect([notes, Object.values(left)]).toEqual([{}, [{ [purpose]: { state: 'paid' } }]]);
  });
});

it('a log-out leaves nothing of what a full device would not let go', async () => {
  const { store } = await loadCore({});
  const publicKey = 'ed25519:ann';
  store.dispatch(securityActions.phraseReplaced(publicKey));
  store.dispatch(saveNow());
  expect(storage.getString('persist:security')).toContain(publicKey);

  const makeRoom = refuse('persist:security');
  // These changes are refused, so the disk still holds the key while the state in memory has moved
  // on. The log-out must remove such a record even if it has nothing new to write for it;
  // `saveNowOrRemove` does so by going through the records that wait for another try.
  store.dispatch(securityActions.serverTold(publicKey));
  store.dispatch(securityActions.userTold());
  store.dispatch(saveNow());
  await clearState(store.dispatch);
  makeRoom();
  expect(getUnreportedPublicKey((await loadCore()).store.getState())).toBeUndefined();
});
