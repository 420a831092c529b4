import { getTimeWaited } from 'src/shared/chain/patience';
import { isMissing, isRefusal } from './isRefusal';
import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { sleep } from 'src/utils/sleep';
import { getErrorBody } from './answers';

const PAUSE = 1000;
/** Answers that may lack a change before it counts as never made: its request may still be running. */
const LOOKS = 10;
/** For how long reads may stay without an answer before nobody can say what became of a change. */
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
    for (let silence = 0; silence < patience;) {
      // A read in the name of the next user would tell of theirs.
      if (!session.isCurrent()) throw new UnknownOutcomeError();
      const start = Date.now();
      const answer = await look(find);
      if (answer?.found !== undefined) return answer.found;
      if (answer && --looks === 0) throw error;
      await sleep(PAUSE);
      // Good reads may be slow: they take as long as they need.
      if (!answer) silence += getTimeWaited(start, PAUSE);
    }
    throw new UnknownOutcomeError();
  }
}

/**
 * Catches what `changeOnce` fails with right before a payment: nothing has moved, so a change of which nobody can tell may
 * be asked for again, as after a lost connection.
 */
export function failBeforePayment(error: unknown): never {
  throw isUnknownOutcome(error) ? new Error('Network request failed') : error;
}

/** What a read tells: with nothing found, the change isn't there. Gives nothing without an answer. */
async function look<Found>(
  find: () => Promise<Found | false | null | undefined>,
): Promise<{ found?: Found } | undefined> {
  try {
    const found = await find();
    return found === undefined || found === null || found === false ? {} : { found };
  } catch (error) {
    // Where the server knows of no such thing, none was made.
    return isMissing(getErrorBody(error) ?? error) ? {} : undefined;
  }
}
