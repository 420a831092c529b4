/**
 * Stands in for `expo-secure-store` as it behaves on Android: all items lie in one file, which is read at the start and
 * written as a whole.
 */
export function createAndroidStore() {
  let disk = new Map<string, string>();
  let memory = new Map<string, string>();
  let isWritten = true;

  /** Whether the file holds what the memory holds. Without a change nothing is written. */
  function commit(): boolean {
    if (!isWritten && !phone.isFull) {
      disk = new Map(memory);
      isWritten = true;
    }
    return isWritten;
  }

  const write = (key: string, value: string) => {
    memory.set(key, value);
    phone.unreadable.delete(key);
    isWritten = false;
    // Whether the disk has taken it is not told.
    commit();
  };
  const remove = (key: string) => {
    if (memory.delete(key)) isWritten = false;
    if (!commit()) throw new Error('Could not delete the item from SecureStore');
  };
  const read = (key: string) => {
    if (phone.unreadable.has(key)) remove(key);
    return memory.get(key) ?? null;
  };

  const phone = {
    __esModule: true,
    /** The disk takes nothing more. */
    isFull: false,
    /** Items that the phone can't open any more. Reading one deletes it. */
    unreadable: new Set<string>(),
    restart() {
      memory = new Map(disk);
      isWritten = true;
    },
    getItem: read,
    setItem: write,
    getItemAsync: async (key: string) => read(key),
    setItemAsync: async (key: string, value: string) => write(key, value),
    deleteItemAsync: async (key: string) => remove(key),
  };
  return phone;
}

/** For a test whose modules find the stand-in by its name. */
export const androidStore = createAndroidStore();
