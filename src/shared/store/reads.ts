/**
 * For a slice whose record is both read and changed on the server. A read that set out before a change ended may
 * bring the record as it was before: its answer, or its failure, must not undo the change.
 */
export interface WithReads {
  /** Ids of the reads under way that no change has overtaken. Never saved. */
  reads: string[];
}

type Read = { meta: { requestId: string } };

export function beginRead(state: WithReads, { meta }: Read): void {
  state.reads.push(meta.requestId);
}

export function overtakeReads(state: WithReads): void {
  state.reads = [];
}

/** Tells whether the read still counts. */
export function endRead(state: WithReads, { meta }: Read): boolean {
  const counts = state.reads.includes(meta.requestId);
  state.reads = state.reads.filter((id) => id !== meta.requestId);
  return counts;
}
