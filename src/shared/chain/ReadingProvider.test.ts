import { ReadingProvider } from './ReadingProvider';
import type { Outcome } from './sendTransaction';

type Answer = { result: object | null } | { error: object };

const inBlock = (block_height: number, amount = 'new') => ({ result: { amount, block_height } });
const missing = (block_height: number) => ({
  error: { name: 'HANDLER_ERROR', cause: { name: 'UNKNOWN_ACCOUNT', info: { block_height } } },
});
const fault = { error: { name: 'INTERNAL_ERROR', cause: { name: 'INTERNAL_ERROR', info: {} } } };
const forgottenBlock = {
  error: { name: 'HANDLER_ERROR', cause: { name: 'GARBAGE_COLLECTED_BLOCK', info: {} } },
};

const PAID_IN = 100;
const outcome = {
  transaction: { signer_id: 'me' },
  receipts_outcome: [{ block_hash: 'paid' }, { block_hash: 'refund' }],
} as Outcome;

let addresses = 0;

/** Pays, and then reads twice. The last of the nodes' answers stands for all that follow. Of its two blocks one is forgotten. */
async function readTwice(answers: Answer[], paidIn: Answer = inBlock(PAID_IN)) {
  let questions = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
    const { params } = JSON.parse(String(request?.body)) as { params: { block_id?: string } };
    if (params.block_id) return Response.json(params.block_id === 'paid' ? paidIn : forgottenBlock);
    return Response.json(answers[Math.min(questions++, answers.length - 1)]);
  });
  const provider = new ReadingProvider(
    { nodeUrl: `http://nodes/${++addresses}`, headers: {} },
    { retries: 1 },
  );
  provider.noteOutcome(async () => outcome);
  const read = async () => {
    const before = questions;
    const found = await provider
      .query<{ amount: string }>({ request_type: 'view_account', account_id: 'me', finality: 'optimistic' })
      .then(
        (answer) => answer?.amount,
        () => 'failure',
      );
    return [found, questions - before];
  };
  return [await read(), await read()] as const;
}

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it.each<[string, Answer[], unknown[]]>([
  [
    'a node that is up to date',
    [inBlock(100)],
    [
      ['new', 1],
      ['new', 1],
    ],
  ],
  [
    'nodes that lag behind',
    [inBlock(98, 'old'), missing(99), inBlock(100)],
    [
      ['new', 3],
      ['new', 1],
    ],
  ],
  [
    'an answer that names no block',
    [{ result: { amount: 'new' } }],
    [
      ['new', 1],
      ['new', 1],
    ],
  ],
  [
    'no answer at all',
    [{ result: null }],
    [
      [undefined, 1],
      [undefined, 1],
    ],
  ],
  [
    'a node that fails',
    [fault],
    [
      ['failure', 1],
      ['failure', 1],
    ],
  ],
])('reads what was paid from %s', async (_, answers, readings) => {
  expect(await readTwice(answers)).toEqual(readings);
});

it.each<[string, Answer[]]>([
  ['the chain has started anew', [inBlock(1, 'old')]],
  ['all later answers fail', [inBlock(99, 'old'), fault]],
])('takes the first answer after some seconds when %s, and waits only once', async (_, answers) => {
  const [[first, questions], [, laterQuestions]] = await readTwice(answers);
  expect([first, laterQuestions]).toEqual(['old', 1]);
  expect(questions).toBeGreaterThan(5);
});

it.each([forgottenBlock, inBlock(NaN), { result: {} }])(
  'asks once when nobody tells the height of the payment’s block',
  async (block) => {
    expect(await readTwice([inBlock(1, 'old')], block)).toEqual([
      ['old', 1],
      ['old', 1],
    ]);
  },
);

it('isn’t held up by an earlier payment whose height nobody has told', async () => {
  jest.useFakeTimers();
  const nodes = jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  const provider = new ReadingProvider({ nodeUrl: 'http://nodes/silent', headers: {} }, { retries: 1 });
  provider.noteOutcome(async () => outcome);
  await jest.advanceTimersByTimeAsync(5000);
  nodes.mockImplementation(async () => Response.json(inBlock(PAID_IN)));
  provider.noteOutcome(async () => outcome);
  const question = { request_type: 'view_account', account_id: 'me', finality: 'optimistic' } as const;
  // No time passes from here on.
  await expect(provider.query(question)).resolves.toMatchObject({ amount: 'new' });
}, 3000);

it('asks again when nobody has told the height in time: the first answer may be from before the payment', async () => {
  jest.useFakeTimers();
  const start = performance.now();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
    if (String(request?.body).includes('block_id')) return new Promise(() => {});
    return Response.json(performance.now() - start < 2500 ? inBlock(99, 'old') : inBlock(PAID_IN));
  });
  const provider = new ReadingProvider({ nodeUrl: 'http://nodes/slow', headers: {} }, { retries: 1 });
  provider.noteOutcome(async () => outcome);
  const reading = provider.query({ request_type: 'view_account', account_id: 'me', finality: 'optimistic' });
  await jest.advanceTimersByTimeAsync(5000);
  await expect(reading).resolves.toMatchObject({ amount: 'new' });
});

it('gives the answer that it has when the network goes', async () => {
  jest.useFakeTimers();
  const nodes = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json(inBlock(1, 'old')));
  const provider = new ReadingProvider({ nodeUrl: 'http://nodes/gone', headers: {} }, { retries: 1 });
  provider.noteHeight(PAID_IN);
  const start = performance.now();
  const reading = provider.query({ request_type: 'view_account', account_id: 'me', finality: 'optimistic' });
  await jest.advanceTimersByTimeAsync(100);
  nodes.mockReturnValue(new Promise(() => {}));
  const taken = reading.then(() => performance.now() - start);
  await jest.advanceTimersByTimeAsync(30_000);
  await expect(taken).resolves.toBeLessThan(12_000);
});
