/** A provider is given the hash; the text itself proves later that its token was asked for by this app. */
export async function hashNonce(nonce: string): Promise<string> {
  const { hashToken } = await import('src/shared/chain/mpc/payloads');
  return hashToken(nonce);
}
