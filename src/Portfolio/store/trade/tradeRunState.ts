export const TradeProcessingState = {
  IDLE: 'idle',
  PROCESSING: 'processing',
  COMPLETED: 'completed',
  ERROR: 'error',
  SLIPPAGE_EXCEEDED: 'slippage_exceeded',
} as const;
export type TradeProcessingState = (typeof TradeProcessingState)[keyof typeof TradeProcessingState];

/** The trade that was started last. */
export interface TradeRun {
  id: number;
  purchase: string;
  payment: string;
  /** Of the token that is bought. */
  amount: string;
  state: TradeProcessingState;
  /** The server has its orders: from here on another trade may start. */
  isTaken?: boolean;
  /** What the user gets. Not known where the server's answer was lost. */
  outcome?: 'completed' | 'refunded';
  /** The user doesn't see its screen any more, and has yet to hear of its end. */
  isLeft?: boolean;
}

export const hasEnded = ({ state }: TradeRun): boolean =>
  state !== TradeProcessingState.IDLE && state !== TradeProcessingState.PROCESSING;

export type TradeEnd = 'completed' | 'refunded' | 'failed';

/** How a trade has ended for the user; nothing while it goes on. */
export function getTradeEnd(run: TradeRun): TradeEnd | undefined {
  if (!hasEnded(run)) return undefined;
  if (run.outcome) return run.outcome;
  if (run.state === TradeProcessingState.COMPLETED) return 'completed';
  // What the server has taken and not bought is paid back, by the next start of the app at the latest.
  return run.isTaken ? 'refunded' : 'failed';
}
