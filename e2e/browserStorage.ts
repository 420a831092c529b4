import type { Page } from '@playwright/test';

/** Everything that the browser keeps for the app, as readable as a script finds it. */
export const readStorage = (page: Page): Promise<string> =>
  page.evaluate(async () => {
    const settled = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    const readable = (_key: string, value: unknown) => {
      const isBytes = value instanceof ArrayBuffer || ArrayBuffer.isView(value);
      return isBytes ? new TextDecoder('latin1').decode(value) : value;
    };

    const kept: unknown[] = [{ ...localStorage }, { ...sessionStorage }, document.cookie];
    for (const { name } of await indexedDB.databases()) {
      const database = await settled(indexedDB.open(name!));
      for (const store of database.objectStoreNames) {
        const records = database.transaction(store).objectStore(store);
        kept.push(await settled(records.getAllKeys()), await settled(records.getAll()));
      }
      database.close();
    }
    return JSON.stringify(kept, readable);
  });
