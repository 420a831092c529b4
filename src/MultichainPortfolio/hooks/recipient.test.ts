import { useState } from 'react';
import { rozivApi } from 'src/shared/api/rozivApi';
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountHook } from 'src/testing/mountHook';
import { findKindOfAddress } from '../store/recipient';
import type { MultichainTokenBalanceRecord, NetworkRecord, NetworkTokenRecord } from '../store/records';
import { useCheckedNetwork } from './useCheckedNetwork';
import { useRecipientField } from './useRecipientField';

const RECIPIENT = `0x${'c0ffee1234'.repeat(4)}`;

const network = (id: string, kind: NetworkRecord['interface']) =>
  ({ id, name: id, interface: kind, icon_thumb_url: '' }) satisfies NetworkRecord;
const entry = (symbol: string, networkIds: string[]) => {
  const tokens = networkIds.map((id) => [id, { network_id: id, symbol } as NetworkTokenRecord]);
  return {
    multichain_token: { symbol, tokens: { networkIds, entities: Object.fromEntries(tokens) } },
    token_balances: { networkIds: [], entities: {} },
  } as unknown as MultichainTokenBalanceRecord;
};

const ROZIV = entry('ROZIV', ['near']);
const USDC = entry('USDC', ['near', '1']);

function createStore() {
  const store = createWalletStore({ isSignedIn: true });
  list(store, { ROZIV, USDC });
  return store;
}

function list(
  { dispatch }: Pick<ReturnType<typeof createWalletStore>, 'dispatch'>,
  entities: Record<string, MultichainTokenBalanceRecord>,
): void {
  const networks = { near: network('near', 'near'), 1: network('1', 'evm') };
  const upsert = rozivApi.util.upsertQueryEntries as unknown as (entries: object[]) => never;
  dispatch(
    upsert([
      { endpointName: 'getNetworks', value: { entities: networks, networkIds: ['near', '1'] } },
      { endpointName: 'getPortfolio', value: { entities, symbols: Object.keys(entities) } },
    ]),
  );
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('offers no network for an address that the newly chosen token cannot go to', async () => {
  const onOpenNetworks = jest.fn();
  const { result, act } = mountHook(createStore(), () => {
    const [symbol, setSymbol] = useState('USDC');
    const field = useRecipientField({ symbol, onOpenNetworks, onCloseNetworks: () => undefined });
    const choose = (next: string) => {
      setSymbol(next);
      field.changeToken(next);
    };
    return { ...field, chooseToken: choose };
  });
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  act(() => result.current.enter(RECIPIENT));
  await pass(3000);
  expect(result.current).toMatchObject({ state: 'evm', isListReady: true });

  act(() => result.current.chooseToken('ROZIV'));
  await pass(0);
  expect(result.current).toMatchObject({ state: 'not_supported', isListReady: false });

  act(() => result.current.chooseToken('USDC'));
  await pass(2000);
  expect(result.current).toMatchObject({ state: 'evm', isListReady: true });
  expect(onOpenNetworks).toHaveBeenCalledTimes(2);
});

it('asks nobody about a text that may be a secret', async () => {
  const ask = jest.fn();
  const phrase = 'witch collapse practice feed shame open despair creek road again ice least';
  const texts = [phrase, `ed25519:${'4Zx'.repeat(29)}`, `0x${'ab'.repeat(32)}`, 'Maya.near', 'maya..near'];
  for (const text of texts) expect(await findKindOfAddress(text)(ask)).toBeUndefined();
  expect(ask).not.toHaveBeenCalled();
});

it('lets a transfer go to a network that fits, and keeps it after the last of a token was sent', () => {
  const store = createStore();
  const check = (symbol: string, networkId: string, address: string) =>
    mountHook(store, () => useCheckedNetwork({ symbol, networkId, address }));
  expect(check('USDC', 'near', RECIPIENT).result.current.isUnfit).toBe(true);
  expect(check('ROZIV', '1', RECIPIENT).result.current.isUnfit).toBe(true);

  const { result, act } = check('USDC', '1', RECIPIENT);
  expect(result.current).toMatchObject({ isUnfit: false, network: { id: '1' } });
  act(() => list(store, { ROZIV }));
  expect(result.current).toMatchObject({ isUnfit: false, network: { id: '1' } });
});
