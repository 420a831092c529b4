import { secureStore } from './index.native';

let mockIsLocked = false;
let mockItem: string | null = 'secret';

jest.mock('expo-secure-store', () => ({
  getItemAsync: async () => mockItem,
  async deleteItemAsync() {
    if (!mockIsLocked) mockItem = null;
  },
}));

test('a deletion that the phone silently refuses is a failure', async () => {
  const remove = () => secureStore.deleteItem('private_key', { accessible: 'whenUnlockedThisDeviceOnly' });
  mockIsLocked = true;
  await expect(remove()).rejects.toThrow('not deleted');
  mockIsLocked = false;
  await expect(remove()).resolves.toBeUndefined();
});
