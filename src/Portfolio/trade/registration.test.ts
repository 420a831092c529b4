import { orderlyAccessKeyStore } from 'src/shared/secure/secureStores';
import { startWallet } from 'src/testing/startWallet';
import { storedBy } from '../../../sandbox/chain/contract';
import { assetManager } from '../../../sandbox/features/trade/assetManager';
import { demoWallet } from '../../../sandbox/createWorld';
import { revokeAccessKey } from '../store/trade/orderlyAccount';
import { getOrderlyPrivateKeys } from './orderlyKeys';

let wallet: Awaited<ReturnType<typeof startWallet>>;
let trade: typeof import('./registration');

const member = () =>
  storedBy(assetManager, wallet.sandbox.world.chain.head.state).members.get(demoWallet.accountId);
const find = () => trade.findRegistrationSteps(wallet.store);
const names = async () => (await find()).map(({ step }) => step);
const cutOff = (match: string) => wallet.control('POST answers', { match, status: 500 });

beforeEach(async () => {
  wallet = await startWallet();
  trade = await import('./registration');
});
afterEach(() => wallet.sandbox.close());

it('goes on wherever a registration was cut off, and ends with one key of each kind', async () => {
  const { RegistrationStep: Step } = trade;
  const keys = [Step.ANNOUNCE_ACCESS_KEY, Step.ANNOUNCE_TRADING_KEY];
  const runNext = async () => (await find())[0]!.operation();

  expect(await names()).toEqual([Step.DEPOSIT_ACCOUNT, ...keys]);
  await runNext();
  expect(await names()).toEqual(keys);
  // The server doesn't hear of the new key.
  const steps = await find();
  await cutOff('POST /wallet/api/v1/portfolio/trade/orderly_keys');
  await steps[0]!.operation();
  expect(await names()).toEqual(keys);
  await runNext();
  expect(await names()).toEqual([Step.ANNOUNCE_TRADING_KEY]);
  await runNext();
  expect(await names()).toEqual([]);

  expect(member()!.keys.size).toBe(1);
  expect(tradersKeys()).toHaveLength(1);
  await expectSecretsUnsent();
});

it('goes on while all nodes lag behind the one that has carried out a step', async () => {
  await wallet.control('PATCH near', { behind: [2500] });
  for (const { operation } of await find()) await operation();
  expect([member()!.keys.size, tradersKeys().length]).toEqual([1, 1]);
  expect(await names()).toEqual([]);
});

it('replaces the key of another device, and never deletes the one that opens the wallet', async () => {
  const register = async () => {
    for (const { operation } of await find()) await operation();
  };
  await register();
  await orderlyAccessKeyStore.delete();
  expect(await names()).toEqual(['REVOKE_ACCESS_KEY', 'ANNOUNCE_ACCESS_KEY', 'ANNOUNCE_TRADING_KEY']);
  await register();
  expect([member()!.keys.size, tradersKeys().length, await names()]).toEqual([1, 1, []]);

  const [own] = [...accountKeys().keys()];
  await wallet.store.dispatch(revokeAccessKey(own!)).unwrap();
  expect([...accountKeys().keys()]).toContain(own);
});

it('asks for NEAR first, and only where it is missing', async () => {
  await wallet.control(`PATCH balances/${demoWallet.accountId}`, { NEAR: '0.02' });
  expect(await names()).toEqual(['ACCOUNT_EXISTENCE']);
  await wallet.control(`PATCH balances/${demoWallet.accountId}`, { NEAR: '0.05' });
  expect(await names()).toHaveLength(3);
  for (const { operation } of await find()) await operation();
});

const accountKeys = () => wallet.sandbox.world.chain.head.state.get(demoWallet.accountId)!.keys;
const tradersKeys = () => [...accountKeys().values()].filter(({ permission }) => permission !== 'FullAccess');

async function expectSecretsUnsent() {
  const { accessKey, tradingKey } = await getOrderlyPrivateKeys();
  const told = JSON.stringify([
    await wallet.control('GET requests'),
    await wallet.control('GET journal'),
    wallet.store.getState(),
  ]);
  expect(told).not.toContain(accessKey!.replace('ed25519:', ''));
  expect(told).not.toContain(tradingKey);
}
