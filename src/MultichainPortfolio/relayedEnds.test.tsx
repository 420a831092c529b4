/*
 * Drives a relayed activation and a relayed EVM transfer against a test wallet, and checks what
 * the user is told when the submission is refused, fails or gets lost. The mocked QuoteView draws
 * nothing but keeps its latest props in `view`, so a test can wait for a quote and then swipe by
 * calling onSwipe itself. Toasts and callbacks end up in one list, `told`, in the order they
 * happen. The wallet and its store are shared by all the tests, so beforeEach resets the server's
 * settings but not the store.
 */
import type * as Testing from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ToastContext } from 'libs/toasts/ToastContext';
import { ToastController } from 'libs/toasts';
import { triggerHaptic } from 'platform/haptics';
import { FRESH } from 'src/shared/api/fresh';
import { balanceActions } from 'src/shared/chain/balances/balancesSlice';
import type { QuoteViewProps } from 'src/shared/ui/FeeableAction/types';
import { Phone } from 'src/testing/Phone';
import { startWallet } from 'src/testing/startWallet';
import { MetaTransaction } from './components/Send/InputAmount/SummaryBottomSheet/components/MetaTransaction';
import { useActivateNetworksMetaTxn } from './hooks/useActivateNetworksMetaTxn';
import { getCanActivateNetworks, getIsFetchingChainKeyToken, getNetworks } from './store/multichainSelectors';
import { portfolioApi } from './store/portfolioApi';

/**
 * Holds the props of the latest QuoteView render, and stays undefined until one has rendered in
 * the current test. That is why swipe waits before it uses them.
 */
let view: QuoteViewProps | undefined;
jest.mock('src/shared/ui/FeeableAction/Quote/QuoteView', () => ({
  QuoteView(props: QuoteViewProps) {
    view = props;
    return null;
  },
}));
jest.mock('platform/haptics', () => ({ triggerHaptic: jest.fn() }));
// A second of the app's waiting takes a twentieth.
jest.mock('src/utils/sleep', () => ({
  sleep: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / 20)),
}));

// The testing library reads this when it is loaded, so it must be set before the import in
// beforeAll. For the same reason the import at the top brings in types only, and afterEach cleans
// up by hand.
process.env.RTL_SKIP_AUTO_CLEANUP = 'true';

const owner = 'sandy.roziv.near';
/**
 * Ten hex digits four times over make 40, the length of an EVM address.
 */
const recipient = `0x${'c0ffee1234'.repeat(4)}`;
const SUBMISSION = 'POST /wallet/api/v1/relayer/transaction_sequences';

let wallet: Awaited<ReturnType<typeof startWallet>>;
let testing: typeof Testing;
/**
 * Tests compare the whole list, so a message that comes twice, or one too many, fails them too.
 */
let told: string[];

beforeAll(async () => {
  wallet = await startWallet();
  testing = await import('@testing-library/react');
  wallet.store.dispatch(balanceActions.setBalancesLoaded());
});
beforeEach(async () => {
  view = undefined;
  told = [];
  jest.mocked(triggerHaptic).mockClear();
  // `lose` asks for up to 99 answers and `fail` changes the relayer's settings. Both would outlast
  // their test in the shared wallet if they were not reset here.
  await wallet.control('DELETE answers');
  await wallet.control('PATCH relayer', { delayMs: 50, failAt: null });
  // The browser's stand-in prints every lost answer.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});
afterEach(() => {
  testing.cleanup();
  jest.restoreAllMocks();
});
afterAll(() => wallet.sandbox.close());

/**
 * Toasts are recorded as JSON and not shown, so a test can look for words without knowing how a
 * toast is built.
 */
function show(content: ReactNode) {
  const toasts = new ToastController();
  jest.spyOn(toasts, 'show').mockImplementation((toast) => void told.push(JSON.stringify(toast)));
  testing.render(
    <Provider store={wallet.store}>
      <Phone>
        <ToastContext value={toasts}>{content}</ToastContext>
      </Phone>
    </Provider>,
  );
}

/**
 * Swiping needs a finished quote: expect.anything() refuses null and undefined. The function
 * returns before the submission has ended, so callers wait for `told` afterwards.
 */
async function swipe() {
  await testing.waitFor(() => expect(view).toMatchObject({ loading: false, quote: expect.anything() }));
  testing.act(() => view!.onSwipe());
}

const refuse = () => wallet.control('POST answers', { match: SUBMISSION, status: 422, body: { errors: [] } });
/**
 * The answer to the submission is dropped and later lookups find nothing, so the app learns
 * neither that it was accepted nor that it was refused.
 */
const lose = async () => {
  const none = { errors: [{ code: 'not_found', status: 404 }] };
  await wallet.control('POST answers', { match: SUBMISSION, drop: true });
  await wallet.control('POST answers', { match: 'accepted.json', status: 404, body: none, times: 99 });
};
/**
 * With 0 the action itself fails and nothing arrives. The last test uses 1 instead, where the
 * transfer arrives and just the fee fails.
 */
const fail = () => wallet.control('PATCH relayer', { failAt: 0 });

describe('an activation', () => {
  const Activation = () => useActivateNetworksMetaTxn(() => told.push('closed'));
  // Gives the pair that the table below expects last: may the user activate, and is the wallet
  // still fetching the token.
  const look = (state = wallet.store.getState()) => [
    getCanActivateNetworks(state),
    getIsFetchingChainKeyToken(state),
  ];

  // A lost activation may still have gone through, so it is not offered again and the wallet goes
  // on fetching. That row stands last because it leaves the shared store in this state.
  it.each([
    ['refused', refuse, ['Activation encountered an error'], [true, false]],
    ['failed', fail, ['Activation encountered an error'], [true, false]],
    ['lost', lose, ['Not confirmed yet', 'closed'], [false, true]],
  ])('that was %s is offered again only if it surely failed', async (_, spoil, words, end) => {
    await spoil();
    show(<Activation />);
    await swipe();
    await testing.waitFor(() =>
      expect(told).toEqual(words.map((text) => expect.stringContaining(text) as string)),
    );
    expect(look()).toEqual(end);
    const [hasFailed] = end;
    expect(triggerHaptic).toHaveBeenCalledTimes(hasFailed ? 1 : 0);
  });
});

describe('a transfer on an EVM network', () => {
  // The server keys balances by network id and symbol, and gives them in the smallest unit.
  const received = async () =>
    (await wallet.control<Record<string, string>>(`GET evm/${recipient}`))['1/ETH'];

  // The networks and the portfolio must be loaded after the gift and before the render:
  // getNetworks would otherwise have no entry 1, and the balance would lack the 0.25 ETH. The
  // default amount is half of that gift.
  async function send(amount = '0.125') {
    const { store, control } = wallet;
    const { evm_address } = await control<{ evm_address: string }>(`POST chain_keys/${owner}`);
    await control(`POST evm/${evm_address}`, { network: 'Ethereum', symbol: 'ETH', amount: '0.25' });
    await store.dispatch(portfolioApi.endpoints.getNetworks.initiate(undefined, FRESH));
    await store.dispatch(portfolioApi.endpoints.getPortfolio.initiate(undefined, FRESH));
    const network = getNetworks(store.getState()).entities[1]!;
    show(
      <MetaTransaction
        {...{ symbol: 'ETH', network, amount, address: recipient }}
        onSuccess={() => told.push('sent')}
        onFailure={() => told.push('not sent')}
        follow={(callbacks) => callbacks}
      />,
    );
  }

  // A lost transfer also ends in onFailure; it differs from the others in the words of its toast.
  it.each([
    ['refused', refuse, 'Sending encountered an error'],
    ['failed', fail, 'Sending encountered an error'],
    ['lost', lose, 'Not confirmed yet'],
  ])('that was %s is told as that, once', async (_, spoil, words) => {
    await spoil();
    await send();
    await swipe();
    await testing.waitFor(() => expect(told).toEqual([expect.stringContaining(words), 'not sent']));
    expect(await received()).toBe('0');
  });

  // 1000 ETH is far more than the 0.25 given, so no quote comes. There is no swipe here: the
  // failure must be told without one.
  it('that the relayer does not even quote fails at once, and does not load for ever', async () => {
    await send('1000');
    await testing.waitFor(() =>
      expect(told).toEqual([expect.stringContaining('Sending encountered an error'), 'not sent']),
    );
  });

  it('is told as sent once it is done, even if its fee could not be taken', async () => {
    await wallet.control('PATCH multichain', { arrivalMs: 0 });
    await wallet.control('PATCH relayer', { failAt: 1 });
    await send();
    await swipe();
    await testing.waitFor(() => expect(told).toEqual(['sent']));
    // 0.125 ETH times 10^18 is this number. It can be compared exactly because the transfers
    // before it to the same recipient brought nothing.
    expect(await received()).toBe('125000000000000000');
  });
});
