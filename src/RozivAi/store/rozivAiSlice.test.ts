/*
 * Runs the slice in a whole wallet against a sandbox server, to check what likes, late reads and
 * changes of account leave in the store. Each test gets its own wallet and closes its sandbox.
 */
import { FRESH } from 'src/shared/api/fresh';
import { clearState } from 'src/shared/store/clearState';
import { startWallet } from 'src/testing/startWallet';
import { demoWallet } from '../../../sandbox/createWorld';
import { addWallet } from '../../../sandbox/wallet/wallets';
import { rozivAiApi } from './rozivAiApi';
import { getQuestionById } from './rozivAiSlice';

const { getQuestion, updateAnswer } = rozivAiApi.endpoints;

let wallet: Awaited<ReturnType<typeof startWallet>>;
const read = () => wallet.store.dispatch(getQuestion.initiate({ id: 'q101' }, FRESH));
/**
 * Looks at the second answer, the one that the test likes. It gives undefined when the question
 * isn't stored, which differs from a stored answer without a like.
 */
const isLiked = () => getQuestionById(wallet.store.getState(), 'q101')?.answers[1]?.liked;

beforeEach(async () => {
  wallet = await startWallet();
});
afterEach(() => wallet.sandbox.close());

it('keeps a like against a read that set out before it', async () => {
  await read();
  // Holds the next read for 500 ms, so that it is still under way when the like has been answered
  // and it lands last.
  await wallet.control('POST answers', { match: 'GET /wallet/api/v1/ai/questions/q101', delayMs: 500 });
  const early = read();
  const like = { id: 'q101-llama', data: { like: true } };
  await wallet.store.dispatch(updateAnswer.initiate(like)).unwrap();
  expect(isLiked()).toBe(true);
  await early;
  expect(isLiked()).toBe(true);
});

it('keeps the questions for whoever has paid for them, over a log-out, and from anybody else', async () => {
  await read();
  await clearState(wallet.store.dispatch);
  await wallet.signIn(demoWallet.phrase);
  // False, and not undefined, shows that the question outlived the log-out.
  expect(isLiked()).toBe(false);

  await clearState(wallet.store.dispatch);
  await wallet.signIn(addWallet(wallet.sandbox.world, 'next', {}).phrase);
  expect(isLiked()).toBeUndefined();
});
