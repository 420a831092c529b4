import { storedBy } from '../../chain/contract';
import { fields, Refusal } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { worldState, type World } from '../../world/World';
import { addressOf, chainKeyContract, settings } from './chainKeys';
import { evmTokens, networks } from './networks';

interface Movement {
  networkId: string;
  contract: string;
  /** Absent for money from outside. */
  from?: string;
  to: string;
  value: bigint;
  arrivesAt: number;
}

const ledgers = worldState(() => ({ movements: [] as Movement[], signedRead: 0 }));

type Token = Pick<Movement, 'networkId' | 'contract'>;

const sumUp = (movements: Movement[], { networkId, contract }: Token, address: string, now: number): bigint =>
  movements
    .filter((movement) => movement.networkId === networkId && movement.contract === contract)
    .reduce((sum, { from, to, value, arrivesAt }) => {
      const received = to.toLowerCase() === address.toLowerCase() && arrivesAt <= now ? value : 0n;
      const sent = from?.toLowerCase() === address.toLowerCase() ? value : 0n;
      return sum + received - sent;
    }, 0n);

/** Takes over what has been signed on NEAR since the last look. What an address doesn't have doesn't leave it. */
function settle(world: World): Movement[] {
  const ledger = ledgers(world);
  const { signed } = storedBy(chainKeyContract, world.chain.head.state);
  for (const { tokenId, networkId, contract, to, value, at } of signed.slice(ledger.signedRead)) {
    const from = addressOf(tokenId);
    if (sumUp(ledger.movements, { networkId, contract }, from, at) < BigInt(value)) continue;
    const arrivesAt = at + settings(world).arrivalMs;
    ledger.movements.push({ networkId, contract, from, to, value: BigInt(value), arrivesAt });
  }
  ledger.signedRead = signed.length;
  return ledger.movements;
}

/** In base units. */
export const evmBalance = (world: World, token: Token, address: string): bigint =>
  sumUp(settle(world), token, address, world.clock.now());

function findToken(network: string, symbol: string) {
  const networkId = networks.find(({ id, name }) => [id, name].includes(network))?.id;
  const token = evmTokens.find((one) => one.network_id === networkId && one.symbol === symbol);
  if (!token) throw new Refusal(404, 'unknown_token', `There is no ${symbol} on ${network}`);
  return token;
}

/** "12.5" with six decimals is 12500000. */
function toUnits(amount: string, decimals: number): bigint {
  const [whole = '0', fraction = ''] = amount.split('.');
  return BigInt(whole + fraction.padEnd(decimals, '0').slice(0, decimals));
}

export const evmControl = [
  steer(
    'POST evm/:address',
    'money that arrives at an EVM address from outside: {network (id or name), symbol, amount}',
    ({ world, parts, body }) => {
      const order = fields<Record<'network' | 'symbol' | 'amount', string>>(
        body,
        'network',
        'symbol',
        'amount',
      );
      const { network_id: networkId, address: contract, decimals } = findToken(order.network, order.symbol);
      const value = toUnits(order.amount, decimals);
      settle(world).push({ networkId, contract, to: parts.address, value, arrivesAt: world.clock.now() });
    },
  ),
  steer(
    'GET evm/:address',
    'what an EVM address has, in base units, by network and symbol',
    ({ world, parts }) =>
      Object.fromEntries(
        evmTokens.map(({ network_id: networkId, address: contract, symbol }) => [
          `${networkId}/${symbol}`,
          String(evmBalance(world, { networkId, contract }, parts.address)),
        ]),
      ),
  ),
];
