import { privateKeyStore } from 'src/shared/secure/secureStores';
import { getPrivateKey } from '../account';
import { KeyPair } from '../keys';

/** Makes a key for this device. It is saved before anybody hears of it. */
export async function createKeyPair(): Promise<KeyPair> {
  const keyPair = KeyPair.random();
  await privateKeyStore.set(keyPair.privateKey);
  return keyPair;
}

export async function getDeviceKeyPair(): Promise<KeyPair | undefined> {
  const privateKey = await getPrivateKey();
  return privateKey ? KeyPair.fromPrivateKey(privateKey) : undefined;
}

export const getOrCreateKeyPair = async (): Promise<KeyPair> => (await getDeviceKeyPair()) ?? createKeyPair();
