import { base58 } from '@scure/base';
import {
  actions,
  buildDelegateAction,
  createTransaction,
  KeyPairSigner,
  type KeyPairString,
} from 'near-api-js';
import { createKeyProof, deriveKeyPair } from './keys';

const phrase = `${'abandon '.repeat(11)}about`;

// Whatever computes them: another key would open another account, and signatures are known again by their bytes.
it('gives a phrase the same key, and what it signs the same signature, as it has always done', async () => {
  const { publicKey, secretKey } = await deriveKeyPair(phrase);
  expect([publicKey, secretKey]).toEqual([
    'ed25519:6j4b6zUaty6fD1awqcGCCU9JYGCWYUgdJhQrzfZhqE25',
    'ed25519:F1kPR175szkGxEL52A9H6Z5ocS2BtaipprK2Hiob9DjGzHTkScrBb1yt44baXPZ3LxyHcsTPdBjHmn6zx147txH',
  ]);
  expect(createKeyProof(secretKey).signature).toBe(
    '5MMGqemYjeMsWspCazUjN28ZJqkuTn9S3cxnTs8U3GihZkSgjcSCA4WH4HfLxNktxcXnwRarjK2NkqXNgErdAUrN',
  );

  const signer = KeyPairSigner.fromSecretKey(secretKey as KeyPairString);
  const signerKey = await signer.getPublicKey();
  const steps = [actions.transfer(10n ** 24n), actions.functionCall('ft_transfer', { amount: '5' }, 30n, 1n)];
  const transaction = createTransaction(
    'ann.near',
    signerKey,
    'ben.near',
    7,
    steps,
    new Uint8Array(32).fill(9),
  );
  const delegate = buildDelegateAction({
    senderId: 'ann.near',
    receiverId: 'ben.near',
    actions: steps,
    nonce: 7n,
    maxBlockHeight: 1000n,
    publicKey: signerKey,
  });
  const signed = [
    (await signer.signTransaction(transaction)).signedTransaction,
    (await signer.signDelegateAction(delegate)).signedDelegate,
  ];
  expect(signed.map(({ signature }) => base58.encode(Uint8Array.from(signature.data)))).toEqual([
    '3TKouPsub65FoqPkx46kpCYeQqPcbExK4Xs3G9MKfkZQdgrFFJwto3ScdVTJmwrtCAWz3MD3JX7HfzRoaTBseZG1',
    '5miFnxBBmBkitPnJMqCXKorUdbM86R4GRVnf4f9QjQQ7HkbXWqEBc1prpFNyHwCyxVrrY44HUzuyQi18XuWLLHVf',
  ]);
});
