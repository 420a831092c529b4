/*
 * Answers what a user holds across networks, and what that is worth in USD. For each listed token,
 * readEntry asks balanceOn for a balance per network, adds them up and attaches price and
 * pictures; worthOf then turns the entries into dollars for the grand total. Nothing is stored
 * here: each request reads the chain's head and the EVM ledger anew.
 */
import type {
  MultichainTokenBalanceAnswer,
  NetworkRecord,
  NetworkTokenRecord,
  PortfolioAnswer,
} from '../../../src/MultichainPortfolio/store/records';
import type { Units } from '../../../src/utils/decimal';
import { storedBy } from '../../chain/contract';
import { tokens as nearTokens } from '../../chain/contracts';
import { sum } from '../../chain/sum';
import { forUser } from '../../wallet/endpoints';
import { descriptions } from '../../wallet/tokensMetadata';
import type { World } from '../../world/World';
import { priceOf } from '../portfolio/rates';
import { chainKeyTokensOf } from './chainKeys';
import { evmBalance } from './evmLedger';
import { multichainTokens, NEAR_COIN, networks } from './networks';

/**
 * The picture's address depends on the origin of the request, so readEntry adds it later.
 */
type Listed = Omit<NetworkTokenRecord, 'icon_thumb_url'>;

/** In base units; nothing where the user can't have any. */
function balanceOn(world: World, accountId: string, token: Listed, evmAddress?: string): bigint | undefined {
  const { state } = world.chain.head;
  // The order of these tests picks the source: the account's own NEAR coins, then the ledger of a
  // known NEAR contract, and only a token that matches neither is looked up as an EVM one.
  if (token.address === NEAR_COIN) return state.get(accountId)?.amount;
  const contract = nearTokens.find((one) => one.accountId === token.address);
  if (contract) return storedBy(contract, state).balances.get(accountId);
  return evmAddress === undefined
    ? undefined
    : evmBalance(world, { networkId: token.network_id, contract: token.address }, evmAddress);
}

function readEntry(
  world: World,
  accountId: string,
  origin: string,
  { symbol, name, decimals, tokens }: (typeof multichainTokens)[number],
): MultichainTokenBalanceAnswer | undefined {
  const evmAddress = chainKeyTokensOf(world, accountId).find((token) => token.evm_address)?.evm_address;
  const icon = `${origin}/files/tokens/${symbol.toLowerCase()}.svg`;
  const listed = tokens.map((token) => ({ ...token, icon_thumb_url: icon }));
  // Undefined drops the network from the balances, whereas 0n stays and is sent as "0".
  const balances = listed.flatMap((token) => {
    const balance = balanceOn(world, accountId, token, evmAddress);
    return balance === undefined ? [] : { token, balance };
  });
  // The networks' amounts can be added only because the entry has one `decimals` for all of them.
  const total = sum(balances.map(({ balance }) => balance));
  // ROZIV is listed even at zero; other tokens disappear.
  if (total === 0n && symbol !== 'ROZIV') return undefined;

  // Without a rate the price is "0": the token is still shown, but adds nothing to the total.
  const price = priceOf(world, symbol);
  return {
    total_balance: String(total) as Units,
    fiat_price: {
      price: String(price?.usd ?? 0),
      currency: 'USD',
      price_24h_percentage_change: price?.usd_24h_change ?? 0,
    },
    multichain_token: {
      id: symbol.toLowerCase(),
      symbol,
      decimals,
      name,
      description: descriptions[symbol] ?? '',
      icon_url: icon,
      icon_thumb_url: icon,
      possible_spam: false,
      tokens: listed,
    },
    token_balances: balances.map(({ token, balance }) => ({ token, balance: String(balance) as Units })),
  };
}

/**
 * A total of 2500000 with 6 decimals at a price of 4 gives 2.5 * 4 = 10. Number is exact only up
 * to 2^53, so this is an estimate for display, while the balances themselves stay strings.
 */
const worthOf = ({ total_balance, fiat_price, multichain_token }: MultichainTokenBalanceAnswer) =>
  (Number(total_balance) / 10 ** multichain_token.decimals) * Number(fiat_price?.price ?? 0);

export const portfolioEndpoints = [
  forUser('GET multichain/networks.json', ({ origin }): { networks: NetworkRecord[] } => ({
    networks: networks.map((network) => ({
      ...network,
      icon_thumb_url: `${origin}/files/${network.icon_thumb_url}`,
    })),
  })),

  forUser('GET multichain/portfolio.json', ({ world, user, origin }): { portfolio: PortfolioAnswer } => {
    const entries = multichainTokens
      .map((token) => readEntry(world, user.account_id, origin, token))
      .filter((entry) => entry !== undefined);
    // toFixed returns text with six decimals, so an empty portfolio reads "0.000000".
    return {
      portfolio: {
        total_fiat_balance: entries.reduce((total, entry) => total + worthOf(entry), 0).toFixed(6),
        total_fiat_currency: 'USD',
        multichain_token_balances: entries,
      },
    };
  }),
];
