export const TradeProcessingState = {
  IDLE: 'idle',
  PROCESSING: 'processing',
  COMPLETED: 'completed',
  ERROR: 'error',
  SLIPPAGE_EXCEEDED: 'slippage_exceeded',
} as const;
export type TradeProcessingState = (typeof TradeProcessingState)[keyof typeof TradeProcessingState];

/** What the user gets: the token that was to be bought, or the payment back. */
export type TradeOutcome = 'completed' | 'refunded';

/** The trade that was started last. */
export interface TradeRun {
  id: number;
  startedAt: number;
  purchase: string;
  payment: string;
  /** How much of `purchase` the balance did not cover and a currency can buy. */
  fiatRemaining: number;
  state: TradeProcessingState;
  /** The server has its orders: from here on another trade may start. */
  isTaken?: boolean;
  outcome?: TradeOutcome;
  /** The user doesn't see its screen any more, and has yet to hear of its end. */
  isLeft?: boolean;
}

export const hasEnded = ({ state }: TradeRun): boolean =>
  state !== TradeProcessingState.IDLE && state !== TradeProcessingState.PROCESSING;

export const isUntaken = (run: TradeRun): boolean => !run.isTaken && !hasEnded(run);

/** "stuck": the payment was sold in vain, and could not be bought back yet. */
export type TradeEnd = TradeOutcome | 'stuck' | 'failed';

/** How a trade has ended for the user; nothing while it goes on. */
export function getTradeEnd(run: TradeRun): TradeEnd | undefined {
  if (!hasEnded(run)) return undefined;
  return run.outcome ?? (run.isTaken ? 'stuck' : 'failed');
}
