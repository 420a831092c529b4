import type { RootState } from 'src/App/store/rootReducer';
import { getTotalRozivBalance } from 'src/Grow/store/balanceSelectors';
import { storage } from 'src/shared/store/persistence';
import { loadCore } from 'src/testing/loadCore';
import {
  getAvailableNearBalance,
  getCurrentRozivBalance,
  getFormattedAvailableRozivBalance,
  makeGetFormattedAvailableRozivBalanceWithoutFee,
} from './balancesSelectors';

const token = 'token.near';
const units = (amount: number) => `${amount}${'0'.repeat(17)}`;

/** Amounts are tenths of a Roziv. */
const withRoziv = ({ chain = 0, pending = 0, locked = 0, released = 0 }) =>
  ({
    rozivNetwork: { rozivContractId: token },
    tokens: { metadataList: {} },
    balances: { currentBalances: { [token]: units(chain) }, pendingBalances: { [token]: units(pending) } },
    rozivLockups: {
      lockups: {
        roziv: {
          a: { total_balance: units(locked), unlocked_balance: units(released), claimed_balance: '0' },
        },
      },
    },
  }) as unknown as RootState;

it.each([
  [{ chain: 1000, pending: 100 }, '90', '90', '90'],
  [{ chain: 1000, pending: -300 }, '130', '130', '130'],
  [{ chain: 100, pending: 300 }, '-20', '0', '-20'],
  [{ chain: 600, locked: 800, released: 500 }, '60', '110', '140'],
])('counts %j', (amounts, current, available, total) => {
  const state = withRoziv(amounts);
  expect(getCurrentRozivBalance(state).shiftedBy(-18).toString()).toBe(current);
  expect(getFormattedAvailableRozivBalance(state)).toBe(available);
  expect(getTotalRozivBalance(state)).toBe(total);
});

it.each([
  [120, '10'],
  [5, '0'],
  [125, '10.45'],
])('leaves room for the fee in %d tenths', (chain, amount) => {
  const select = makeGetFormattedAvailableRozivBalanceWithoutFee({ fixed: 1, rate: 0.1 });
  expect(select(withRoziv({ chain }))).toBe(amount);
});

it('takes over the bare balances of the first version', async () => {
  const record = { [token]: '"5"', _persist: '{"version":1,"rehydrated":true}' };
  storage.set('persist:balances', JSON.stringify(record));
  const { store } = await loadCore();
  expect(store.getState().balances).toMatchObject({
    currentBalances: { [token]: '5' },
    pendingBalances: {},
    nearBalance: { available: '', staked: '', storageDeposit: '', total: '' },
    isHidden: false,
  });
  expect(getAvailableNearBalance(store.getState())).toBe('0');
});
