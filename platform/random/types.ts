/**
 * Random bytes, `length` of them, and UUIDs as text, for phones and browsers alike.
 */
export interface Random {
  bytes(length: number): Uint8Array;
  /** Version 4. */
  uuid(): string;
}
