/*
 * Sums up a request as one swap for the statistics, judging by the last action of its last
 * transaction. Wrapping and unwrapping give the same amount on both sides; any other call is read
 * as a token transfer whose message names the token to get. Whatever is missing or unreadable on
 * the way throws, and the single catch turns that into the empty summary.
 */
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { getHumanAmount } from 'src/utils/amounts';
import { BN, type Tokens, type Units, type UnitsValue } from 'src/utils/decimal';
import { safeJsonCast } from 'src/utils/safeJsonCast';
import { defaultTokenListById, WRAPPED_NEAR } from './defaultTokenListById';
import { readAction, type Instructions } from './instructions';

/** Token contracts, and amounts. Four empty texts for what is no swap. */
export type SwapSummary = Record<'tokenIn' | 'tokenOut', string> & Record<'amountIn' | 'amountOut', Tokens>;

const WRAPPED_SYMBOL = 'wNEAR';

const noSwap: SwapSummary = { tokenIn: '', tokenOut: '', amountIn: '', amountOut: '' };

/** What a transfer tells the exchange. Exchanges have two forms for it. */
interface SwapMessage {
  /**
   * The form with a list of steps: the last step names the final token.
   */
  actions?: { token_out?: string; min_amount_out?: Units }[];
  Swap?: { output_token?: string; min_output_amount?: Units };
}

function toWholeTokens(units: UnitsValue, contractId: string): Tokens {
  // A token outside the default list has no entry, so this throws and the summary stays empty.
  const amount = getHumanAmount(units, defaultTokenListById.get(contractId)!.decimals);
  // Text that is no number may become NaN without an error, and would otherwise reach the
  // statistics as an amount.
  if (!amount.isFinite()) throw new Error('Not an amount');
  return amount.decimalPlaces(20, BN.ROUND_HALF_UP).toString();
}

/** What the statistics say of a swap. The request's last action makes it, and tells the least that must come out. */
export function getSwapTokensFromInstructions(instructions: Instructions | undefined): SwapSummary {
  try {
    const { receiverId, actions } = instructions!.transactions!.at(-1)!;
    const action = readAction(actions.at(-1)!);
    if (action.type !== 'FunctionCall') return noSwap;
    const { methodName, args, deposit } = action;
    const units = (args.amount ?? '0') as Units;

    if (methodName === 'near_deposit' || methodName === 'near_withdraw') {
      const isWrapping = methodName === 'near_deposit';
      // Wrapping takes its amount from the attached deposit, unwrapping from the arguments.
      const amount = toWholeTokens(isWrapping ? deposit : units, WRAPPED_NEAR);
      const [tokenIn, tokenOut] = isWrapping
        ? [TokenSymbol.NEAR, WRAPPED_SYMBOL]
        : [WRAPPED_SYMBOL, TokenSymbol.NEAR];
      return { tokenIn, tokenOut, amountIn: amount, amountOut: amount };
    }

    const { actions: steps, Swap } = safeJsonCast<SwapMessage>(args.msg as string)!;
    const last = steps?.at(-1);
    const tokenOut = (steps ? last?.token_out : Swap?.output_token) ?? 'unknown';
    // A swap without a stated minimum is logged with 0 as the amount out.
    const least = last?.min_amount_out ?? Swap?.min_output_amount ?? '0';
    return {
      tokenIn: receiverId,
      tokenOut,
      amountIn: toWholeTokens(units, receiverId),
      amountOut: toWholeTokens(least, tokenOut),
    };
  } catch {
    return noSwap;
  }
}
