/*
 * Runs the phone's store against a simulated Android one, whose disk can be full and whose memory
 * is lost in a restart. That phone is shared by all tests, so each begins with room on the disk
 * and without the item.
 */
import { androidStore as mockPhone } from './androidForTests';
import { secureStore } from './index.native';

// Jest lifts this call above the imports, and lets its factory use an outer variable only if the
// name begins with `mock`.
jest.mock('expo-secure-store', () => mockPhone);

const options = { accessible: 'whenUnlockedThisDeviceOnly' } as const;
const read = () => secureStore.getItem('private_key', options);
const write = (value: string) => secureStore.setItem('private_key', value, options);
const remove = () => secureStore.deleteItem('private_key', options);

beforeEach(async () => {
  // Comes first, as a deletion that changes something throws on a full disk.
  mockPhone.isFull = false;
  await remove();
});
afterEach(() => jest.restoreAllMocks());

test('a deletion that the phone silently refuses is a failure', async () => {
  await write('secret');
  // Resolves without deleting, so only the read that follows the deletion can notice.
  const locked = jest.spyOn(mockPhone, 'deleteItemAsync').mockResolvedValue();
  await expect(remove()).rejects.toThrow('not deleted');
  locked.mockRestore();
  await expect(remove()).resolves.toBeUndefined();
});

test.each([null, 'former'])(
  'a write that a full disk refuses is a failure, and leaves what was there (%s)',
  async (former) => {
    if (former) await write(former);
    mockPhone.isFull = true;
    await expect(write('refused')).rejects.toThrow('could not keep');
    expect(await read()).toBe(former);

    mockPhone.isFull = false;
    // Any good write puts the whole memory on the disk. Had the refused value stayed in memory, it
    // would turn up after the restart.
    await secureStore.setItem('another', 'value', options);
    mockPhone.restart();
    expect(await read()).toBe(former);
    await write('new');
    mockPhone.restart();
    expect(await read()).toBe('new');
  },
);

test('a locked phone keeps the item that it can neither read nor write', async () => {
  await write('secret');
  const lock = () => Promise.reject(new Error('User interaction is not allowed'));
  jest.spyOn(mockPhone, 'getItemAsync').mockImplementation(lock);
  jest.spyOn(mockPhone, 'setItemAsync').mockImplementation(lock);
  // The former value could not be read, so nothing is put back. Were that taken for no value, the
  // deletion, which still works here, would remove the item.
  await expect(write('new')).rejects.toThrow('not allowed');
  jest.restoreAllMocks();
  expect(await read()).toBe('secret');
});

test('a deletion right after a write leaves nothing behind', async () => {
  await Promise.allSettled([write('secret'), remove()]);
  expect(await read()).toBeNull();
});
