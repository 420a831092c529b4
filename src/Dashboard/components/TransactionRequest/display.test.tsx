/*
 * Checks the words that a user reads for each kind of action, and the swap summary that goes to
 * the statistics. The first table formats one action at a time and compares the rendered text,
 * with a mark for red rows. The second table runs a call through the summary and compares tokens
 * and amounts.
 */
import { render } from '@testing-library/react';
import { createIntl } from 'react-intl';
import { getSwapTokensFromInstructions } from './getSwapTokensFromInstructions';
import { formatTransactions } from './hooks/useTransactionRequestFormattedTransactions';
import type { RequestedAction } from './instructions';

/**
 * Serves both as the key in the actions and as the wallet's own key, so deleting it must give a
 * red row.
 */
const KEY = 'ed25519:6wX36oqnu1HWJ63LnvXy88vf3tioUGyvSuKeecroY1Gp';
/**
 * Missing from the metadata below, so its symbol and its 6 decimals have to come from the default
 * list.
 */
const USDT = 'usdt.tether-token.near';
/**
 * Takes tenths of a NEAR, which has 24 decimals: 25 followed by 23 zeros is 2.5 NEAR.
 */
const near = (amount: number) => `${amount}${'0'.repeat(23)}`;

const intl = createIntl({ locale: 'en' });
/**
 * ODD has no decimals, so its amounts can only be told in base units, just like those of a
 * contract that is in no list.
 */
const metadata = {
  ROZIV: { symbol: 'ROZIV', name: 'Roziv', decimals: 18, icon_url: '', contract_address: 'token.roziv.near' },
  ODD: { symbol: 'ODD', name: 'Odd', icon_url: '', contract_address: 'odd.near' },
};

/** The texts, with an exclamation mark before those that are red. */
const tell = (receiverId: string, ...actions: RequestedAction[]) =>
  formatTransactions([{ receiverId, actions }], metadata, intl, KEY).map(
    ({ text, isDangerous }) => (isDangerous ? '!' : '') + render(<>{text}</>).container.textContent,
  );
const call = (methodName: string, args?: object, deposit?: string) => ({
  type: 'FunctionCall',
  params: { methodName, args, deposit },
});

describe('the rows of a request', () => {
  const pay = { receiver_id: 'thief.near', amount: '1500000' };

  // Each case has the receiver, the action and the expected text. A deposit of 7 is far below the
  // usual 8 places and must show whole, with 23 zeros before the 7. A deposit of '1' beside a
  // token transfer is left out, but one of 3 NEAR gets a line of its own. The key with a '1' added
  // differs from the wallet's own, so its row is not red.
  it.each([
    ['thief.near', { type: 'Transfer', params: { deposit: near(25) } }, 'Transfer 2.5 NEAR to thief.near'],
    ['thief.near', { type: 'Transfer', params: { deposit: '7' } }, /^Transfer 0\.0{23}7 NEAR/],
    [USDT, call('ft_transfer_call', { ...pay, msg: '' }, '1'), 'Transfer 1.5 USDt to thief.near'],
    [USDT, call('ft_transfer', pay, '1'), 'Transfer 1.5 USDt to thief.near'],
    [USDT, call('ft_transfer', { ...pay, amount: '+1500000' }), 'Transfer 1.5 USDt to thief.near'],
    [USDT, call('ft_transfer', pay, near(30)), `Transfer 1.5 USDt to thief.near\nTransfer 3 NEAR to ${USDT}`],
    ['new.near', call('ft_transfer', pay), 'Transfer 1500000 base units of the token new.near to thief.near'],
    ['odd.near', call('ft_transfer', pay), 'Transfer 1500000 base units of the token odd.near to thief.near'],
    ['wrap.near', call('near_deposit', {}, near(10)), 'Exchange 1 NEAR to wNEAR'],
    ['wrap.near', call('near_withdraw', { amount: near(10) }, '1'), 'Exchange 1 wNEAR to NEAR'],
    // Names that only the wrapping contract keeps to.
    [
      'thief.near',
      call('near_deposit', {}, near(500)),
      'Custom method: near_deposit\nContract: thief.near\nAmount: 50 NEAR',
    ],
    [
      'thief.near',
      call('near_withdraw', { amount: near(10) }, near(500)),
      'Custom method: near_withdraw\nContract: thief.near\nAmount: 50 NEAR',
    ],
    ['token.roziv.near', call('storage_deposit', {}, near(1)), 'Storage deposit 0.1 NEAR for ROZIV'],
    ['x.near', call('vote', {}, '0'), 'Custom method: vote\nContract: x.near'],
    // This deposit was once counted in the receiver's own token.
    [
      'token.roziv.near',
      call('mint', {}, near(20)),
      'Custom method: mint\nContract: token.roziv.near\nAmount: 2 NEAR',
    ],
    ['x.near', call('sa\u202efe\nTransfer'), 'Custom method: safeTransfer\nContract: x.near'],
    ['x.near', { type: 'Stake', params: { stake: '900', publicKey: KEY } }, 'Stake 900'],
    [
      'me.near',
      { type: 'DeleteAccount', params: { beneficiaryId: 'thief.near' } },
      '!Delete your account and send its NEAR to thief.near',
    ],
    [
      'me.near',
      { type: 'DeployContract', params: { code: [0, 1, 255] } },
      '!Deploy contract with code of 3 bytes',
    ],
    [
      'me.near',
      { type: 'DeleteKey', params: { publicKey: KEY } },
      /^!Delete key .* from your account\nThis wallet signs/,
    ],
    ['me.near', { type: 'DeleteKey', params: { publicKey: `${KEY}1` } }, /^Delete key .* from your account$/],
    [
      'me.near',
      { type: 'AddKey', params: { publicKey: KEY, accessKey: { permission: 'FullAccess' } } },
      /^!Add key .*\nFull access/,
    ],
    [
      'me.near',
      { type: 'AddKey', params: { publicKey: KEY, accessKey: { permission: { receiverId: 'game.near' } } } },
      /^Add key .*\nOnly for the contract game\.near\nIt may spend any amount/,
    ],
    [
      'me.near',
      {
        type: 'AddKey',
        params: {
          publicKey: KEY,
          accessKey: { permission: { receiverId: 'game.near', allowance: near(25) } },
        },
      },
      /\nIt may spend up to 2\.5 NEAR on fees$/,
    ],
  ])('%s: %o', (receiverId, action, expected) => {
    // One action must give exactly one row, even where its text has several lines.
    const rows = tell(receiverId, action);
    // A pattern has to be wrapped, as `toEqual` would otherwise compare the text with the RegExp
    // object itself.
    expect(rows).toEqual([expected instanceof RegExp ? expect.stringMatching(expected) : expected]);
  });

  // The unknown action drops out without taking the readable one after it along.
  it('tell of nothing that can not be signed', () =>
    expect(tell('x.near', { type: 'Steal' }, { type: 'CreateAccount' })).toEqual(['Create account']));
});

// Each case ends with token in, token out, amount in and amount out. The third has 21 decimal
// places, ending in 25, and is rounded half up to 20, ending in 3. The next two give the same swap
// in both message forms: 1000000 units at 6 decimals are 1, and near(5) is 0.5. The last two name
// no listed token or hold no JSON, and give four empty texts.
it.each([
  ['near_deposit', {}, near(10), ['NEAR', 'wNEAR', '1', '1']],
  ['near_withdraw', { amount: near(10) }, '1', ['wNEAR', 'NEAR', '1', '1']],
  [
    'near_deposit',
    {},
    '1000000000000000000025000',
    ['NEAR', 'wNEAR', '1.00000000000000000003', '1.00000000000000000003'],
  ],
  [
    'ft_transfer_call',
    {
      amount: '1000000',
      msg: JSON.stringify({ actions: [{}, { token_out: 'wrap.near', min_amount_out: near(5) }] }),
    },
    '1',
    [USDT, 'wrap.near', '1', '0.5'],
  ],
  [
    'ft_transfer_call',
    {
      amount: '1000000',
      msg: JSON.stringify({ Swap: { output_token: 'wrap.near', min_output_amount: near(5) } }),
    },
    '1',
    [USDT, 'wrap.near', '1', '0.5'],
  ],
  [
    'ft_transfer_call',
    { amount: '1', msg: '{"actions":[{"token_out":"constructor"}]}' },
    '1',
    ['', '', '', ''],
  ],
  ['ft_transfer_call', { amount: '1', msg: 'no' }, '1', ['', '', '', '']],
])('what %s swaps: %o', (method, args, deposit, [tokenIn, tokenOut, amountIn, amountOut]) => {
  // The receiver is the same for all cases: for wrapping and unwrapping, the method name alone
  // decides the tokens.
  const transactions = [{ receiverId: USDT, actions: [call(method, args, deposit)] }];
  expect(getSwapTokensFromInstructions({ transactions })).toEqual({ tokenIn, tokenOut, amountIn, amountOut });
});
