/** Tells an account when it comes back, without naming it to the next user of the phone. */
export const getAccountMark = (accountId: string): number =>
  [...accountId].reduce((mark, sign) => Math.imul(mark ^ sign.charCodeAt(0), 0x01000193) >>> 0, 0x811c9dc5);
