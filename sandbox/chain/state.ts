export type AccessKeyPermission =
  'FullAccess' | { allowance: bigint | null; receiverId: string; methodNames: string[] };

export interface AccessKey {
  nonce: bigint;
  permission: AccessKeyPermission;
}

export interface ChainAccount {
  /** In yoctoNEAR, without what is staked. */
  amount: bigint;
  /** Staked yoctoNEAR. */
  locked: bigint;
  /** By public key in its text form. */
  keys: Map<string, AccessKey>;
  /** What the account's contract has stored; only that contract knows its form. */
  contractState?: unknown;
}

/** All accounts by id. Plain data, so that a copy is a snapshot: a block keeps the one that it ended with. */
export type ChainState = Map<string, ChainAccount>;

export const STORAGE_PRICE_PER_BYTE = 10n ** 19n;

const ACCOUNT_BYTES = 100;
const KEY_BYTES = 82;
const CONTRACT_BYTES = 200_000;
/** Accounts up to this size need no balance for their storage. */
const FREE_BYTES = 770;

export const storageUsage = (account: ChainAccount): number =>
  ACCOUNT_BYTES + KEY_BYTES * account.keys.size + ('contractState' in account ? CONTRACT_BYTES : 0);

/** How much the account lacks to pay for its storage; 0 when it lacks nothing. */
export function missingForStorage(account: ChainAccount): bigint {
  const bytes = storageUsage(account);
  const missing = BigInt(bytes) * STORAGE_PRICE_PER_BYTE - account.amount - account.locked;
  return bytes > FREE_BYTES && missing > 0n ? missing : 0n;
}
