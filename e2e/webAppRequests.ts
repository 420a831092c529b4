import type { Wallet } from './wallet';

const near = (amount: number) => String(BigInt(Math.round(amount * 100)) * 10n ** 22n);

/** A request's transaction that sends NEAR. */
export const transfer = (receiverId: string, amount: number) => ({
  receiverId,
  actions: [{ type: 'Transfer', params: { deposit: near(amount) } }],
});

/** A request's transaction that gives a key all rights over an account. */
export const grant = (accountId: string) => ({
  receiverId: accountId,
  actions: [
    {
      type: 'AddKey',
      params: {
        publicKey: 'ed25519:6wX36oqnu1HWJ63LnvXy88vf3tioUGyvSuKeecroY1Gp',
        accessKey: { permission: 'FullAccess' },
      },
    },
  ],
});

/** A request's transaction with a token that the wallet has never heard of. */
export const unknownToken = {
  receiverId: 'new.near',
  actions: [
    {
      type: 'FunctionCall',
      params: {
        methodName: 'ft_transfer',
        args: { receiver_id: 'maya.roziv.near', amount: '70000' },
        deposit: '1',
      },
    },
  ],
};

/** A web app opens the wallet by a link, and wants the user back at that address. */
export function ask(wallet: Wallet, redirectUrl: string, ...transactions: object[]) {
  const text = Buffer.from(JSON.stringify({ transactions, redirectUrl })).toString('base64');
  const query = `instructions=${encodeURIComponent(text)}`;
  return wallet.around('openLink', `https://wallet.roziv.example/one-click-connect/transaction/?${query}`);
}
