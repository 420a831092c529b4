/*
 * Sends transfers in the sandbox, starts a second store from what the first has stored, and checks
 * what findOutcome makes of them. The trace of each transfer is stored through noteSent, which
 * useOpenResult provides, so that has to be mounted before anything is sent. Every case also
 * counts the transfers on the chain, which would reveal one that was sent twice.
 */
import { generateSDAs } from 'src/shared/relayer/generateSDAs';
import { metaApi, type QuoteRequest } from 'src/shared/relayer/metaApi';
import { submit } from 'src/shared/relayer/sequenceRequests';
import { rozivToken } from '../../../../sandbox/chain/contracts/rozivToken';
import { transfersTo } from '../../../../sandbox/chain/transfers';
import { loadCore } from 'src/testing/loadCore';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import type { Units } from 'src/utils/decimal';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { useOpenResult } from '../../hooks/Send/useOpenResult';
import { sendDirectly } from './directTransfer';
import { findOutcome } from './findOutcome';
import type { TransferTrace } from './sendSlice';
import { getCutOffTransfer, getIsOtherSending } from './sendSlice';

jest.mock('src/utils/sleep', () => ({
  // A hundred times faster: a wait of 1,000 ms takes 10.
  sleep: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / 100)),
}));

const receiverId = 'maya.roziv.near';
/**
 * The 5 tokens of the result below in the token's smallest units, with 18 decimals.
 */
const units = `5${'0'.repeat(18)}` as Units;

let wallet: Awaited<ReturnType<typeof startWallet>>;
let noteSent: (trace: TransferTrace) => void;

/**
 * Counts just this amount.
 */
const countTransfers = () =>
  transfersTo(wallet.sandbox.world, receiverId).filter(({ amount }) => amount === BigInt(units)).length;

beforeEach(async () => {
  wallet = await startWallet();
  const result = { account: { account_id: receiverId }, amount: '5', selectedToken: 'ROZIV' };
  ({ noteSent } = mountHook(wallet.store, () => useOpenResult(result)).result.current);
});
afterEach(() => wallet.sandbox.close());

/** What a new start of the app makes of what the last one has stored. */
async function restart() {
  const { store } = await loadCore();
  // A restored transfer without a told result blocks every preview, whatever its key.
  expect(getIsOtherSending(store.getState(), 'a new preview')).toBe(true);
  const outcome = await findOutcome(store, getCutOffTransfer(store.getState())!);
  return outcome.hasArrived ? 'arrived' : isUnknownOutcome(outcome.error) ? 'unknown' : 'failed';
}

// A balance of 10 covers the 5 that are sent, while 1 makes the transfer fail. In the unknown case
// the balance would do, but onSigned throws before the transfer goes out, so the chain has nothing
// under the noted hash.
it.each([
  ['arrived', '10', 1],
  ['failed', '1', 0],
  ['unknown', '10', 0],
])('a direct transfer is told as %s after a restart, and not sent again', async (told, ROZIV, transfers) => {
  await wallet.control('PATCH balances/sandy.roziv.near', { ROZIV });
  await sendDirectly(wallet.store, {
    token: { symbol: 'ROZIV', contractAddress: rozivToken.accountId },
    receiverId,
    amount: { clear: units, total: units, fee: '0' },
    onSigned(hash) {
      // Noted before the throw, since the restart has only this hash to go by.
      noteSent({ hash });
      if (told === 'unknown') throw new Error('The app has ended');
    },
  }).catch(() => undefined);

  expect([await restart(), countTransfers()]).toEqual([told, transfers]);
});

// Position 0 is the transfer and 1 its fee. Holding the fee leaves the transfer done, so it counts
// as arrived, while holding the transfer itself leaves the end open.
it.each([
  ['arrived', 'its fee is still open', { holdAt: 1 }, true],
  ['arrived', 'the relayer’s first answer never came', { holdAt: 1 }, false],
  ['failed', 'the chain refused it', { failAt: 0 }, true],
  ['unknown', 'it still waits', { holdAt: 0 }, true],
])('a relayed transfer is told as %s after a restart when %s', async (told, _, relayer, isNamed) => {
  const { dispatch, getState } = wallet.store;
  await wallet.control('PATCH relayer', { delayMs: 0, ...relayer });
  const data: QuoteRequest = {
    entity: {
      type: 'nep141_transfer',
      receiver_id: rozivToken.accountId,
      nep141_receiver_id: receiverId,
      nep141_amount: units,
    },
    token_balance: `${units}0` as Units,
    tge_lockup_claimable_amount: '0',
    claim_contract_claimable_amount: '0',
  };
  const quote = await dispatch(metaApi.endpoints.getQuoteById.initiate({ id: 'q1', data })).unwrap();
  const [signed] = await generateSDAs(getState(), quote);
  const submission = { quote, position: 0, signedDelegateAction: signed!, formerId: null };
  const sequenceId = await submit({ dispatch, isSignedIn: () => true }, submission);
  // Without a sequence id the transfer must be recognised by its receiver and units alone.
  noteSent(isNamed ? { units, sequenceId } : { units });

  expect([await restart(), countTransfers()]).toEqual([told, told === 'arrived' ? 1 : 0]);
});
