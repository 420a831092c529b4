import { keepTrying } from 'src/shared/chain/patience';
import { isMissing, isRefusal } from './isRefusal';
import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import { getErrorBody } from './answers';

const PAUSE = 1000;
/** Answers that may lack a change before it counts as never made: its request may still be running. */
const LOOKS = 10;
/** How long nothing can be read before nobody can say what became of a change. */
const PATIENCE = 15_000;

/**
 * Asks a server for a change that must not be made twice, and gives what the server or `find` tells of it.
 *
 * Network layers repeat a request whose connection broke, so a refusal may be that of the copy, and a lost answer says
 * nothing. After either, `find` reads what the request would have made: it gives that, nothing while it isn't there, and
 * fails without an answer. What it compares with is read right before this call.
 *
 * Fails as `send` did when the change was surely not made, and with an unknown outcome when nobody can tell. Where the app
 * may end meanwhile, or `find` alone can't tell, call it through `PaymentNote.changeOnce`.
 */
export async function changeOnce<Sent, Found = never>(
  session: { isCurrent: () => boolean },
  send: () => Promise<Sent>,
  find: () => Promise<Found | false | null | undefined>,
  patience = PATIENCE,
): Promise<Sent | Found> {
  try {
    return await send();
  } catch (error) {
    let looks = isRefusal(getErrorBody(error) ?? error) ? 1 : LOOKS;
    const look = async (): Promise<{ found: Found } | 'missing' | undefined> => {
      // A read in the name of the next user would tell of theirs.
      if (!session.isCurrent()) throw new UnknownOutcomeError();
      try {
        const found = await find();
        if (found !== undefined && found !== null && found !== false) return { found };
      } catch (readingError) {
        // Where the server knows of no such thing, none was made.
        if (!isMissing(getErrorBody(readingError) ?? readingError)) return undefined;
      }
      return --looks > 0 ? undefined : 'missing';
    };
    const seen = await keepTrying(look, PAUSE, patience);
    if (!seen) throw new UnknownOutcomeError();
    if (seen === 'missing') throw error;
    return seen.found;
  }
}
