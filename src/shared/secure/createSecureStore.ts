import {
  defaultSecureStoreOptions,
  deleteSecureItemAsync,
  getSecureItemAsync,
  setSecureItemAsync,
} from './secureItems';

export interface SecureEntry<Value, Written = Value> {
  get(): Promise<Value | null>;
  set(value: Written): Promise<void>;
  delete(): Promise<void>;
  /** Changes with every `set`: tells whether a secret has been replaced meanwhile. */
  getRevision(): number;
}

interface Access<Value, Written> {
  read(): Promise<Value | null>;
  write(value: Written): Promise<Value>;
  remove(): Promise<void>;
}

/** One secret of the secure store. It is read once; readers that come together share the read. */
export function memoizedEntry<Value, Written = Value>({
  read,
  write,
  remove,
}: Access<Value, Written>): SecureEntry<Value, Written> {
  let memo: Promise<Value | null> | undefined;
  let lastChange: Promise<unknown> = Promise.resolve();
  let revision = 0;

  // Changes land in the order in which they were asked for: a slow deletion must not take a newer secret with it.
  const change = async (operation: () => Promise<Value | null>) => {
    const changed = lastChange.then(operation);
    lastChange = changed.catch(() => undefined);
    memo = Promise.resolve(await changed);
  };

  return {
    get() {
      if (!memo) {
        const reading = read();
        memo = reading;
        reading.catch(() => {
          if (memo === reading) memo = undefined;
        });
      }
      return memo;
    },
    set(value) {
      revision++;
      return change(() => write(value));
    },
    delete: () => change(() => remove().then(() => null)),
    getRevision: () => revision,
  };
}

export const createSecureStore = (key: string, options = defaultSecureStoreOptions): SecureEntry<string> =>
  memoizedEntry({
    read: () => getSecureItemAsync(key, options),
    write: (value: string) => setSecureItemAsync(key, value, options).then(() => value),
    remove: () => deleteSecureItemAsync(key, options),
  });
