import { privateKeyStore } from 'src/shared/secure/secureStores';
import { KeyPair } from '../keys';

/** Makes a key for this device. It is saved before anybody hears of it. */
export async function createKeyPair(): Promise<KeyPair> {
  const keyPair = KeyPair.random();
  await privateKeyStore.set(keyPair.privateKey);
  return keyPair;
}

/** Leaves out what an older build has left on the phone: that key may be another account's. */
export async function getDeviceKeyPair(): Promise<KeyPair | undefined> {
  const privateKey = await privateKeyStore.get();
  return privateKey ? KeyPair.fromPrivateKey(privateKey) : undefined;
}

export const getOrCreateKeyPair = async (): Promise<KeyPair> => (await getDeviceKeyPair()) ?? createKeyPair();
