import { JsonRpcProvider } from 'near-api-js';
import { RpcError, UnknownBlockError, UnknownTransactionError } from 'near-api-js/rpc-errors';
import { sleep } from 'src/utils/sleep';
import type { NetworkConfig } from './network';
import { despiteLag, inTime, LAG_OF_FINAL_BLOCKS } from './patience';
import type { Outcome } from './sendTransaction';

type Question = Parameters<JsonRpcProvider['query']>[0];

const PAUSE = 300;
/** Phones may wait for an answer for ever. An old one is better than none. */
const LONGEST_QUESTION = 10_000;

interface Note {
  /** Of the last block that holds something which the wallet has written. 0 when nobody tells. */
  height: Promise<number>;
  /** By `performance.now()`: phones change their clocks. */
  until: number;
}

/** By the nodes' address. */
const notes = new Map<string, Note>();

/** Failures, too, name the block in which something is missing. */
const findHeight = (answer: Promise<{ block_height?: number } | null>): Promise<number | undefined> =>
  answer.then(
    (found) => found?.block_height,
    (error?: { blockHeight?: number }) => error?.blockHeight,
  );

/** A node that lags behind will know it soon, and a lost request may get through. Any other word of a node is final. */
const isPassing = (error: unknown) =>
  error instanceof UnknownBlockError ||
  error instanceof UnknownTransactionError ||
  !(error instanceof RpcError);

/**
 * Reads what the wallet has written. Many nodes share an address, and some lag behind the one that has carried out a
 * payment: for some seconds, an answer from before it is asked for again.
 */
export class ReadingProvider extends JsonRpcProvider {
  constructor(
    { nodeUrl, headers }: Pick<NetworkConfig, 'nodeUrl' | 'headers'>,
    options: ConstructorParameters<typeof JsonRpcProvider>[1],
  ) {
    super({ url: nodeUrl, headers }, options);
  }

  override async query<Answer extends object>(question: Question) {
    const note = notes.get(this.connection.url);
    const getTimeLeft = () => (note?.until ?? 0) - performance.now();
    const isFresh = (height: number) =>
      inTime(note!.height, getTimeLeft()).then(
        (written) => height >= written,
        () => false,
      );
    const ask = () => super.query<Answer>(question);
    let old: ReturnType<typeof ask> | undefined;
    for (;;) {
      const doAllNodesKnow = getTimeLeft() <= 0;
      const answer = old ? inTime(ask(), LONGEST_QUESTION) : ask();
      const height = await findHeight(answer);
      // A failure tells nothing: what was read before it counts for more.
      if (height === undefined) {
        if (!old || getTimeLeft() <= 0) return old ?? answer;
      } else {
        if (doAllNodesKnow || (await isFresh(height))) return answer;
        old = answer;
      }
      await sleep(PAUSE);
    }
  }

  /** From now on readings hold what a transaction has done. Its outcome names its blocks, but not their heights. */
  noteOutcome(look: () => Promise<Outcome>): void {
    const findHeights = async () => {
      const { transaction, receipts_outcome } = await despiteLag(look, isPassing);
      const readHeight = async (block_id: string) => {
        const account_id = transaction.signer_id;
        const answer = await super.query({ request_type: 'view_account', account_id, block_id });
        return answer.block_height || 0;
      };
      const blocks = [...new Set(receipts_outcome.map(({ block_hash }) => block_hash))];
      return Promise.all(
        blocks.map((block) => despiteLag(() => readHeight(block), isPassing).catch(() => 0)),
      );
    };
    this.note(findHeights().then((heights) => Math.max(...heights)));
  }

  /** From now on readings are at least as new as this block. */
  noteHeight(height: number): void {
    this.note(Promise.resolve(height));
  }

  private note(height: Promise<number>): void {
    const { url } = this.connection;
    const before = notes.get(url)?.height ?? 0;
    // A question that is never answered must not hold up what is read after later payments, too. It is given up a moment after
    // `until`: by then a reading that waits for the height has stopped, and asked again. A 0 would let its old answer pass.
    const known = inTime(height, LAG_OF_FINAL_BLOCKS + PAUSE).catch(() => 0);
    notes.set(url, {
      height: Promise.all([before, known]).then((heights) => Math.max(...heights)),
      until: performance.now() + LAG_OF_FINAL_BLOCKS,
    });
  }
}
