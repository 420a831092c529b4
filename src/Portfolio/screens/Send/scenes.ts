/*
 * Lists the states of the send screens, from the token choice to the success and error pages, as
 * data for the end-to-end tools. A scene names a route and may add params, feature flags, a wait
 * in milliseconds and steps to perform on the wallet. The fixtures at the top are shared, so a
 * change to one shows in several scenes.
 */
import type { Scene, Setting } from '../../../../e2e/Scene';
import type { Wallet } from '../../../../e2e/wallet';
import { addresses } from '../../../../sandbox/features/send/recipients';

const maya = { id: 'maya', account_id: 'maya.roziv.near', username: 'maya' };
const exchange = { account_id: addresses.exchange };
const direct = { feature_send_meta: false, feature_fee_value: 0.01, feature_fee_fixed: 0.5 };

const roziv = { selectedToken: 'ROZIV', account: maya };
const near = { selectedToken: 'NEAR', account: exchange };
/**
 * The amounts are written out, not computed, so keep them in step: 125.5 + 1.75 = 127.25.
 */
const withFee = { ...roziv, amount: { clear: '125.5', fee: '1.75', total: '127.25' } };
/**
 * An amount without a fee, where the total equals the clear sum: plain('40') gives clear '40', fee
 * '0' and total '40'.
 */
const plain = (clear: string) => ({ clear, fee: '0', total: clear });

const tap = (wallet: Wallet, name: string) => wallet.getByRole('button', { name }).tap();

/**
 * The setting is spread first, so the route, name, act and wait below win over its own. Its act
 * isn't lost, as the new one calls it at the end.
 */
const searching = (name: string, text: string, setting: Setting = {}): Scene => ({
  ...setting,
  route: 'WalletSearch',
  name,
  // The order matters: the welcome is answered, the text is typed, and then come the scene's own
  // steps. 'names explained' types an empty text and ends by tapping the caption.
  async act(wallet) {
    await tap(wallet, 'Sounds good');
    await wallet.getByTestId('addressInput').fill(text);
    await setting.act?.(wallet);
  },
  waitMs: 2000,
});

export const scenes: Scene[] = [
  { route: 'TokenSelection' },
  { route: 'TokenSelection', name: 'opening', film: true },
  { route: 'WalletSearch', name: 'first visit', waitMs: 1500 },
  searching('found', 'maya'),
  searching('no such name', 'nobody', { flags: direct }),
  searching('unknown address', addresses.missing),
  searching('names explained', '', { act: (wallet) => tap(wallet, 'Enter a wallet') }),
  { route: 'AmountSelection', params: roziv },
  { route: 'AmountSelection', name: 'all NEAR', params: near, act: (wallet) => tap(wallet, 'MAX') },
  {
    route: 'Preview',
    name: 'relayed',
    // A function, because the picture's address depends on where the sandbox is running.
    params: ({ sandbox }) => ({
      ...withFee,
      account: { ...maya, avatar: { preview: `${sandbox.url}/files/people/maya.webp` } },
    }),
    waitMs: 2500,
  },
  { route: 'Preview', name: 'to an exchange', params: { ...withFee, account: exchange }, waitMs: 1500 },
  {
    route: 'Preview',
    name: 'too little NEAR',
    params: { ...near, amount: plain('40') },
    act: (wallet) => tap(wallet, 'Continue'),
  },
  { route: 'Preview', name: 'direct', flags: direct, params: withFee },
  {
    route: 'Preview',
    name: 'direct to an address',
    flags: direct,
    params: { ...near, amount: plain('1.500000') },
  },
  {
    route: 'Preview',
    name: 'fees explained',
    flags: direct,
    params: withFee,
    act: (wallet) => tap(wallet, 'About fees'),
  },
  {
    route: 'Preview',
    name: 'sending',
    flags: direct,
    params: withFee,
    waiting: 'transfers.json',
    async act(wallet) {
      await wallet.getByTestId('swipeableButton').hover();
      await wallet.swipeToConfirm();
    },
  },
  { route: 'Success', params: { ...roziv, amount: '125.5' } },
  {
    route: 'Success',
    name: 'long name',
    params: { ...roziv, account: { ...maya, username: 'maya_of_the_northern_trail' }, amount: '1234567.25' },
    narrow: true,
  },
  { route: 'Error', params: { ...near, amount: '1.234567', error: { type: 'NotEnoughBalance' } } },
  {
    route: 'Error',
    name: 'unknown',
    params: { ...roziv, amount: '125.5', error: { name: 'UnknownOutcomeError' } },
  },
];
