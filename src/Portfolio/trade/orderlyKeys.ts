import { KeyPair } from 'src/shared/chain/keys';
import {
  legacySecureKeyStore,
  orderlyAccessKeyStore,
  orderlyTradingKeyStore,
} from 'src/shared/secure/secureStores';

/** The key that signs requests to the exchange, with its public text. Older builds kept it elsewhere. */
export async function getOrderlyAccessKeys(): Promise<{
  orderlyAccessKey?: string;
  orderlyPublicKey?: string;
}> {
  const { accessKey } = await getOrderlyPrivateKeys();
  return accessKey
    ? { orderlyAccessKey: accessKey, orderlyPublicKey: KeyPair.fromPrivateKey(accessKey).publicKey }
    : {};
}

/** Both secrets: the access key's text, and the trading key in hexadecimal digits. */
export async function getOrderlyPrivateKeys(): Promise<{ accessKey?: string; tradingKey?: string }> {
  const accessKey = await orderlyAccessKeyStore.get();
  if (accessKey) return { accessKey, tradingKey: (await orderlyTradingKeyStore.get()) ?? undefined };
  const legacy = await legacySecureKeyStore.get();
  return { accessKey: legacy?.orderlyAccessKey, tradingKey: legacy?.orderlyTradingKey };
}
